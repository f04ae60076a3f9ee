import { Colors } from '@/theme/colors'
import type { PerWorkspace } from './types'

/** Where the components of the two workspaces look or behave differently. */
export interface KitLook {
  /** Whether a page title can be pressed and given a width. */
  pageTitle: { pressable: boolean }
  titleModal: { headingBelow: number; closeTop: number }
  tipModal: { titleSize: number; keepsEmptyTitle: boolean }
  card: { pressable: boolean; titleHeight?: number; descColor: string; descLine?: number }
  /** `partStyles`: the picture and the text take styles of their own. */
  empty: { partStyles: boolean; hidesEmptyDesc: boolean }
  textToast: { fades: boolean }
  /** Whether figures have the size and colour of running text unless told otherwise, or those around them. */
  textNumber: { ownSize: boolean }
  tabs: { ownContent: boolean; underline: { width: `${number}%`; radius: number }; gradientRadius: number }
  /** `partStyles`: the parts of a tab take styles of their own. */
  listTabs: { partStyles: boolean }
  /** `iosRow`: rows without a size here have the wheel's own. */
  dateWheels: { iosRow: { fontSize?: number } }
  /** `clearReports`: the owner hears that the text was cleared away. */
  searchInput: { ownPlaceholderColor: boolean; clearReports: boolean; textLeft: number; textSize: number }
}

export const look: PerWorkspace<KitLook> = {
  '3.0': {
    pageTitle: { pressable: true },
    titleModal: { headingBelow: 24, closeTop: 7 },
    tipModal: { titleSize: 16, keepsEmptyTitle: false },
    card: { pressable: true, descColor: Colors.txtLight },
    empty: { partStyles: true, hidesEmptyDesc: true },
    textToast: { fades: false },
    textNumber: { ownSize: true },
    tabs: { ownContent: true, underline: { width: '100%', radius: 0 }, gradientRadius: 4 },
    listTabs: { partStyles: true },
    dateWheels: { iosRow: { fontSize: 16 } },
    searchInput: { ownPlaceholderColor: true, clearReports: true, textLeft: 8, textSize: 13 },
  },
  '2.0': {
    pageTitle: { pressable: false },
    titleModal: { headingBelow: 28, closeTop: 0 },
    tipModal: { titleSize: 18, keepsEmptyTitle: true },
    card: { pressable: false, titleHeight: 20, descColor: Colors.txtDesc, descLine: 17 },
    empty: { partStyles: false, hidesEmptyDesc: false },
    textToast: { fades: true },
    textNumber: { ownSize: false },
    tabs: { ownContent: false, underline: { width: '60%', radius: 2 }, gradientRadius: 0 },
    listTabs: { partStyles: false },
    dateWheels: { iosRow: {} },
    searchInput: { ownPlaceholderColor: false, clearReports: false, textLeft: 3, textSize: 14 },
  },
}
