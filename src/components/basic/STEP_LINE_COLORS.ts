/** The same for both: steps that differ in colour are told so by their owner. */
export const STEP_LINE_COLORS = { stepLineDefault: '#F9EEF2', stepLineActive: '#F9EEF2' }
