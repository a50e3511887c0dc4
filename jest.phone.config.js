// The application as a phone runs it, against the sandbox: every walk once as Android and once as iOS.
const SCRIPTS = '\\.[jt]sx?$';
const { testRunner, transformIgnorePatterns } = require('./jest.config').projects[0];

const project = (platform) => {
  const { transform } = require(`jest-expo/${platform}/jest-preset`);
  const caller = { ...transform[SCRIPTS][1].caller, supportsReactCompiler: true };
  return {
    preset: `jest-expo/${platform}`,
    testMatch: ['<rootDir>/phone/*.walk.ts'],
    testRunner,
    testEnvironment: '<rootDir>/phone/support/environment.js',
    setupFilesAfterEnv: ['<rootDir>/phone/support/nativeHalves.js'],
    transformIgnorePatterns,
    // The build runs our own code through the React Compiler.
    transform: { '^(?!.*/node_modules/).*/src/.*\\.tsx?$': ['babel-jest', { caller }] },
  };
};

// The first walk of a run translates the whole application, beside the build and the other tests.
module.exports = { testTimeout: 400_000, projects: [project('android'), project('ios')] };
