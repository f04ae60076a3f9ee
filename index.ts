// Both prepare what all other modules count on; these run only once they are needed.
import 'expo'
import 'react-native-gesture-handler'
import { registerRootComponent } from 'expo'
import { AppRegistry, LogBox } from 'react-native'
import { appIdentity } from '@/config/appIdentity'
import { tapOnlyInPlace } from '@/platform/drags'
import { loadFonts } from '@/platform/fonts'
import { AppRoot } from '@/shell/AppRoot'

// Warnings belong in the console, not over the screen.
LogBox.ignoreLogs([''])

loadFonts()
tapOnlyInPlace()
// Expo's native projects start the app as "main", all others by its own name.
AppRegistry.registerComponent(appIdentity.name, () => AppRoot)
registerRootComponent(AppRoot)
