/** What went well and what did not, and figures in a text. */
export const GREEN = '#09B47E'
export const RED = '#FF4848'
export const BLUE = '#3071EA'
