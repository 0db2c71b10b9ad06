const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
// The reference apps of the benchmark and the server's files are no part of the app.
config.resolver.blockList = [/\/bench\/(limit|stack)\/.*/, /\/server\/.*/, /\/\.data\/.*/]
module.exports = config
