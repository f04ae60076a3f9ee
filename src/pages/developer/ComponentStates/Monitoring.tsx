/*
 * Shows the monitoring widgets in several conditions: each status of `Bangs` used here, cells with
 * and without an image or value, and a power chart. Everything is constant, so there is no state.
 */
import energy from '@/assets/img/monitor/energy.png'
import { Bangs } from '@/components/monitor/Bangs'
import { InfoCell } from '@/components/monitor/InfoCell'
import { MonitorStatCell } from '@/components/monitor/MonitorStatCell'
import { PowerChart } from '@/components/monitor/power/PowerChart'
import { Text } from '@/components/text/Text'
import { boxes, Sample } from './Sample'

/** kW of a sunny day. */
const sunnyDay = Array.from({ length: 289 }, (_, slot) => Math.max(0, 320 * Math.sin((Math.PI * (slot - 72)) / 144)))

/**
 * The chart gets 289 points, five minutes apart if they span a day with both midnights included.
 * The sine rises from 0 at slot 72 to 320 at slot 144 and is back at 0 by slot 216; outside that
 * range it is negative and is cut to 0.
 */
export function Monitoring() {
  return (
    <>
      <Sample name="Bangs" style={{ gap: 8 }}>
        <Bangs status="normal" />
        <Bangs status="abnormal" render={() => <Text>2号逆变器离线</Text>} />
        <Bangs status="offline" />
      </Sample>
      <Sample name="InfoCell" style={boxes.white}>
        <InfoCell img={energy} label="今日发电量" count={1284.5} unit="kWh" help="零点至今的发电量" />
        <InfoCell label="当前功率" count={0} unit="kW" />
      </Sample>
      <Sample name="MonitorStatCell" style={[boxes.white, { flexDirection: 'row', gap: 8 }]}>
        <MonitorStatCell img={energy} value={{ value: 123456789.5 }} unit="kWh" desc="今日发电量" />
        <MonitorStatCell img={energy} unit="kWh" desc="今日发电量" />
      </Sample>
      <Sample name="PowerChart" style={boxes.white}>
        <PowerChart data={sunnyDay} />
      </Sample>
    </>
  )
}
