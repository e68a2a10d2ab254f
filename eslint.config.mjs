import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

import { modelViews } from './scripts/lint/modelViews.mjs';

const own = (names, use) => ({ importNames: names, message: `Use ${use}.` });
const ownGlobal = (name, use) => ({ name, message: `Use ${use}.` });

/** These speak to the phone. Screens reach them through a port, which has a browser side as well. */
const phoneModules = [
  '@react-native-async-storage/*',
  '@react-native-community/*',
  'expo-*',
  '!expo-linear-gradient',
  'react-native-webview',
];

/** What would leave a field unobserved, a method without its object, or data without their member. */
const modelRules = [
  {
    selector: 'BlockStatement > ExpressionStatement:not(:first-child) > CallExpression[callee.name="makeModel"]',
    message: 'makeModel(this) is the first line of a constructor.',
  },
  {
    selector: 'ClassBody:has(CallExpression[callee.name="makeModel"]) > PropertyDefinition[readonly!=true]:not([value.type])',
    message: 'Views follow only fields that begin with a value; `undefined` is one.',
  },
  {
    selector:
      'CallExpression:matches([callee.object.name="life"], [callee.object.property.name="life"]) > Literal[value="setLogin"]',
    message: 'Give the Loader or Pager its `member`; what else belongs to a member is forgotten in onMemberChange.',
  },
];

const colorRule = {
  selector: 'Literal[value=/^(#[0-9a-f]{3,8}|rgba?[(].+)$/i]',
  message: 'Name a role of components/kit/theme.',
};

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
      '@typescript-eslint/consistent-type-imports': [
        'error',
        { fixStyle: 'inline-type-imports', disallowTypeAnnotations: false },
      ],
      eqeqeq: 'error',
      'no-console': 'error',
      'no-restricted-syntax': ['error', ...modelRules],
      'max-lines': ['error', { max: 300, skipBlankLines: true, skipComments: true }],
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
            { name: 'mobx', ...own(['makeAutoObservable', 'makeObservable'], 'makeModel of core/util') },
            { name: 'react-native', ...own(['Text', 'TextInput'], 'AppText or AppInput of components/base') },
            { name: 'react-native', ...own(['Image'], 'Picture of components/base') },
            { name: 'react-native', ...own(['Modal', 'Alert'], 'Dialog, BottomSheet or alerts.ask') },
            { name: 'react-native', ...own(['Dimensions'], 'the sizes of components/kit') },
            { name: 'react-native', ...own(['Linking', 'AppState', 'BackHandler', 'NativeModules'], 'the port in src/platform') },
            { name: 'react-native', ...own(['FlatList', 'SectionList'], 'List of components/base') },
            {
              name: 'react-native',
              ...own(['ScrollView', 'KeyboardAvoidingView'], 'Scroll or KeyboardScroll of components/base'),
            },
            { name: 'react-native', ...own(['Button', 'TouchableOpacity', 'TouchableHighlight'], 'Touch of components/base') },
          ],
          patterns: [{ group: phoneModules, message: 'Use the port in src/platform, or the view in components.' }],
        },
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/core/**', 'src/shell/**', 'src/platform/**', '**/*.test.{ts,tsx}'],
    rules: {
      'no-restricted-globals': [
        'error',
        ownGlobal('fetch', 'api of the screen context'),
        ownGlobal('XMLHttpRequest', 'api of the screen context'),
        ownGlobal('localStorage', 'storage of the screen context'),
        ownGlobal('alert', 'alerts.tell'),
        ownGlobal('confirm', 'alerts.ask'),
        ownGlobal('setTimeout', 'life.later, which ends with the screen'),
        ownGlobal('setInterval', 'life.every, which ends with the screen'),
        ownGlobal('window', 'the port in src/platform'),
        ownGlobal('document', 'the port in src/platform'),
      ],
    },
  },
  {
    files: ['src/**/*.tsx'],
    ignores: ['src/core/**', 'src/shell/**', 'src/platform/**', '**/*.test.tsx'],
    rules: { 'no-restricted-syntax': ['error', ...modelRules, colorRule] },
  },
  {
    files: ['src/**/*.tsx'],
    ignores: ['**/*.test.tsx'],
    languageOptions: { parserOptions: { projectService: true } },
    plugins: { own: { rules: { 'model-views': modelViews } } },
    rules: { 'own/model-views': 'error' },
  },
  { files: ['operator/**', 'scripts/**', 'e2e/**', 'test/**'], rules: { 'no-console': 'off' } },
);
