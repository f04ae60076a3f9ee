/** Below the head of the page. */
export const contentStyle = { paddingTop: 12, paddingHorizontal: 16 } as const
