package com.lumora.exitapp

import android.os.Process
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class ExitAppModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("ExitApp")

    Function("exitApp") {
      Process.killProcess(Process.myPid())
    }
  }
}
