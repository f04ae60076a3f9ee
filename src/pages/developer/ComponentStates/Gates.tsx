import { GatePages } from '@/components/gate/GatePages'
import { PfStandardCompare } from '@/components/gate/PfStandardCompare'
import { PowerAlarm } from '@/components/gate/PowerAlarm'
import { boxes, Sample } from './Sample'

const gates = [
  {
    gridNodeId: 1,
    gridNodeName: '厂区北侧1#关口',
    pf: 0.876,
    pfBefore: 0.9,
    isRisk: true,
    message: '存在力调罚款风险',
  },
  { gridNodeId: 2, gridNodeName: '2#关口', pf: 0.95, pfBefore: 0.9, message: '功率因数正常' },
  { gridNodeId: 3, message: '电表更换中' },
]
const long = '本月功率因数持续低于考核标准，预计产生力调电费罚款，请尽快检查无功补偿装置'

export function Gates() {
  return (
    <>
      <Sample name="GatePages">
        <GatePages title="关口功率因数监测" period="（06/01-06/15）" nodes={gates} onOpen={console.log} />
        <GatePages title="园区功率因数监测" period="06/01-06/15" nodes={[]} onOpen={console.log} />
      </Sample>
      <Sample name="PowerAlarm、PfStandardCompare" style={boxes.white}>
        <PowerAlarm detail={{ pf: 0.6, isRisk: true, message: long, hoverMessage: long }} />
        <PfStandardCompare pf={0.9} pfEvaluation={0.9} />
      </Sample>
    </>
  )
}
