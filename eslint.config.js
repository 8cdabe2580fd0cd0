const expo = require('eslint-config-expo/flat')

// The house has floors: a folder may use those above it in this list, never those below.
const floors = ['platform', 'core', 'server', 'ui', 'payments', 'shell', 'features']
const zones = floors.map((floor, i) => ({
  target: `./src/${floor}`,
  from: [...floors.slice(i + 1).map((below) => `./src/${below}`), './src/App.tsx', './demo', './e2e'],
  message: `src/${floor} may only use the folders above it.`,
}))

module.exports = [
  ...expo,
  { ignores: ['dist/*', 'build/*', 'android/*', 'ios/*'] },
  {
    rules: {
      'import/no-restricted-paths': ['error', { zones }],
      'import/no-cycle': 'error',
    },
  },
  // A test may ask the stand-in back end.
  { files: ['**/*.test.*'], rules: { 'import/no-restricted-paths': 'off' } },
]
