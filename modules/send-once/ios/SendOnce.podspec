Pod::Spec.new do |s|
  s.name = 'SendOnce'
  s.version = '1.0.0'
  s.summary = 'Calls that may change something leave the phone once.'
  s.homepage = 'https://pellucor.com'
  s.license = { :type => 'Proprietary' }
  s.author = 'Pellucor'
  s.source = { :path => '.' }
  s.platform = :ios, '16.4'
  s.source_files = '*.m'
  install_modules_dependencies(s)
end
