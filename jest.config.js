module.exports = {
  preset: 'jest-expo',
  roots: ['<rootDir>/src', '<rootDir>/operator', '<rootDir>/test'],
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  // The first test to draw a screen compiles the views on the way, which a busy machine needs long for.
  testTimeout: 60_000,
  setupFiles: ['<rootDir>/test/setup.ts'],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|react-native-svg|mobx|mobx-react-lite))',
  ],
};
