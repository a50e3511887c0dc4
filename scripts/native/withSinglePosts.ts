/*
 * Edits the generated main application so that React Native's network calls go through an OkHttp
 * client which sends a request with a body only once. The imports, the interceptor and the client
 * factory are three separate replacements, and the Kotlin compiles only with all of them.
 */
import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

import { change } from './change';

/**
 * OkHttp does not repeat a request whose body says that it is one-shot. Type, length and content
 * still come from the first body, and a request without a body goes on unchanged. The text ends in
 * the middle of the class line, because the rest of that line stays in the file.
 */
const sentOnce = `
/** Lets no request with a body be sent twice. */
private object SentOnce : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body ?: return chain.proceed(request)
    val bodyForOnce = object : RequestBody() {
      override fun contentType() = body.contentType()
      override fun contentLength() = body.contentLength()
      override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
      override fun isOneShot() = true
    }
    return chain.proceed(request.newBuilder().method(request.method, bodyForOnce).build())
  }
}

class MainApplication :`;

/**
 * Android's HTTP library sends a request again by itself when a used connection closes without a byte of an answer, so
 * one payment could leave twice. Reads keep that second try.
 */
const withSinglePosts: ConfigPlugin = (config) =>
  withMainApplication(config, (project) => {
    const application = project.modResults;
    change(
      application,
      'import com.facebook.react.defaults.DefaultNewArchitectureEntryPoint\n',
      `import com.facebook.react.defaults.DefaultNewArchitectureEntryPoint
import com.facebook.react.modules.network.OkHttpClientProvider

import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink
`,
    );
    change(application, '\nclass MainApplication :', sentOnce);
    // The factory is set before React Native loads, so that no client is made without the
    // interceptor.
    change(
      application,
      '    loadReactNative(this)\n',
      `    // Without a context, it also keeps no answer on the disk, where it would outlive the sign-out.
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder().addInterceptor(SentOnce).build()
    }
    loadReactNative(this)
`,
    );
    return project;
  });

export default withSinglePosts;
