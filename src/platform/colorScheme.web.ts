/** Phones know from the app's settings that it is light at any hour; a browser would tell its own mode. */
export const useColorScheme = () => 'light'
