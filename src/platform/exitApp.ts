import { requireNativeModule } from 'expo'

/** Ends the app at once, by the module of its own in `modules/exit-app`. */
export const exitApp = (): void => requireNativeModule<{ exitApp(): void }>('ExitApp').exitApp()
