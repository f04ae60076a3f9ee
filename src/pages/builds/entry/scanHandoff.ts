import type { EntryForm } from './devices'

/** What an entry sheet holds while the scanner is open. */
type SheetOnHold = Partial<EntryForm> & {
  /** The sheet opens again on return. */
  open?: boolean
}

/** Goes with the user to the scanner and comes back to the wizard with what was read. */
export interface ScanHandoff {
  /** Codes of inverters (2) are checked; those of meters and collectors are taken as they are. */
  deviceType?: 1 | 2
  /** The field that the code is for: the serial number, or the number that the grid company gave the meter. */
  scanType?: 'sn' | 'meterSn'
  inverterInfo?: SheetOnHold
  meterInfo?: SheetOnHold
  collectorInfo?: SheetOnHold
  /** The code; "" when nothing was scanned. */
  content?: string
}

export const NO_HANDOFF: ScanHandoff = {
  inverterInfo: undefined,
  meterInfo: undefined,
  collectorInfo: undefined,
  content: undefined,
}
