/** Phones have the face of figures at once: iOS brings it along, Android finds it in the build (`app.config.ts`). */
export function loadFonts() {}
