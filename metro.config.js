const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
// The reference apps of the benchmark and the server's files are no part of the app.
config.resolver.blockList = [/\/bench\/(limit|stack)\/.*/, /\/server\/.*/, /\/\.data\/.*/]

// Settings are written into the compiled files, so a build with others must not find these in the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
config.cacheVersion = JSON.stringify(settings.sort())

// In a browser every `Image` goes through a wrapper that shows the app's pictures sharp.
const SHARP_IMAGE = require.resolve('./src/platform/frame/sharp-image.web.tsx')
config.resolver.resolveRequest = (context, name, platform) => {
  // The gesture package asks for it and does without. It would be a third of the page, and no animation of ours uses it.
  if (platform === 'web' && name === 'react-native-reanimated') return { type: 'empty' }
  const found = context.resolveRequest(context, name, platform)
  const isImage = platform === 'web' && found.filePath?.endsWith('/react-native-web/dist/exports/Image/index.js')
  return isImage && context.originModulePath !== SHARP_IMAGE ? { ...found, filePath: SHARP_IMAGE } : found
}
module.exports = config
