import RNExitApp from 'react-native-exit-app'

export const exitApp = () => RNExitApp.exitApp()
