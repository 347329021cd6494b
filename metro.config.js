const {getDefaultConfig} = require('expo/metro-config')
const {missingSettings} = require('./scripts/storeSettings')

const missing = missingSettings(process.env)
if (missing.length > 0) {
  throw new Error(`A build for players needs ${missing.join(', ')}.`)
}

const config = getDefaultConfig(__dirname)

// The local back-end, the journeys and the tests never reach the app's bundle.
const root = __dirname.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')
config.resolver.blockList = [
  new RegExp(`^${root}/(local-backend|e2e|dist|test-results|scripts|tools)/.*`),
  /\.test\.tsx?$/,
]

// A module runs when something in it is first used, not when its importer loads.
config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: true, inlineRequires: true},
})
// With live bindings, what is imported by default would run at once all the same. The
// web build (`expo export -p web`) does without them; its journeys would show a fault.
if (process.argv.includes('web')) {
  process.env.EXPO_UNSTABLE_LIVE_BINDINGS ??= 'false'
}

// Browsers compile a function in parentheses while they still load the code, any other when
// it is first called: the modules' own functions would hold up the first screen.
config.transformer.minifierConfig.output.wrap_func_args = true

// Settings are written into the transformed files, so each set has its own cache.
config.cacheVersion = Object.entries(process.env)
  .filter(([name]) => /^EXPO_(PUBLIC|UNSTABLE)_/.test(name))
  .join()

module.exports = config
