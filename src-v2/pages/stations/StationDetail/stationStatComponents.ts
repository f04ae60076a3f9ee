// The cards of a station's figures that "2.0" has, under the same names.
export { Roi } from '@/components/revenue/Roi'
export {
  DayProfit,
  MonthIncomeCard,
  SocialContribution,
  TextSpace,
  TodayStat,
  TotalStat,
  TotalStatSpace,
  UseSelfCharts,
} from '@/pages/stations/StationDetail/stationStatComponents'
export { SideCursor } from '../profit/SideCursor'
