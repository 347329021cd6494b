const {getDefaultConfig} = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// The local back-end, the journeys and the tests never reach the app's bundle.
const root = __dirname.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')
config.resolver.blockList = [
  new RegExp(`^${root}/(local-backend|e2e|dist|test-results|scripts)/.*`),
  /\.test\.tsx?$/,
]

module.exports = config
