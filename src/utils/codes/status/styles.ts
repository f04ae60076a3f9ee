export interface StatusStyle {
  label: string
  color: string
}

/** By code, as a number or as text. Listed in ascending order of the codes. */
export type StatusMap<Style = StatusStyle> = Readonly<Record<string, Style>>
