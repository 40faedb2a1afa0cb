Pod::Spec.new do |s|
  s.name = 'PhotoPicker'
  s.version = '1.0.0'
  s.summary = 'Keeps the photo picker of an iPhone open until it can answer.'
  s.homepage = 'https://example.com'
  s.license = 'UNLICENSED'
  s.author = 'New Vireon'
  s.platforms = { :ios => '16.4' }
  s.swift_version = '5.9'
  s.source = { git: '' }
  s.static_framework = true
  s.source_files = '*.swift'
  s.frameworks = 'UIKit'
  s.dependency 'ExpoModulesCore'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
