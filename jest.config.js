const shared = {
  roots: ['<rootDir>/src', '<rootDir>/operator', '<rootDir>/test'],
  setupFiles: ['<rootDir>/test/setup.ts'],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|react-native-svg|mobx|mobx-react-lite))',
  ],
};

module.exports = {
  // The first test to draw a screen compiles the views on the way, which a busy machine needs long for.
  testTimeout: 60_000,
  testSequencer: '<rootDir>/test/longestFirst.js',
  projects: [
    { ...shared, preset: 'jest-expo/ios', testMatch: ['**/*.test.ts', '**/*.test.tsx'] },
    // React Native has another side for Android: what stands on it directly, and every screen, runs there too.
    {
      ...shared,
      preset: 'jest-expo/android',
      testMatch: [
        '**/src/platform/**/*.test.*',
        '**/src/components/{base,overlay}/*.test.*',
        '**/src/shell/{App,screens}.test.tsx',
      ],
    },
  ],
};
