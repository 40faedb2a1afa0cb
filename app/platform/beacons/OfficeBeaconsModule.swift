import CoreLocation
import ExpoModulesCore

/// Tells of the beacons of some offices, once a second for as long as they are near.
public final class OfficeBeaconsModule: Module {
  private var search: BeaconSearch?

  public func definition() -> ModuleDefinition {
    Name("OfficeBeacons")

    Events("onSeen")

    AsyncFunction("watch") { (offices: [Office]) in
      self.search?.end()
      self.search = BeaconSearch(offices) { [weak self] beacon in
        self?.sendEvent("onSeen", [
          "uuid": beacon.uuid.uuidString,
          "major": beacon.major.intValue,
          "minor": beacon.minor.intValue
        ])
      }
    }.runOnQueue(.main)

    AsyncFunction("stop") {
      self.search?.end()
      self.search = nil
    }.runOnQueue(.main)
  }
}

struct Office: Record {
  @Field var uuid: String = ""
  @Field var major: Int = 0
  @Field var minor: Int = 0

  /// None for an entry that no beacon could have.
  var identity: CLBeaconIdentityConstraint? {
    guard let uuid = UUID(uuidString: self.uuid),
      let major = CLBeaconMajorValue(exactly: self.major),
      let minor = CLBeaconMinorValue(exactly: self.minor) else {
      return nil
    }
    return CLBeaconIdentityConstraint(uuid: uuid, major: major, minor: minor)
  }
}

/// Lives on the main queue, since the phone reports where a search was begun.
private final class BeaconSearch: NSObject, CLLocationManagerDelegate {
  private let manager = CLLocationManager()
  private let identities: [CLBeaconIdentityConstraint]
  private let onSeen: (CLBeacon) -> Void

  init(_ offices: [Office], onSeen: @escaping (CLBeacon) -> Void) {
    identities = offices.compactMap(\.identity)
    self.onSeen = onSeen
    super.init()
    manager.delegate = self
    identities.forEach { manager.startRangingBeacons(satisfying: $0) }
  }

  func end() {
    identities.forEach { manager.stopRangingBeacons(satisfying: $0) }
  }

  func locationManager(
    _ manager: CLLocationManager,
    didRange beacons: [CLBeacon],
    satisfying identity: CLBeaconIdentityConstraint
  ) {
    // Comes every second for every office, mostly with nothing.
    if let nearest = beacons.first {
      onSeen(nearest)
    }
  }
}
