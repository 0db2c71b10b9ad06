const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
// The reference apps of the benchmark and the server's files are no part of the app.
config.resolver.blockList = [/\/bench\/(limit|stack)\/.*/, /\/server\/.*/, /\/\.data\/.*/]

// Settings are written into the compiled files, so a build with others must not find these in the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
config.cacheVersion = JSON.stringify(settings.sort())

/**
 * What a browser gets in place of parts of packages. These would be half of the first page, though they do nothing there:
 * the app draws its own headers, has no animation that Reanimated runs, and needs one component of the screens package.
 */
const NAVIGATION_PARTS = './src/platform/frame/navigation-parts'
const STAND_INS = [
  [/\/react-native-web\/dist\/exports\/Image\/index\.js$/, './src/platform/frame/sharp-image.web.tsx'],
  [/\/react-native-web\/dist\/exports\/Text\/index\.js$/, './src/platform/frame/plain-text.web.tsx'],
  [/\/react-native-web\/dist\/exports\/View\/index\.js$/, './src/platform/frame/plain-view.web.tsx'],
  [/\/react-native-web\/.*\/useHover\/index\.js$/, './src/platform/frame/no-hover.web.ts'],
  [/\/react-native-web\/dist\/exports\/StyleSheet\/index\.js$/, './src/platform/frame/lazy-styles.web.ts'],
  [/\/react-native-web\/.*\/useElementLayout\/index\.js$/, './src/platform/frame/element-layout.web.ts'],
  [/\/@react-navigation\/stack\/.*\/InteractionManager\.js$/],
  [/\/@react-navigation\/stack\/.*\/Stack\/Card\.js$/, `${NAVIGATION_PARTS}/card.web.tsx`],
  [/\/@react-navigation\/native\/.*\/useLinkBuilder\.js$/, `${NAVIGATION_PARTS}/links.web.ts`],
  [/\/@react-navigation\/native\/.*\/NavigationContainer\.js$/, `${NAVIGATION_PARTS}/container.web.tsx`],
  [
    /\/@react-navigation\/.*\/(use(Linking|LinkProps|LinkTo)|get(StateFromPath|PathFromState|ActionFromState)|StaticNavigation|validatePathConfig|ServerContainer|Link)\.js$/,
  ],
  [/\/@react-navigation\/(stack|elements)\/.*\/(Header|HeaderContainer)\.js$/, `${NAVIGATION_PARTS}/headers.web.ts`],
  [/\/@react-navigation\/elements\/.*\/useFrameSize\.js$/, `${NAVIGATION_PARTS}/frame-size.web.ts`],
  [/\/@react-navigation\/stack\/.*\/CardContent\.js$/, `${NAVIGATION_PARTS}/card-content.web.tsx`],
  [/\/react-native-web\/.*\/Animated(Flat|Section)List\.js$/],
  [/\/react-native-screens\/lib\/module\/index\.js$/, `${NAVIGATION_PARTS}/screens.web.tsx`],
  [/\/expo\/internal\/async-require-module\.js$/, './src/platform/frame/async-require.web.js'],
  [/\/@reduxjs\/toolkit\/dist\/redux-toolkit\..*js$/, './src/core/store/toolkit.web.ts'],
  [/\/node_modules\/color\/index\.js$/, `${NAVIGATION_PARTS}/color.web.ts`],
].map(([file, own]) => ({ file, filePath: own && require.resolve(own) }))

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform !== 'web') return context.resolveRequest(context, name, platform)
  if (name === 'react-native-reanimated') return { type: 'empty' }
  const found = context.resolveRequest(context, name, platform)
  const standIn = STAND_INS.find(({ file }) => file.test(found.filePath))
  if (!standIn || context.originModulePath === standIn.filePath) return found
  return standIn.filePath ? { ...found, filePath: standIn.filePath } : { type: 'empty' }
}
config.resolver.assetExts.push('woff2')
module.exports = config
