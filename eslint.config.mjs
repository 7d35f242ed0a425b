/*
 * Builds the lint rules that hold the app's layers and its handling of requests and logs in place.
 * The order of the floors and the directories found under features are turned into import zones,
 * which the block for TypeScript files hands to import/no-restricted-paths. Further blocks forbid
 * certain syntax by directory, and the last one loosens rules for tests. Where blocks set the same
 * rule for a file, the later one wins, so their order matters.
 */
import { readdirSync } from 'node:fs';

import { defineConfig, globalIgnores } from 'eslint/config';
import expo from 'eslint-config-expo/flat.js';
import { configs as ts } from 'typescript-eslint';

// Each floor may import itself and those before it.
const floors = ['platform', 'core', 'ui-kit', 'shell', 'features', 'root'];
/**
 * Read from disk whenever the configuration loads, so a new feature directory gets its zones
 * without an edit here.
 */
const features = readdirSync(new URL('features', import.meta.url));

const sendWithSubmission =
  'A change goes out with useSubmission, which sends it once and keeps its outcome to its own screen.';

// The API client masks what it logs. Everybody else leaves out what proves who the customer is.
const secretInLog = {
  selector:
    "CallExpression[callee.object.name='console'] Identifier[name=/(token|password|pin|otp|puk|pesel|personal_?id|secret|credentials|(?<!error)code)$/i]",
  message: 'No token, password, PIN, code or PESEL belongs in the log.',
};

/**
 * The floor zones forbid what lies above: for core these are ui-kit, shell, features and root.
 * Root, the top floor, needs no such zone. Features share one floor, so they are kept apart pair
 * by pair: three features give 3 × 2 = 6 zones, each open at the other's index.ts alone. Root may
 * also enter a feature's machines/index.ts. The paths in except are relative to from.
 */
const zones = [
  ...floors.slice(0, -1).map((floor, i) => ({
    target: `./${floor}`,
    from: floors.slice(i + 1).map((above) => `./${above}`),
    message: `Imports go down only: ${floors.toReversed().join(' → ')}.`,
  })),
  {
    target: './ui-kit',
    from: ['./core/api', './core/store'],
    message: 'The kit knows no request and no state.',
  },
  ...features.flatMap((name) =>
    features
      .filter((other) => other !== name)
      .map((other) => ({
        target: `./features/${name}`,
        from: `./features/${other}`,
        except: ['./index.ts'],
        message: `Take it from @/features/${other}.`,
      })),
  ),
  {
    target: './root',
    from: './features',
    except: features.flatMap((name) => [`./${name}/index.ts`, `./${name}/machines/index.ts`]),
    message: "Take it from the feature's index.",
  },
  {
    target: floors.map((floor) => `./${floor}`),
    from: ['./operator', './e2e'],
    message: 'The operator is not part of the app.',
  },
];

/**
 * A later block replaces the options of no-restricted-syntax instead of adding to them, so the
 * block for features and root lists secretInLog again beside its own selectors. That selector
 * looks at identifiers anywhere inside a console call: smsCode is reported, while errorCode passes
 * thanks to the lookbehind. Test files are left out of both blocks. The type-aware rules need the
 * project service configured here.
 */
export default defineConfig([
  globalIgnores(['dist*/', 'android/', '.expo/', 'test-results/', 'playwright-report/']),
  expo,
  {
    files: ['**/*.{ts,tsx}'],
    extends: [ts.recommendedTypeChecked],
    languageOptions: { parserOptions: { projectService: true, tsconfigRootDir: import.meta.dirname } },
    rules: {
      '@typescript-eslint/consistent-type-imports': 'error',
      '@typescript-eslint/no-require-imports': 'off', // assets and Jest mocks
      '@typescript-eslint/no-misused-promises': ['error', { checksVoidReturn: { attributes: false } }],
      'import/no-cycle': ['error', { ignoreExternal: true }],
      'import/order': [
        'error',
        {
          'newlines-between': 'always',
          groups: ['builtin', 'external', 'internal', ['parent', 'sibling', 'index']],
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
        },
      ],
      '@typescript-eslint/no-unnecessary-type-assertion': 'off', // its fix takes the types out of a flow machine
      '@typescript-eslint/no-redeclare': 'off', // a map of values and their type share a name
      '@typescript-eslint/no-empty-object-type': 'off', // interfaces that features fill
      'import/no-restricted-paths': ['error', { basePath: import.meta.dirname, zones }],
    },
  },
  {
    files: ['{core,shell,features,root}/**/*.tsx'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: 'react-native',
              importNames: ['Text', 'TextInput', 'Pressable', 'TouchableOpacity'],
              message: 'Draw with @/ui-kit.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['{platform,core,ui-kit,shell}/**/*.{ts,tsx}'],
    ignores: ['**/*.test.*', 'core/api/client/**'],
    rules: { 'no-restricted-syntax': ['error', secretInLog] },
  },
  {
    files: ['{features,root}/**/*.{ts,tsx}'],
    ignores: ['**/*.test.*'],
    rules: {
      'no-restricted-syntax': [
        'error',
        secretInLog,
        ...[
          'MemberExpression > Identifier.property[name=/^mutate(Async)?$/]',
          'ObjectPattern > Property > Identifier.key[name=/^mutate(Async)?$/]',
          'ImportSpecifier[imported.name=/^(useMutation|useApiSend)$/]',
        ].map((selector) => ({ selector, message: sendWithSubmission })),
        {
          selector: "CallExpression[callee.property.name='run']:not(Property[key.name='run'] *)",
          message: 'A request runs by itself only as a step of another change.',
        },
      ],
    },
  },
  // Playwright's fixtures end in a call named `use`; answers of mocks and test servers have no type.
  {
    files: ['{test,e2e}/**', '**/*.test.{ts,tsx}'],
    rules: Object.fromEntries(
      [
        'react-hooks/rules-of-hooks',
        ...['return', 'member-access', 'argument', 'assignment'].map(
          (what) => `@typescript-eslint/no-unsafe-${what}`,
        ),
      ].map((rule) => [rule, 'off']),
    ),
  },
]);
