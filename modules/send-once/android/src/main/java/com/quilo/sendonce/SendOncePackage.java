package com.quilo.sendonce;

import android.app.Application;
import android.content.Context;

import com.facebook.react.modules.network.OkHttpClientProvider;

import java.util.Collections;
import java.util.List;

import expo.modules.core.interfaces.ApplicationLifecycleListener;
import expo.modules.core.interfaces.Package;

/** Sets the network client before anything in the app has one. */
public final class SendOncePackage implements Package {
  @Override
  public List<ApplicationLifecycleListener> createApplicationLifecycleListeners(Context context) {
    return Collections.singletonList(new ApplicationLifecycleListener() {
      @Override
      public void onCreate(Application application) {
        // Without React Native's cache on disk, which would keep a member's data after the logout.
        OkHttpClientProvider.setOkHttpClientFactory(() ->
          SendOnce.addTo(OkHttpClientProvider.createClientBuilder()).build());
      }
    });
  }
}
