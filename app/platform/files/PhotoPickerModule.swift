import ExpoModulesCore
import UIKit

/// Keeps the photo picker of react-native-image-crop-picker open until the user chooses or cancels. Swiped away, it
/// would never answer, and the button that has opened it would wait for ever.
public final class PhotoPickerModule: Module {
  public func definition() -> ModuleDefinition {
    Name("PhotoPicker")

    OnCreate {
      let staysOpen: @convention(block) (AnyObject) -> Bool = { _ in true }
      class_addMethod(
        NSClassFromString("QBImagePickerController"),
        #selector(getter: UIViewController.isModalInPresentation),
        imp_implementationWithBlock(staysOpen),
        "B@:"
      )
    }
  }
}
