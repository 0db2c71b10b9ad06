const packagesToCompile =
  '(react-native|@react-native|expo|@expo|@react-navigation|@native-html|@jsamr|stringify-entities|character-entities)'

module.exports = {
  preset: 'jest-expo/web',
  // A busy computer takes its time, above all to load a screen for the first time.
  testTimeout: 20_000,
  setupFiles: ['<rootDir>/testing/setup.js'],
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/server/', '<rootDir>/testing/(walks|phone)/'],
  modulePathIgnorePatterns: ['<rootDir>/art/', '<rootDir>/bench/', '<rootDir>/dist/'],
  transformIgnorePatterns: [`/node_modules/(?!${packagesToCompile}[^/]*/?)`],
}
