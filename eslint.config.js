import { readdirSync } from 'node:fs'
import expo from 'eslint-config-expo/flat.js'

// The house has floors: a folder may use those above it in this list, never those below.
const floors = ['platform', 'core', 'server', 'ui', 'flows', 'shell', 'features']
const zones = floors.map((floor, i) => ({
  target: `./src/${floor}`,
  from: [
    ...floors.slice(i + 1).map((below) => `./src/${below}`),
    './src/App.tsx',
    './src/featureScreens.ts',
    './demo',
    './e2e',
  ],
  message: `src/${floor} may only use the folders above it.`,
}))

const apart = readdirSync(new URL('src/features', import.meta.url)).map((feature) => ({
  target: `./src/features/${feature}`,
  from: './src/features',
  except: [`./${feature}`],
  message: 'Features meet by route name only. What two of them need belongs in src/ui or src/flows.',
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
      'import/no-restricted-paths': ['error', { zones: [...zones, ...apart] }],
      // A shape and its type share a name. The compiler finds what is really declared twice.
      '@typescript-eslint/no-redeclare': 'off',
      'import/no-cycle': 'error',
      'no-restricted-imports': ['error', { patterns: [allCalls] }],
    },
  },
  // A promise that nobody waits for fails unseen. Where that is meant, `void` says so.
  {
    files: ['**/*.ts', '**/*.tsx'],
    languageOptions: { parserOptions: { projectService: true, tsconfigRootDir: import.meta.dirname } },
    rules: { '@typescript-eslint/no-floating-promises': 'error' },
  },
  // A test may ask the stand-in back end, and look at all calls at once.
  {
    files: ['**/*.test.*'],
    rules: { 'import/no-restricted-paths': 'off', 'no-restricted-imports': 'off' },
  },
  // Playwright hands a fixture on with a function called "use", which is no hook.
  { files: ['e2e/*'], rules: { 'react-hooks/rules-of-hooks': 'off' } },
]
