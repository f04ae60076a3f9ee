package com.lumora.codereader

import android.graphics.BitmapFactory
import android.util.Base64
import com.google.android.gms.tasks.Tasks
import com.google.mlkit.vision.barcode.BarcodeScanning
import com.google.mlkit.vision.common.InputImage
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class CodeReaderModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("CodeReader")

    AsyncFunction("read") { jpeg: String ->
      val bytes = Base64.decode(jpeg, Base64.DEFAULT)
      val picture = BitmapFactory.decodeByteArray(bytes, 0, bytes.size)
      val codes = BarcodeScanning.getClient().use { Tasks.await(it.process(InputImage.fromBitmap(picture, 0))) }
      codes.firstNotNullOfOrNull { it.rawValue }
    }
  }
}
