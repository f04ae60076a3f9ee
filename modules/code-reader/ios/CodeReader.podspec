Pod::Spec.new do |s|
  s.name           = 'CodeReader'
  s.version        = '1.0.0'
  s.summary        = 'Reads the code in a picture'
  s.license        = 'UNLICENSED'
  s.author         = 'Lumora'
  s.homepage       = 'https://example.com'
  s.platforms      = { :ios => '16.4' }
  s.swift_version  = '5.9'
  s.source         = { git: '' }
  s.static_framework = true

  s.dependency 'ExpoModulesCore'

  s.source_files = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
