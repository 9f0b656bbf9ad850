const { withMainApplication } = require('expo/config-plugins');

// OkHttp sends a request again, unasked, when a kept-alive connection closes without an answer,
// and after a 408 or a 503 with "Retry-After: 0". The server cannot tell that from a second bet or
// a second withdrawal. A one-shot body is never sent twice; a GET has no body and keeps its retry.
// Switching `retryOnConnectionFailure` off would also stop trying the host's other addresses.
//
// The price: a 307 or 308 to such a request is not followed, and a connection that died unnoticed
// fails it. This can go once the requests that move money carry an id that the server remembers.

const ANCHOR = /^( *)loadReactNative\(this\)$/m;

// axios sends through XMLHttpRequest, which is NetworkingModule; it asks this hook at each request.
// The global `fetch` is Expo's, with a client of its own, and is not covered.
const HOOK =
  'com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder { it.addInterceptor(SendBodyOnce) }';

const INTERCEPTOR = `
private object SendBodyOnce : okhttp3.Interceptor {
  override fun intercept(chain: okhttp3.Interceptor.Chain): okhttp3.Response {
    val request = chain.request()
    val body = request.body ?: return chain.proceed(request)
    val once = object : okhttp3.RequestBody() {
      override fun contentType() = body.contentType()
      override fun contentLength() = body.contentLength()
      override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
      override fun isOneShot() = true
    }
    return chain.proceed(request.newBuilder().method(request.method, once).build())
  }
}
`;

function addInterceptor({ language, contents }) {
  if (language !== 'kt' || !ANCHOR.test(contents)) {
    throw new Error(
      'withoutRepeatedPosts: MainApplication.kt has no line "loadReactNative(this)". ' +
        'Adapt the plugin: without it the phone may send a bet twice.',
    );
  }
  // A prebuild without --clean hands over what the last one wrote.
  if (contents.includes(HOOK)) return contents;
  return contents.replace(ANCHOR, `$1${HOOK}\n$&`) + INTERCEPTOR;
}

/** Keeps the phone's HTTP client from repeating a request that has a body. */
module.exports = function withoutRepeatedPosts(config) {
  return withMainApplication(config, (mod) => {
    mod.modResults.contents = addInterceptor(mod.modResults);
    return mod;
  });
};
