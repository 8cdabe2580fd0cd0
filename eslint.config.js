import expo from 'eslint-config-expo/flat.js'

// The house has floors: a folder may use those above it in this list, never those below.
const floors = ['platform', 'core', 'server', 'ui', 'payments', 'shell', 'features']
const zones = floors.map((floor, i) => ({
  target: `./src/${floor}`,
  from: [...floors.slice(i + 1).map((below) => `./src/${below}`), './src/App.tsx', './demo', './e2e'],
  message: `src/${floor} may only use the folders above it.`,
}))

// A folder's index holds every call of the app, and all of them would come along into a screen's bundle.
const allCalls = {
  regex: '(^|/)(actions|requests)(/index)?$',
  message: 'Import the call from its own file, such as @/server/actions/finance.',
}

export default [
  ...expo,
  { ignores: ['dist/*', 'build/*', 'android/*', 'ios/*'] },
  {
    rules: {
      'import/no-restricted-paths': ['error', { zones }],
      'import/no-cycle': 'error',
      'no-restricted-imports': ['error', { patterns: [allCalls] }],
    },
  },
  // A test may ask the stand-in back end, and look at all calls at once.
  {
    files: ['**/*.test.*'],
    rules: { 'import/no-restricted-paths': 'off', 'no-restricted-imports': 'off' },
  },
  // Playwright hands a fixture on with a function called "use", which is no hook.
  { files: ['e2e/*'], rules: { 'react-hooks/rules-of-hooks': 'off' } },
]
