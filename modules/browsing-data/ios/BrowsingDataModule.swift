import ExpoModulesCore
import WebKit

public class BrowsingDataModule: Module {
  public func definition() -> ModuleDefinition {
    Name("BrowsingData")

    AsyncFunction("clear") { (promise: Promise) in
      URLCache.shared.removeAllCachedResponses()
      WKWebsiteDataStore.default().removeData(
        ofTypes: WKWebsiteDataStore.allWebsiteDataTypes(),
        modifiedSince: .distantPast
      ) {
        promise.resolve()
      }
    }.runOnQueue(.main)
  }
}
