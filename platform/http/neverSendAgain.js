const {withMainApplication} = require('expo/config-plugins')

const BEFORE = '    loadReactNative(this)'

/** A body that may be written once: what hasn't reached the server yet may still take another way. */
const ADDED = `    // After a lost answer this client sends a payment once more by itself.
    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder { client ->
      client.addInterceptor { chain ->
        val request = chain.request()
        val sentOnce = request.body?.let { body ->
          object : okhttp3.RequestBody() {
            override fun contentType() = body.contentType()
            override fun contentLength() = body.contentLength()
            override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
            override fun isOneShot() = true
          }
        }
        chain.proceed(request.newBuilder().method(request.method, sentOnce).build())
      }
    }
`

/**
 * Android's HTTP client repeats a request whose connection broke, also one that the server has
 * booked. No script can forbid it, so `npx expo prebuild` writes this into the app.
 */
module.exports = config =>
  withMainApplication(config, main => {
    const {contents} = main.modResults
    if (!contents.includes(BEFORE))
      throw new Error(`MainApplication lacks ${BEFORE}`)
    if (!contents.includes(ADDED)) {
      main.modResults.contents = contents.replace(BEFORE, ADDED + BEFORE)
    }
    return main
  })
