package com.lumora.browsingdata

import android.webkit.CookieManager
import android.webkit.WebStorage
import android.webkit.WebView
import com.facebook.drawee.backends.pipeline.Fresco
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class BrowsingDataModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("BrowsingData")

    // Android lets only the main thread touch a web view.
    AsyncFunction("clear") {
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      CookieManager.getInstance().apply {
        removeAllCookies(null)
        flush()
      }
      WebStorage.getInstance().deleteAllData()
      // All web views share the cache that this one clears.
      WebView(context).apply {
        clearCache(true)
        destroy()
      }
      Fresco.getImagePipeline().clearCaches()
    }.runOnQueue(Queues.MAIN)
  }
}
