import ExpoModulesCore
import Vision

public class CodeReaderModule: Module {
  public func definition() -> ModuleDefinition {
    Name("CodeReader")

    AsyncFunction("read") { (jpeg: String) -> String? in
      let request = VNDetectBarcodesRequest()
      try VNImageRequestHandler(data: Data(base64Encoded: jpeg) ?? Data(), options: [:]).perform([request])
      return request.results?.compactMap { $0.payloadStringValue }.first
    }
  }
}
