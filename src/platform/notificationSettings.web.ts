/** In a browser the app's notifications come over its own connection, which needs no permission. */
export const notificationSettings = {
  check: async (): Promise<boolean> => true,
  open: async (): Promise<void> => {},
}
