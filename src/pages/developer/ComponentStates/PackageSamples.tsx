/*
 * Shows the components of the shared package, several of which have the same names as the app's
 * own, so the import path decides which one is meant. `PackageSamples` sets up the providers, and
 * the four parts below it use the theme, toast and action sheet hooks. The list sample pages
 * through rows made locally by `getRows`.
 */
import {
  ActionSheetProvider,
  Button,
  Cell,
  Checkbox,
  Collapse,
  CollapsePanel,
  ConfirmModel,
  Empty,
  HSteps,
  Input,
  List,
  Modal,
  Radio,
  SearchInput,
  Select,
  SHORT,
  Slider,
  StepItem,
  Switch,
  TextNumber,
  ThemeProvider,
  useActionSheet,
  useTheme,
  useToast,
  WeatherIcon,
} from '@lm/app-basic-components'
import { useState } from 'react'
import emptySample from '@/assets/img/components/empty-sample.png'
import logo from '@/assets/img/components/logo.png'
import { Text } from '@/components/text/Text'
import { boxes, Sample } from './Sample'

/** The components of the package, under a theme that can be changed. */
export function PackageSamples() {
  // `Buttons` calls `useTheme` and `Overlays` calls `useActionSheet`, so both must stay below the
  // providers. Calling those hooks in this component instead would run them outside the providers
  // it renders.
  return (
    <ThemeProvider>
      <ActionSheetProvider>
        <Buttons />
        <Fields />
        <Blocks />
        <Overlays />
      </ActionSheetProvider>
    </ThemeProvider>
  )
}

const types = ['default', 'primary', 'danger'] as const

/**
 * `flatMap` makes two buttons per type, a loading one and a ghost one, six in all. The " ghost"
 * suffix keeps their keys apart. Only the danger ghost is disabled.
 */
function Buttons() {
  // The theme button toggles: from 'default' it goes to 'morsk-light', and from any other theme
  // back to 'default'.
  const [theme, setTheme] = useTheme()
  const [on, setOn] = useState(true)
  return (
    <>
      <Sample name="Button">
        <Button onPress={() => setTheme(theme === 'default' ? 'morsk-light' : 'default')}>{`主题 ${theme}`}</Button>
        {types.flatMap((type) => [
          <Button key={type} type={type} icon={logo} loading>
            {type}
          </Button>,
          <Button key={`${type} ghost`} type={type} ghost disabled={type === 'danger'}>
            {`${type} ghost`}
          </Button>,
        ])}
      </Sample>
      <Sample name="Switch、Checkbox、TextNumber" style={boxes.row}>
        <Switch aria-label="开关" value={on} onValueChange={() => setOn(!on)} />
        <Checkbox value />
        <TextNumber style={{ fontSize: 20 }}>1024.5</TextNumber>
      </Sample>
    </>
  )
}

/**
 * The index becomes the value, so counting starts at 0 and `val={1}` on the `Radio` means 储能.
 */
const options = ['光伏', '储能', '充电桩'].map((label, value) => ({ label, value }))

function Fields() {
  const [kind, setKind] = useState<number>()
  // A zero-based stop on the slider: 1 is the middle stop and is shown as 第2档.
  const [place, setPlace] = useState(1)
  return (
    <>
      <Sample name="Input、Select" style={{ gap: 12 }}>
        <Input label="电站名称" placeholder="请输入" required prefixIcon={logo} />
        <Input label="邮箱" type="email" value="abc" suffix={<Text>@</Text>} />
        <Input label="只读" value="不能修改" editable={false} />
        <Select label="系统" placeholder="请选择" options={options} value={kind} onChange={setKind} />
      </Sample>
      <Sample name="SearchInput、Radio、Slider" style={boxes.white}>
        <SearchInput placeholder="搜索电站" />
        <Radio options={options} val={1} />
        <Slider axis={{ above: ['低', '中', '高'], below: ['1', '2', '3'] }} initIndex={place} onChange={setPlace} />
        <Text>{`已选第${place + 1}档`}</Text>
      </Sample>
    </>
  )
}

/**
 * Not a multiple of the default page size, so the last page comes out short.
 */
const TOTAL = 25

/**
 * Answers one page, counted from 1, in the shape `List` is given here. Page 3 of size 10 starts at
 * 20 and yields min(10, 25 - 20) = 5 rows, 第21行 to 第25行. Past the end the length is negative,
 * which `Array.from` treats as 0, so the page is empty. `total` stays 25 throughout.
 */
async function getRows({ current = 1, size = 10 } = {}) {
  const first = (current - 1) * size
  const dataList = Array.from({ length: Math.min(size, TOTAL - first) }, (_, index) => `第${first + index + 1}行`)
  return { data: { dataList, total: TOTAL } }
}

function Blocks() {
  return (
    <>
      <Sample name="Cell、Collapse">
        <Cell title="标题" flag="新" value="内容" isLink onPress={() => {}} />
        <Collapse defaultActiveKey={['1']}>
          <CollapsePanel header="面板">
            <Text>面板的内容</Text>
          </CollapsePanel>
        </Collapse>
      </Sample>
      <Sample name="HSteps" style={boxes.white}>
        <HSteps current={1}>
          {['申报', '建设', '并网'].map((stage) => (
            <StepItem key={stage} icon={<WeatherIcon type={10} />}>
              {stage}
            </StepItem>
          ))}
        </HSteps>
      </Sample>
      <Sample name="Empty" style={{ height: 240 }}>
        <Empty source={emptySample} desc="这里什么都没有" />
      </Sample>
      <Sample name="List" style={{ height: 240 }}>
        <List pagination getData={getRows} renderItem={({ item }) => <Cell title={item} showHairline />} />
      </Sample>
    </>
  )
}

/**
 * `cancelButtonIndex` is the zero-based place of 取消 in `options`; adding or reordering options
 * means changing it too.
 */
const sheet = { title: '更换封面', options: ['拍摄', '相册', '取消'], cancelButtonIndex: 2 }

/**
 * `close` serves both the back request of the `Modal` and the cancel path of the dialog.
 * `onContinue` only raises a toast and does not itself clear `asks`. The action sheet's callback
 * just logs what it receives.
 */
function Overlays() {
  const toast = useToast()
  const { showActionSheetWithOptions } = useActionSheet()
  const [asks, setAsks] = useState(false)
  const close = () => setAsks(false)
  return (
    <Sample name="Toast、ActionSheet、ConfirmModel">
      <Button onPress={() => toast('基础包的提示', SHORT)}>提示</Button>
      <Button onPress={() => showActionSheetWithOptions(sheet, console.log)}>操作表</Button>
      <Button onPress={() => setAsks(true)}>确认框</Button>
      <Modal visible={asks} onRequestClose={close}>
        <ConfirmModel
          title="删除任务"
          message="删除后不能恢复，确定删除吗？"
          cancelText="取消"
          continueText="确定"
          goBack={close}
          onContinue={() => toast('窗口里的提示', SHORT, 'success')}
        />
      </Modal>
    </Sample>
  )
}
