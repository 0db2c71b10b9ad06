/** Leaves the fifty lines of the parser's stack out of syntax errors. Their place in the code is in the message. */
const shortSyntaxErrors = () => ({
  parserOverride(code, options, parse) {
    const limit = Error.stackTraceLimit
    Error.stackTraceLimit = 0
    try {
      return parse(code, options)
    } finally {
      Error.stackTraceLimit = limit
    }
  },
})

module.exports = api => {
  api.cache(true)
  return {
    presets: ['babel-preset-expo'],
    overrides: [
      { test: file => /\.tsx?$/.test(file), plugins: [shortSyntaxErrors] },
      {
        // Its player reads in another file whether sound is on. The usual form of imports would take over what that was
        // before the file had run, and browsers would play nothing.
        test: file => Boolean(file?.includes('/node_modules/expo-audio/')),
        plugins: ['@babel/plugin-transform-modules-commonjs'],
      },
    ],
  }
}
