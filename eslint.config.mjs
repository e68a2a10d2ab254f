import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

const own = (names, use) => ({ importNames: names, message: `Use ${use}.` });

export default tseslint.config(
  { ignores: ['node_modules', 'dist', '.expo', '*.config.js', 'android', 'ios'] },
  ...tseslint.configs.recommended,
  {
    plugins: { 'react-hooks': reactHooks },
    rules: {
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
      '@typescript-eslint/no-require-imports': 'off',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
      '@typescript-eslint/consistent-type-imports': ['error', { fixStyle: 'inline-type-imports', disallowTypeAnnotations: false }],
      eqeqeq: 'error',
      'no-console': 'error',
      'max-lines': ['warn', { max: 300, skipBlankLines: true, skipComments: true }],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/components/base/**', 'src/platform/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: [
            { name: 'react-native', ...own(['Text', 'TextInput'], 'AppText or AppInput of components/base') },
            { name: 'react-native', ...own(['Image'], 'Picture of components/base') },
            { name: 'react-native', ...own(['Modal', 'Alert'], 'Dialog, BottomSheet or alerts.ask') },
            { name: 'react-native', ...own(['Dimensions'], 'the sizes of components/kit') },
            { name: 'react-native', ...own(['Linking', 'AppState', 'BackHandler', 'NativeModules'], 'the port in src/platform') },
            { name: 'react-native', ...own(['FlatList', 'SectionList'], 'List of components/base') },
          ],
        },
      ],
    },
  },
  { files: ['operator/**', 'scripts/**', 'e2e/**', 'test/**'], rules: { 'no-console': 'off' } },
);
