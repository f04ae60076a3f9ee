import dayjs from 'dayjs'

/** What each analysis looks at. */
export interface AnalysisProps {
  stationId: string
  /** Any moment of it. */
  month: Date
}

/** As the platform's services take it: "2026-05". */
export const monthText = (month: Date) => dayjs(month).format('YYYY-MM')
