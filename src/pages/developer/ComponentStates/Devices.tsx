import dayjs from 'dayjs'
import icon from '@/assets/img/device/icon-inverter.png'
import { AlarmTagItem } from '@/components/alarm/AlarmTagItem'
import { DeviceAlarmCard } from '@/components/alarm/DeviceAlarmCard'
import { ExpandableCard } from '@/components/basic/ExpandableCard'
import { RowInfo } from '@/components/basic/RowInfo'
import { WeatherIcon } from '@/components/station/WeatherIcon'
import { StatusTag } from '@/components/text/StatusTag'
import { StatusText } from '@/components/text/StatusText'
import { Colors } from '@/theme'
import { boxes, Sample } from './Sample'

const weather = [10, 11, 12, 13, 14, 15, 16, 17, 18, 19]

/** Of the simulated platform. */
const inverter = { icon, name: '1号逆变器', sn: 'A2301100011001', deviceId: '100011001' }

export function Devices() {
  return (
    <>
      <Sample name="DeviceAlarmCard">
        <DeviceAlarmCard
          deviceInfo={inverter}
          text="故障"
          color={Colors.red}
          backgroundColor="#FFF1F1"
          attributes={[{ label: '通讯状态', value: { label: '在线', color: Colors.green } }, { label: '所属系统' }]}
          state={[
            { value: 36.5, unit: 'kW', label: '有功功率' },
            { value: 128.4, unit: 'kWh', label: '今日发电', isOffline: true },
            { unit: '℃', label: '温度' },
          ]}
          alarm={{
            message: '组串电流偏低，请检查组件是否被遮挡或接线是否松动',
            extraInfo: { stringNumber: 1 },
            warningTime: dayjs().format(),
          }}
        />
      </Sample>
      <Sample name="AlarmTagItem、StatusTag" style={[boxes.white, boxes.row]}>
        <AlarmTagItem
          type="late"
          value={12}
          label="待处理"
          borderColor={Colors.red}
          textColor={Colors.red}
          overdueNum={3}
        />
        <AlarmTagItem type="done" value="--" label="已完成" borderColor={Colors.borderDark} />
        <StatusTag text="紧急" color={Colors.red} />
      </Sample>
      <Sample name="StatusText" style={[boxes.white, { flexDirection: 'row' }]}>
        <StatusText name="working" num={36} color={Colors.green} onCheck={() => {}} />
        <StatusText name="fault" disabled onCheck={() => {}} />
      </Sample>
      <Sample name="ExpandableCard、RowInfo">
        <ExpandableCard title="逆变器" prefixIcon expandChildren={<RowInfo label="并网日期" value={null} />}>
          <RowInfo label="装机容量" value="1,024.5 kW" boldValue />
        </ExpandableCard>
      </Sample>
      <Sample name="WeatherIcon" style={[boxes.white, boxes.row]}>
        {weather.map((code) => (
          <WeatherIcon key={code} type={code} />
        ))}
      </Sample>
    </>
  )
}
