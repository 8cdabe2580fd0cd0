/*
 * Sets up the app's tests on the jest-expo preset, adding to its Babel transform the plug-in that
 * turns import() into require. The names in `modules` are put into the preset's ignore pattern as
 * further exceptions, so those packages are compiled too.
 */
import jestExpo from 'jest-expo/jest-preset.js'

// Packages that ship as modules only.
const modules = [
  '@reduxjs',
  'react-redux',
  'redux',
  'reselect',
  'immer',
  'lucide-react-native',
  '@native-html',
  'stringify-entities',
  'character-entities-html4',
  'character-entities-legacy',
  'hono',
  '@hono',
]

/**
 * Must equal the preset's own key, since it both looks the transform up and replaces it.
 */
const scripts = '\\.[jt]sx?$'
const [babel, babelOptions] = jestExpo.transform[scripts]

/** @type {import('jest').Config} */
export default {
  preset: 'jest-expo',
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
  resolver: 'react-native-reanimated/jest/resolver.js',
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
  },
  transform: { [scripts]: [babel, { ...babelOptions, plugins: ['./jest.import.cjs'] }] },
  transformIgnorePatterns: jestExpo.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${modules.join('|')}|`),
  ),
  // The machine may be busy with other checks.
  testTimeout: 20_000,
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/', '/build/'],
}
