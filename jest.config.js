module.exports = {
  preset: 'jest-expo',
  roots: ['<rootDir>/src', '<rootDir>/operator', '<rootDir>/test'],
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  setupFiles: ['<rootDir>/test/setup.ts'],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|react-native-svg|mobx|mobx-react-lite))',
  ],
};
