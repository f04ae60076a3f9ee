/** Under which brand this build appears. */
export const brandName = process.env.EXPO_PUBLIC_BRAND ?? ''
