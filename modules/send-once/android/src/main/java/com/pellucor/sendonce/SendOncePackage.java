package com.pellucor.sendonce;

import android.app.Application;
import android.content.Context;
import com.facebook.react.modules.network.OkHttpClientProvider;
import expo.modules.core.interfaces.ApplicationLifecycleListener;
import expo.modules.core.interfaces.Package;
import java.util.Collections;
import java.util.List;

/** Sees to it, before the first script runs, that every client of React Native sends once. */
public class SendOncePackage implements Package, ApplicationLifecycleListener {
  @Override
  public List<ApplicationLifecycleListener> createApplicationLifecycleListeners(Context context) {
    return Collections.singletonList(this);
  }

  @Override
  public void onCreate(Application application) {
    // As React Native builds it, but that no answer is kept on the phone.
    OkHttpClientProvider.setOkHttpClientFactory(
        () -> OkHttpClientProvider.createClientBuilder().addInterceptor(new SendOnce()).build());
  }
}
