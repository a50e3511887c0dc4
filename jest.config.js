// Phones' tests are named `*.test.ts`, the browser's `*.test.web.ts`: there `thing.web.ts` stands in for `thing.ts`.
const { transformIgnorePatterns } = require('jest-expo/jest-preset');

const { writeChartPage } = require('./scripts/chartPage');

writeChartPage();
// Workers load it as their runner; this process needs its other half.
require('./jest.runner');

const common = {
  testRunner: '<rootDir>/jest.runner.js',
  setupFiles: ['<rootDir>/jest.setup.js'],
  // Libraries that come as modules, which Jest can't read as they are.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(@noble|react-redux|redux|reselect|'),
  ),
};

module.exports = {
  // A first run translates the libraries inside the tests that load them, beside the build.
  testTimeout: 30_000,
  projects: [
    { ...common, preset: 'jest-expo/android', testMatch: ['<rootDir>/src/**/*.test.ts?(x)'] },
    { ...common, preset: 'jest-expo/web', testMatch: ['<rootDir>/src/**/*.test.web.ts?(x)'] },
  ],
};
