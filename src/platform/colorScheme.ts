import { Appearance } from 'react-native'

export { useColorScheme } from 'react-native'

// As the app's settings say. Android would tell the phone's own mode to an app that is left while it starts, only once.
Appearance.setColorScheme('light')
