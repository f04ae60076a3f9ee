/*
 * Shows the app's form and media inputs one under another, each in a `Sample` box with fixed
 * sample data. `Inputs` holds the state of the samples it renders directly, while the larger ones
 * are small components with state of their own, so a change there rerenders only that part. Two
 * pieces of state are shared between neighbours: `kind` links a `Radio` to a `Select`, and `held`
 * links the picture tiles to the task uploader. Data and helpers stand below the components that
 * use them, which works because those are read at render time, after the module has loaded.
 */
import { useState } from 'react'
import { Pressable, View } from 'react-native'
import { AreaFilterModal } from '@/components/form/AreaFilterModal'
import { AreaSelectModal } from '@/components/form/AreaSelectModal'
import { CalendarRangePicker } from '@/components/form/CalendarRangePicker'
import { CascadeWheels } from '@/components/form/CascadeWheels'
import { CountedTextArea } from '@/components/form/CountedTextArea'
import { DropdownSelect } from '@/components/form/DropdownSelect'
import { Input } from '@/components/form/Input'
import { LabeledFormItem } from '@/components/form/LabeledFormItem'
import { Radio } from '@/components/form/Radio'
import { SearchInput } from '@/components/form/SearchInput'
import { Select } from '@/components/form/Select'
import { StationMonthPicker } from '@/components/form/StationMonthPicker'
import { SwipeRow } from '@/components/list/SwipeRow'
import { FilesPicker } from '@/components/media/FilesPicker'
import { ImagesPicker } from '@/components/media/ImagesPicker'
import { ImageViewer } from '@/components/media/ImageViewer'
import { PictureTiles, usePictures } from '@/components/media/PictureTiles'
import { TaskImageUploader } from '@/components/task/TaskImageUploader'
import { Text } from '@/components/text/Text'
import type { DistrictOption } from '@/services/endpoints/stations.records'
import { Colors } from '@/theme'
import { boxes, Sample } from './Sample'

const options = [
  { label: '光伏', value: 1 },
  { label: '储能', value: 2 },
  { label: '充电桩', value: 3 },
]
/**
 * Values run from 0 to 19 while labels count from 1, so value 12 reads 第13台逆变器. Zero is a real
 * choice here and must not be taken for "nothing chosen".
 */
const many = Array.from({ length: 20 }, (_, index) => ({ label: `第${index + 1}台逆变器`, value: index }))

/**
 * The name doubles as uri and key, so names must differ; two files of the same name would share a
 * key. The extensions vary in kind and in letter case.
 */
const documents = ['验收报告.pdf', '材料清单.xlsx', '说明.DOCX'].map((name) => ({ uri: name, name, key: name }))

export function Inputs() {
  // Passed to the first `Radio` and the first `Select` with the same setter, so a choice in either
  // moves both. The initial 2 is 储能.
  const [kind, setKind] = useState<number | undefined>(2)
  const [device, setDevice] = useState<number | undefined>(12)
  const [search, setSearch] = useState('')
  // Filled by `ImagesPicker` and read by `ImageViewer`, which therefore gets an empty list until
  // something is picked.
  const [pictures, setPictures] = useState<string[]>([])
  const [file, setFile] = useState('')
  // One set of files serves two samples: `PictureTiles` receives the hook's whole result by
  // spreading, and `TaskImageUploader` receives the same `files` and `onChange` under its own prop
  // names. Their limits differ, 6 and 20, although the list is the same.
  const held = usePictures(documents)
  // The `zIndex` wrapper lifts the dropdown sample over the samples after it; later siblings are
  // otherwise drawn on top and could cover what hangs below its box. In the image picker's
  // callback, `[media].flat()` accepts a single item as well as a list: 'a' becomes ['a'], and
  // ['a', 'b'] stays as it is.
  return (
    <>
      <Sample name="Input" style={boxes.white}>
        <Input label="电站名称" placeholder="请输入" required />
        <Input label="名称很长很长的一个标签" placeholder="请输入" value="滨江一号分布式光伏电站" />
        <Input label="装机容量" type="number" placeholder="请输入" suffix={<Text>kW</Text>} />
        <Input label="密码" type="password" value="tavio2026" placeholder="请输入" />
        <Input label="邮箱" type="email" placeholder="请输入" />
        <Input label="只读" editable={false} value="不能修改" />
      </Sample>
      <Sample name="LabeledFormItem、CountedTextArea" style={boxes.white}>
        <LabeledRows />
      </Sample>
      <Sample name="CalendarRangePicker" style={boxes.white}>
        <Days />
      </Sample>
      <View style={{ zIndex: 1 }}>
        <Sample name="DropdownSelect、StationMonthPicker" style={[boxes.white, boxes.row]}>
          <DropdownSelect options={periods} defaultValue={3} onChange={() => {}} />
          <DropdownSelect options={periods} width={120} fontSize={14} onChange={() => {}} />
          <StationMonthPicker onChange={() => {}} />
        </Sample>
      </View>
      <Sample name="CascadeWheels" style={boxes.white}>
        <Places />
      </Sample>
      <Sample name="AreaSelectModal、AreaFilterModal" style={[boxes.white, boxes.row]}>
        <Areas />
      </Sample>
      <Sample name="SwipeRow">
        <SwipeRows />
      </Sample>
      <Sample name="SearchInput">
        <SearchInput placeholder="搜索电站" clear onChangeText={setSearch} style={{ backgroundColor: Colors.white }} />
        <Text>{`正在搜索：${search}`}</Text>
      </Sample>
      <Sample name="Radio" style={boxes.white}>
        <Radio options={options} val={kind} onChange={setKind} />
        <Radio options={options} size={20} />
      </Sample>
      <Sample name="Select" style={boxes.white}>
        <Select label="系统" placeholder="请选择" options={options} value={kind} onChange={setKind} />
        <Select label="设备" placeholder="请选择" options={many} value={device} onChange={setDevice} />
        <Select label="空" placeholder="请选择" />
        <Select label="禁用" placeholder="请选择" options={options} value={1} editable={false} />
      </Sample>
      <Sample name="ImagesPicker、FilesPicker、ImageViewer">
        <ImagesPicker onMediaReceived={(media) => setPictures([media].flat())} />
        <FilesPicker onMediaReceived={(files) => setFile(files.map(({ name }) => name).join('、'))} />
        <Text>{file}</Text>
        <ImageViewer images={pictures} />
      </Sample>
      <Sample name="PictureTiles" style={boxes.white}>
        <PictureTiles {...held} limit={6} />
      </Sample>
      <Sample name="TaskImageUploader" style={boxes.white}>
        <TaskImageUploader files={held.files} setFiles={held.onChange} maxLength={20} />
      </Sample>
    </>
  )
}

/**
 * The same picker is used in two modes. Without `singlePicker` it confirms a pair of dates, with
 * it a single string, so each mode needs a state of the matching type.
 */
function Days() {
  // Undefined until the first confirmation; the row then shows `none` instead of a joined pair
  // such as 2026-06-01 ~ 2026-06-07.
  const [range, setRange] = useState<[string, string]>()
  // Lies a week after the picker's `minDate` of 2026-06-08; keep it on or after that date when
  // changing either.
  const [day, setDay] = useState('2026-06-15')
  return (
    <>
      <CalendarRangePicker rangeValue={range} onConfirm={setRange}>
        <LabeledFormItem label="时段">{range?.join(' ~ ') ?? none}</LabeledFormItem>
      </CalendarRangePicker>
      <CalendarRangePicker singlePicker rangeValue={day} minDate="2026-06-08" onConfirm={setDay}>
        <LabeledFormItem label="日期">{day}</LabeledFormItem>
      </CalendarRangePicker>
    </>
  )
}

/**
 * Each value is the period's length in months, so a `defaultValue` of 3 means 近三个月.
 */
const periods = [
  { label: '近一个月', value: 1 },
  { label: '近三个月', value: 3 },
  { label: '近一年', value: 12 },
]

/**
 * Builds a node whose label is also its value, then one child per further name. A child is built
 * with no names of its own, so its `children` is an empty array, not undefined. The arrow inside
 * `map` matters: passing `place` itself would hand it the index and the whole array as further
 * names.
 */
const place = (label: string, ...below: string[]): DistrictOption => ({
  label,
  value: label,
  children: below.map((name) => place(name)),
})
/**
 * Each top entry begins its children with 全部, so a whole province can be chosen as a two-part path
 * such as 江苏省, 全部.
 */
const places = [
  place('全部', '全部'),
  place('江苏省', '全部', '南京市', '苏州市', '无锡市'),
  place('浙江省', '全部', '杭州市', '宁波市'),
]

function Places() {
  // Must equal the `defaultValue` of the wheels, which take only a starting value from here;
  // otherwise the text would disagree with them until the first change.
  const [chosen, setChosen] = useState<readonly unknown[]>(['江苏省', '苏州市'])
  return (
    <>
      <Text>{chosen.join('，')}</Text>
      <CascadeWheels options={places} defaultValue={['江苏省', '苏州市']} names={['省', '市']} onChange={setChosen} />
    </>
  )
}

/**
 * The select modal is driven from here: the button sets `open`, `onClose` clears it, and
 * `onConfirm` only stores the path. The filter modal gets no `visible` prop and reports just its
 * result.
 */
function Areas() {
  const [open, setOpen] = useState(false)
  const [area, setArea] = useState(['浙江省', '杭州市'])
  // Holds a label, not a path. Confirming without a region falls back to 全部.
  const [filter, setFilter] = useState('全部')
  return (
    <>
      <Pressable role="button" onPress={() => setOpen(true)}>
        <Text>{`地区：${area.join('/')}`}</Text>
      </Pressable>
      <AreaSelectModal
        visible={open}
        options={places}
        value={area}
        onConfirm={setArea}
        onClose={() => setOpen(false)}
      />
      <AreaFilterModal options={places} onConfirm={(region) => setFilter(region?.label ?? '全部')} />
      <Text>{filter}</Text>
    </>
  )
}

/**
 * The row's text is its React key and also what `onDelete` filters by, so texts must be unique:
 * equal ones would disappear together. The action width follows the position, not the row, so once
 * the first row is deleted the next one changes from 60 to 48. Rows starting with 已 cannot be
 * deleted.
 */
function SwipeRows() {
  const [rows, setRows] = useState(['组串式逆变器 A1', '组串式逆变器 A2', '已并网，不能删除'])
  const [pressed, setPressed] = useState('')
  return (
    <>
      {rows.map((row, index) => (
        <SwipeRow
          key={row}
          width={index === 0 ? 48 : 60}
          canDelete={!row.startsWith('已')}
          onDelete={() => setRows(rows.filter((other) => other !== row))}
        >
          <Pressable role="button" style={boxes.white} onPress={() => setPressed(row)}>
            <Text>{row}</Text>
          </Pressable>
        </SwipeRow>
      ))}
      <Text>{`打开：${pressed}`}</Text>
    </>
  )
}

const station = '滨江一号分布式光伏电站（含屋顶、车棚与地面三个并网点）'
const none = '请选择日期'
/**
 * Shared by three rows of `LabeledRows`; a changed message shows up in all of them.
 */
const needed = [{ required: true, message: '此项必填' }]

function LabeledRows() {
  const [note, setNote] = useState('')
  return (
    <>
      <LabeledFormItem label="电站名称" rules={needed}>
        {station}
      </LabeledFormItem>
      <LabeledFormItem label="发生日期" rules={needed} value="">
        {none}
      </LabeledFormItem>
      <LabeledFormItem label="问题描述" rules={needed} wrapperCol={{ span: 24 }}>
        <CountedTextArea placeholder="请输入问题描述" value={note} onChangeText={setNote} />
      </LabeledFormItem>
      <LabeledFormItem label="解决详情" wrapperCol={{ span: 24 }} showBottomLine={false}>
        <CountedTextArea editable={false} value="已更换" />
      </LabeledFormItem>
    </>
  )
}
