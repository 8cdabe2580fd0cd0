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
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${modules.join('|')}|`),
  ),
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/', '/build/'],
}
