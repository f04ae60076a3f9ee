import type { ExpoConfig } from 'expo/config'
import pkg from './package.json'

const config: ExpoConfig = {
  name: 'Tavio',
  slug: 'tavio-app',
  scheme: 'tavioapp',
  version: pkg.version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  android: { package: 'com.lumora.tavioapp' },
  ios: { bundleIdentifier: 'com.lumora.tavioapp' },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    [
      'expo-font',
      {
        android: {
          fonts: [
            {
              fontFamily: 'DINAlternate-Bold',
              fontDefinitions: [{ path: './src/assets/fonts/figures.ttf', weight: 700 }],
            },
          ],
        },
      },
    ],
  ],
  experiments: { tsconfigPaths: true },
}

export default config
