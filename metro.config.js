const path = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
// The reference apps of the benchmark and the server's files are no part of the app.
config.resolver.blockList = [/\/bench\/(limit|stack)\/.*/, /\/server\/.*/, /\/\.data\/.*/]

// Settings are written into the compiled files, so a build with others must not find these in the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
config.cacheVersion = JSON.stringify(settings.sort())

/**
 * What a browser gets in place of parts of packages. The parts would be half of the first page though they do nothing
 * there, as the app draws its own headers and has no animation that Reanimated runs; or they do more for each view than a
 * quick start and a swipe have time for. Each file says what it leaves out. A part without one is left out itself.
 */
const FRAME = './src/platform/frame'
const NAVIGATION_PARTS = `${FRAME}/navigation-parts`
const STAND_INS = [
  [/\/react\/jsx-runtime\.js$/, `${FRAME}/jsx/jsx-runtime.web.ts`],
  [/\/react-native-web\/dist\/exports\/View\/index\.js$/, `${FRAME}/plain-view.web.tsx`],
  [/\/react-native-web\/dist\/exports\/Text\/index\.js$/, `${FRAME}/plain-text.web.tsx`],
  [/\/react-native-web\/dist\/exports\/Pressable\/index\.js$/, `${FRAME}/plain-pressable.web.tsx`],
  [/\/react-native-web\/dist\/exports\/Image\/index\.js$/, `${FRAME}/sharp-image.web.tsx`],
  [/\/react-native-web\/dist\/exports\/StyleSheet\/index\.js$/, `${FRAME}/style-sheet.web.ts`],
  [/\/react-native-web\/dist\/exports\/StyleSheet\/dom\/index\.js$/, `${FRAME}/style-rules.web.ts`],
  [/\/react-native-web\/.*\/useElementLayout\/index\.js$/, `${FRAME}/element-layout.web.ts`],
  [/\/react-native-web\/.*\/createAnimatedComponent\.js$/, `${FRAME}/animated-component.web.tsx`],
  [/\/react-native-web\/.*\/Animated(Flat|Section)List\.js$/],
  [/\/react-native-safe-area-context\/.*\/NativeSafeAreaProvider\.web\.js$/, `${FRAME}/safe-area-watch.web.tsx`],

  [/\/@react-navigation\/stack\/.*\/Stack\/Card\.js$/, `${NAVIGATION_PARTS}/card.web.tsx`],
  [/\/react-native-screens\/lib\/module\/index\.js$/, `${NAVIGATION_PARTS}/screens.web.tsx`],
  [/\/@react-navigation\/(stack|elements)\/.*\/(Header|HeaderContainer)\.js$/, `${NAVIGATION_PARTS}/headers.web.ts`],
  [/\/@react-navigation\/elements\/.*\/useFrameSize\.js$/, `${NAVIGATION_PARTS}/frame-size.web.ts`],
  [/\/@react-navigation\/native\/.*\/NavigationContainer\.js$/, `${NAVIGATION_PARTS}/container.web.tsx`],
  [/\/@react-navigation\/native\/.*\/useLinkBuilder\.js$/, `${NAVIGATION_PARTS}/links.web.ts`],
  [/\/@react-navigation\/core\/.*\/StaticNavigation\.js$/, `${NAVIGATION_PARTS}/static-screens.web.ts`],
  [
    /\/@react-navigation\/.*\/(use(Linking|LinkProps|LinkTo)|get(StateFromPath|PathFromState|ActionFromState)|validatePathConfig|ServerContainer|Link)\.js$/,
  ],

  [/\/expo\/internal\/async-require-module\.js$/, `${FRAME}/async-require.web.js`],
  [/\/@reduxjs\/toolkit\/dist\/redux-toolkit\..*js$/, './src/core/store/toolkit.web.ts'],
].map(([file, own]) => ({ file, filePath: own && require.resolve(own) }))

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform !== 'web') return context.resolveRequest(context, name, platform)
  if (name === 'react-native-reanimated') return { type: 'empty' }
  // React's own tells developers of missing keys.
  if (name === 'react/jsx-runtime' && context.dev) return context.resolveRequest(context, name, platform)
  const found = context.resolveRequest(context, name, platform)
  const standIn = STAND_INS.find(({ file }) => file.test(found.filePath))
  if (!standIn || context.originModulePath === standIn.filePath) return found
  return standIn.filePath ? { ...found, filePath: standIn.filePath } : { type: 'empty' }
}
config.resolver.assetExts.push('woff2')

/**
 * A module runs when it is first used, not when it is named: half the scripts' time at the start of a phone, and a third
 * less work before a browser's first drawing. Each use is a call then, and React's renderer for browsers would make
 * thousands of them for parts that are always there.
 */
const RENDERER = path.join(path.dirname(require.resolve('react-dom')), 'cjs', 'react-dom-client.production.js')
config.transformer.getTransformOptions = async () => ({
  transform: {
    experimentalImportSupport: true,
    inlineRequires: { blockList: { [RENDERER]: true } },
  },
})
module.exports = config
