const packagesToCompile =
  '(react-native|@react-native|expo|@expo|@react-navigation|@native-html|@jsamr|stringify-entities|character-entities)'

module.exports = {
  preset: 'jest-expo/web',
  setupFiles: ['<rootDir>/testing/setup.js'],
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/server/', '<rootDir>/testing/(walks|phone)/'],
  modulePathIgnorePatterns: ['<rootDir>/bench/', '<rootDir>/dist/'],
  transformIgnorePatterns: [`/node_modules/(?!${packagesToCompile}[^/]*/?)`],
}
