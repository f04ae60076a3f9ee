/**
 * Style of a small control that a finger can hit beside it, too: all around it keeps its place. In a browser `hitSlop`
 * does nothing. A margin of the control's own belongs on what it holds.
 */
export const touchRoom = (around: number) => ({ margin: -around, padding: around })
