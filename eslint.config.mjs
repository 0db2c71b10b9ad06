/*
 * Builds the lint rules as a list of entries in which, for a given file, a later entry overrides
 * an earlier one. The recommended TypeScript rules come first; app, test and server code then gets
 * the hook rules and bans on certain syntax, and screens outside the two exempt folders may not
 * import the listed touch and text components from React Native. The last entry loosens two rules
 * for plain JavaScript in every folder that is not ignored.
 */
import hooks from 'eslint-plugin-react-hooks'
import tseslint from 'typescript-eslint'

/**
 * A regular expression inside a selector string, unanchored and blind to case: `userName`,
 * `first_name` and `emailAddress` match, a bare `name` does not.
 */
const SECRETS = '/token|password|secret|mail|address|authString|(user|person|habit|first|last|full)_?name/i'

/**
 * An entry with nothing but `ignores` excludes these folders from all entries. A later entry that
 * sets `no-restricted-syntax` again with options would replace the whole list, not extend it.
 */
export default tseslint.config(
  { ignores: ['art', 'node_modules', 'dist', '.expo', '.data', 'bench/limit', 'bench/stack', 'android', 'ios'] },
  ...tseslint.configs.recommended,
  {
    files: ['src/**', 'testing/**', 'server/**', 'index.ts'],
    plugins: { 'react-hooks': hooks },
    rules: {
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
      '@typescript-eslint/no-explicit-any': 'off',
      // The bundler takes pictures by `require`, and services without a key are loaded inside functions.
      '@typescript-eslint/no-require-imports': 'off',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', ignoreRestSiblings: true }],
      '@typescript-eslint/no-unused-expressions': 'off',
      'no-restricted-syntax': [
        'error',
        ...[`Identifier[name=${SECRETS}]`, `MemberExpression > Literal[value=${SECRETS}]`].map(secret => ({
          selector: `CallExpression[callee.object.name="console"] ${secret}`,
          message: 'Logs are read by others. Log ids, never tokens, passwords, names or addresses.',
        })),
        {
          selector: 'CallExpression[callee.name="memo"] CallExpression[callee.name="useEffectEvent"]',
          message: 'Inside of memo() React 19.2.3 goes on calling the first one. Use useLatestCallback.',
        },
        {
          selector: ':matches(JSXSpreadAttribute, ObjectExpression > SpreadElement) > ObjectExpression',
          message: 'Write the names out: TypeScript does not notice a misspelled one in here.',
        },
      ],
    },
  },
  {
    files: ['src/**'],
    ignores: ['src/ui/**', 'src/platform/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: 'react-native',
              importNames: [
                'Text',
                'Button',
                'Pressable',
                'TouchableOpacity',
                'TouchableHighlight',
                'TouchableWithoutFeedback',
              ],
              message:
                'Use TextComponent, Button or TouchableComponent of src/ui: they know our letters, haptics and press guards.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['**/*.{js,cjs,mjs}'],
    rules: { '@typescript-eslint/no-require-imports': 'off', '@typescript-eslint/no-unused-expressions': 'off' },
  },
)
