package com.pellucor.sendonce;

import java.io.IOException;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okio.BufferedSink;

/**
 * If the connection breaks before the answer, OkHttp sends a request again, on every address of the service. An order
 * may have been placed by then, and would be placed twice. What may change something leaves once: its body says that it
 * can't be written again. Such a call isn't redirected either, unless it becomes a question.
 */
final class SendOnce implements Interceptor {
  @Override
  public Response intercept(Chain chain) throws IOException {
    Request request = chain.request();
    String method = request.method();
    if (method.equals("GET") || method.equals("HEAD")) return chain.proceed(request);
    RequestBody body = request.body() == null ? RequestBody.create(new byte[0]) : request.body();
    return chain.proceed(request.newBuilder().method(method, new OneShotBody(body)).build());
  }

  private static final class OneShotBody extends RequestBody {
    private final RequestBody body;

    OneShotBody(RequestBody body) {
      this.body = body;
    }

    @Override
    public boolean isOneShot() {
      return true;
    }

    @Override
    public MediaType contentType() {
      return body.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return body.contentLength();
    }

    @Override
    public void writeTo(BufferedSink sink) throws IOException {
      body.writeTo(sink);
    }
  }
}
