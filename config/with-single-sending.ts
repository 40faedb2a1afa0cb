import { withMainApplication, type ConfigPlugin } from 'expo/config-plugins';

const loading = '    loadReactNative(this)\n';

/**
 * If a connection breaks off, Android's HTTP library sends the same again by itself. The backend may have dealt with
 * the first, and would book or order twice. What can be written only once is not sent again.
 */
const withSingleSending: ConfigPlugin = (config) =>
  withMainApplication(config, (android) => {
    const { contents } = android.modResults;
    // The projects may be there already.
    if (contents.includes('isOneShot')) return android;
    if (!contents.includes(loading)) throw new Error('MainApplication has another onCreate');
    android.modResults.contents = contents.replace(
      loading,
      `    com.facebook.react.modules.network.OkHttpClientProvider.let { provider ->
      provider.setOkHttpClientFactory {
        val connections = okhttp3.ConnectionPool()
        var answeredAt = 0L
        provider.createClientBuilder().connectionPool(connections).addInterceptor { chain ->
          val request = chain.request().let {
            // Only a body can forbid to send again, and deletions come without one.
            if (it.method == "DELETE" && it.body == null) it.newBuilder().delete().build() else it
          }
          val body = request.body?.let { content ->
            object : okhttp3.RequestBody() {
              override fun contentType() = content.contentType()
              override fun contentLength() = content.contentLength()
              override fun isOneShot() = true
              override fun writeTo(sink: okio.BufferedSink) = content.writeTo(sink)
            }
          }
          // The server may have closed an idle connection, and the call would fail on it. After the phone's sleep, it may
          // also be dead without a sign, and every call would wait in vain.
          val isOld = android.os.SystemClock.elapsedRealtime() - answeredAt > 30_000
          if (body != null || isOld) connections.evictAll()
          chain.proceed(request.newBuilder().method(request.method, body).build()).also {
            answeredAt = android.os.SystemClock.elapsedRealtime()
          }
        }.build()
      }
    }
${loading}`,
    );
    return android;
  });

export default withSingleSending;
