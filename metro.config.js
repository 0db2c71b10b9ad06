const path = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
// The drawing programs, the reference apps of the benchmark and the server's files are no part of the app.
const root = __dirname.replace(/\W/g, '\\$&')
config.resolver.blockList = [new RegExp(`^${root}/(art|bench/(limit|stack)|server|\\.data)/`)]

// Settings are written into the compiled files, so a build with others must not find these in the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
config.cacheVersion = JSON.stringify(settings.sort())

// No animation of ours runs on Reanimated, which would triple what a browser fetches for its second screen.
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && name === 'react-native-reanimated'
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform)
config.resolver.assetExts.push('woff2')

// A screen that was added while the development server runs would arrive without its own pictures until a reload: Metro
// 0.84 puts the option "shallow", which it needs for updates, into the screen's address too.
const { rewriteRequestUrl } = config.server
config.server.rewriteRequestUrl = url => rewriteRequestUrl(url).replace(/(\.bundle\?.*)&shallow=true/, '$1')

/**
 * A module runs when it is first used, not when it is named: half the scripts' time at the start of a phone, and a third
 * less work before a browser's first drawing. Each use is a call then, and React's renderer for browsers would make
 * thousands of them for parts that are always there.
 * Not during development: a save reaches past modules that have not run, up to the one that starts the app.
 */
const RENDERER = path.join(path.dirname(require.resolve('react-dom')), 'cjs', 'react-dom-client.production.js')
config.transformer.getTransformOptions = async (_, { dev }) => ({
  transform: {
    experimentalImportSupport: true,
    inlineRequires: !dev && { blockList: { [RENDERER]: true } },
  },
})
module.exports = config
