export const ROW_HEIGHT = 40

/** What the sheet has above and below its list. */
const SURROUNDINGS = 84

export const leastHeight = (screenHeight: number) => 0.4 * screenHeight - SURROUNDINGS
const mostHeight = (screenHeight: number) => 0.6 * screenHeight - SURROUNDINGS

export const listHeight = (rows: number, screenHeight: number, least = leastHeight(screenHeight)) =>
  Math.max(least, Math.min(mostHeight(screenHeight), ROW_HEIGHT * rows))

/** How far the list has to scroll for the chosen row (-1: none) to stand in the middle of the highest list. */
export function chosenOffset(chosen: number, screenHeight: number): number {
  const rowsAbove = Math.floor(Math.floor(mostHeight(screenHeight) / ROW_HEIGHT) / 2)
  return Math.max(0, ROW_HEIGHT * (chosen - rowsAbove))
}
