import { PowerAlarm } from './PowerAlarm'

/** Stands in for the gates of a station that has none with a meter. */
export const NoGate = () => <PowerAlarm detail={{ hoverMessage: '建议安装智能能效采集终端，监测每月关口点功率因数' }} />
