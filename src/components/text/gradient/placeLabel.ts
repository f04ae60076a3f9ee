/**
 * Half a label in percent of its track: so near to an end of the track it no longer stands over its point.
 * Never quite half the track, so that there is a middle for any label.
 */
export const reachOf = (label: number, track: number) => (track > 0 ? Math.min(49.9, (50 * label) / track) : 0)

/** Where a label stands: over its point, or on one side of it near an end of the track. */
export function placeLabel(percentage: number, label: number, track: number) {
  const reach = reachOf(label, track)
  const point = (track * percentage) / 100
  if (percentage <= reach) return { left: point, alignItems: 'flex-start' } as const
  if (percentage >= 100 - reach) return { left: point - label, alignItems: 'flex-end' } as const
  return { left: point - label / 2, alignItems: 'center' } as const
}
