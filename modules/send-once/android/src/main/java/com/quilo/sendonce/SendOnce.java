package com.quilo.sendonce;

import java.io.IOException;
import java.net.Socket;
import java.net.SocketTimeoutException;

import okhttp3.Connection;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.OkHttpClient;
import okhttp3.Protocol;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okio.BufferedSink;

/**
 * OkHttp repeats a request whose answer was lost, orders and payments too. With this, it repeats one that has a body
 * only if it cannot have arrived.
 */
final class SendOnce {
  static OkHttpClient.Builder addTo(OkHttpClient.Builder client) {
    return client.addInterceptor(SendOnce::wrapBody).addNetworkInterceptor(SendOnce::send);
  }

  private static Response wrapBody(Interceptor.Chain chain) throws IOException {
    Request request = chain.request();
    if (request.body() == null) return chain.proceed(request);
    return chain.proceed(request.newBuilder().method(request.method(), new Body(request.body())).build());
  }

  private static Response send(Interceptor.Chain chain) throws IOException {
    Request request = chain.request();
    if (!(request.body() instanceof Body)) return chain.proceed(request);
    Body body = (Body) request.body();
    body.mayHaveArrived = isOpen(chain.connection());
    Response answer = chain.proceed(request);
    // Only who redirects it, or is the wrong server for it (421), has surely not taken it.
    body.mayHaveArrived = !answer.isRedirect() && answer.code() != 421;
    return answer;
  }

  /**
   * Servers close connections after some idle seconds. Only reading tells, and OkHttp reads only after ten. On a socket
   * that is closed here too, sending fails before anything has left, and OkHttp takes a new connection.
   */
  private static boolean isOpen(Connection connection) throws IOException {
    // Reads all the time.
    if (connection.protocol() == Protocol.HTTP_2) return true;
    Socket socket = connection.socket();
    int timeout = socket.getSoTimeout();
    try {
      socket.setSoTimeout(1);
      socket.getInputStream().read();
    } catch (SocketTimeoutException silence) {
      socket.setSoTimeout(timeout);
      return true;
    } catch (IOException broken) {
      // Closed below.
    }
    socket.close();
    return false;
  }

  private static final class Body extends RequestBody {
    private final RequestBody content;
    private volatile boolean mayHaveArrived;

    Body(RequestBody content) {
      this.content = content;
    }

    @Override
    public boolean isOneShot() {
      return mayHaveArrived || content.isOneShot();
    }

    @Override
    public boolean isDuplex() {
      return content.isDuplex();
    }

    @Override
    public MediaType contentType() {
      return content.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return content.contentLength();
    }

    @Override
    public void writeTo(BufferedSink sink) throws IOException {
      content.writeTo(sink);
    }
  }
}
