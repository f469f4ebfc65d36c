package com.valmorin.webstorage

import android.webkit.WebStorage
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The libraries empty the cookies of the web views alone. */
class WebStorageModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebStorage")

    AsyncFunction<Unit>("clear") {
      WebStorage.getInstance().deleteAllData()
    }.runOnQueue(Queues.MAIN)
  }
}
