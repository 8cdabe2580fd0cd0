const { transformIgnorePatterns } = require('jest-expo/jest-preset')

// Packages that ship as modules only.
const modules = [
  '@reduxjs',
  'react-redux',
  'redux',
  'reselect',
  'immer',
  'lucide-react-native',
  '@native-html',
  'hono',
  '@hono',
]

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo',
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
  resolver: 'react-native-reanimated/jest/resolver.js',
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
  },
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${modules.join('|')}|`),
  ),
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/', '/build/'],
}
