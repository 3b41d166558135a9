package com.pellucor.pagememory

import android.webkit.CookieManager
import android.webkit.WebStorage
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What web pages have left on the phone. The library that shows them can only empty a part of it. */
class PageMemoryModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("PageMemory")

    AsyncFunction("clear") {
      CookieManager.getInstance().removeAllCookies(null)
      WebStorage.getInstance().deleteAllData()
    }.runOnQueue(Queues.MAIN)
  }
}
