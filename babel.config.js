module.exports = api => {
  api.cache(true)
  return {
    presets: ['babel-preset-expo'],
    overrides: [
      {
        // Its player reads in another file whether sound is on. The usual form of imports would take over what that was
        // before the file had run, and browsers would play nothing.
        test: file => Boolean(file?.includes('/node_modules/expo-audio/')),
        plugins: ['@babel/plugin-transform-modules-commonjs'],
      },
    ],
  }
}
