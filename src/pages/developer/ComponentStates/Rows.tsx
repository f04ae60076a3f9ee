/*
 * Shows the row-like components for search, device information, stations and tasks, mostly with
 * short and very long texts side by side. `Rows` answers presses with toasts, `Stations` is fixed
 * data, and `Tasks` keeps the chosen statuses of one tile sample in its own state.
 */
import { useState } from 'react'
import inverter from '@/assets/img/device/icon-inverter.png'
import { IconInfoRow } from '@/components/basic/IconInfoRow'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { SearchEntry } from '@/components/form/SearchEntry'
import { StationRow } from '@/components/station/StationRow'
import { WeatherIcon } from '@/components/station/WeatherIcon'
import { TaskStatusTags } from '@/components/task/TaskStatusTags'
import { TaskTiles } from '@/components/task/TaskTiles'
import { Colors } from '@/theme'
import { taskStatus } from '@/utils/codes/taskStatus'
import { boxes, Sample } from './Sample'

/**
 * Reused as row content, station title and part of a tag, to show how each place copes with text
 * that is too long.
 */
const longName = '滨江高新区智能装备产业园三期屋顶分布式光伏电站东区一号逆变器'

/**
 * The pressable information row hands its handler an object holding its `content`, so the toast is
 * built from the row itself: 打开一号光伏系统. The long alarm row sets `numberOfLines` to 10, unlike the
 * one above it.
 */
export function Rows() {
  const toast = useToast()
  return (
    <>
      <Sample name="SearchEntry">
        <SearchEntry
          placeholder="请输入电站/设备/故障名称等"
          inputStyle={{ backgroundColor: Colors.white }}
          onPress={() => toast('打开搜索', SHORT)}
        />
      </Sample>
      <Sample name="IconInfoRow" style={[boxes.white, { gap: 10 }]}>
        <IconInfoRow source={inverter} title="告警对象：" content={longName} />
        <IconInfoRow
          source={inverter}
          title="告警名称："
          content={`${longName}通讯中断`}
          numberOfLines={10}
          contentStyle={{ fontWeight: 'bold', color: Colors.red }}
        />
        <IconInfoRow
          source={inverter}
          title="系统名称："
          content="一号光伏系统"
          contentStyle={{ color: Colors.primary }}
          onPress={({ content }) => toast(`打开${content}`, SHORT)}
        />
        <IconInfoRow source={inverter} title="发生时间：" content="--" />
      </Sample>
      <Stations />
      <Tasks />
    </>
  )
}

const place = '内蒙古自治区·呼伦贝尔市'
const capacity = '装机容量1.50MW'
/**
 * Values are ready-made strings, including the thousands separator and the '--' for a missing
 * figure.
 */
const figures = [
  { label: '今日发电：', value: '12,345.67', unit: 'kWh' },
  { label: '等效发电：', value: '--', unit: 'h' },
]

/**
 * One row per status. Tags may be plain strings or objects with their own colours, and the second
 * row mixes both. The last row has no `onPress`, figures or weather icon, and sets `titleLines` to
 * 2.
 */
function Stations() {
  return (
    <Sample name="StationRow" style={{ gap: 12 }}>
      <StationRow
        status="normal"
        title="滨江一号"
        right={<WeatherIcon type={10} />}
        tags={['浙江省·杭州市', capacity]}
        figures={figures}
        onPress={() => {}}
      />
      <StationRow
        status="abnormal"
        title={longName}
        right={<WeatherIcon type={12} />}
        tags={[
          `${place}·${longName}`,
          capacity,
          { text: '质量监管', color: '#4D77E2', backgroundColor: 'rgba(77, 119, 226, 0.15)' },
          { text: '智慧金融', color: '#E4664A', backgroundColor: 'rgba(228, 102, 74, 0.15)' },
        ]}
        warning="设备异常，请关注并联系运维商"
        onPress={() => {}}
      />
      <StationRow status="offline" title={longName} titleLines={2} tags={[place, capacity]} />
    </Sample>
  )
}

/**
 * Counts run from 0 to five digits to try the width of the tiles.
 */
const overview = {
  overdueNotReceivedNum: 2,
  overdueNotCompletedNum: 0,
  pendingNum: 12,
  processingNum: 1024,
  completedNum: 98765,
}

/**
 * The first tiles have counts, the second have none, and the third also track a selection. In that
 * third `onSelect` the destructured `taskStatus` is the tile's own list of codes and hides the
 * imported map of the same name. The tags below go through the values of the imported map, using
 * each as its key.
 */
function Tasks() {
  // A list, not a single code, because a tile's selection arrives as one and replaces the whole
  // state.
  const [chosen, setChosen] = useState<readonly number[]>([taskStatus.pending])
  return (
    <>
      <Sample name="TaskTiles" style={boxes.white}>
        <TaskTiles overview={overview} onSelect={() => {}} />
        <TaskTiles onSelect={() => {}} />
        <TaskTiles overview={overview} chosen={chosen} onSelect={({ taskStatus }) => setChosen(taskStatus)} />
      </Sample>
      <Sample name="TaskStatusTags" style={[boxes.white, boxes.row]}>
        {Object.values(taskStatus).map((status) => (
          <TaskStatusTags key={status} status={status} />
        ))}
      </Sample>
    </>
  )
}
