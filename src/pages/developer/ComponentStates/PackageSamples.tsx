import {
  ActionSheetProvider,
  Button,
  Cell,
  CellGroup,
  Checkbox,
  Collapse,
  CollapsePanel,
  ConfirmModel,
  DatePicker,
  Divider,
  Empty,
  Footer,
  HSteps,
  Input,
  List,
  Modal,
  Radio,
  SearchInput,
  Section,
  Select,
  SHORT,
  Slider,
  StepItem,
  Switch,
  TextNumber,
  ThemeProvider,
  useActionSheet,
  useLoading,
  useTheme,
  useToast,
  VSteps,
  WeatherIcon,
} from '@lm/app-basic-components'
import { useState } from 'react'
import { View } from 'react-native'
import emptySample from '@/assets/img/components/empty-sample.png'
import logo from '@/assets/img/components/logo.png'
import { Text } from '@/components/Text'
import { boxes, Sample } from './Sample'

const options = ['光伏', '储能', '充电桩'].map((label, value) => ({ label, value }))
const stages = ['申报', '建设', '并网', '交付']
const types = ['default', 'primary', 'danger'] as const

/** The components of the package, under a theme that can be changed. */
export function PackageSamples() {
  return (
    <ThemeProvider>
      <ActionSheetProvider>
        <Controls />
        <Blocks />
        <Overlays />
      </ActionSheetProvider>
    </ThemeProvider>
  )
}

function Controls() {
  const [theme, setTheme] = useTheme()
  const [on, setOn] = useState(true)
  const [kind, setKind] = useState<number>()
  const [place, setPlace] = useState(1)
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
      <Sample name="Switch、Checkbox、WeatherIcon、TextNumber" style={boxes.row}>
        <Switch aria-label="开关" value={on} onValueChange={() => setOn(!on)} />
        <Checkbox value />
        <Checkbox />
        <WeatherIcon type={10} />
        <WeatherIcon />
        <TextNumber style={{ fontSize: 20 }}>1024.5</TextNumber>
      </Sample>
      <Sample name="Input、Select">
        <Input label="电站名称" placeholder="请输入" required prefixIcon={logo} />
        <Input label="邮箱" type="email" placeholder="请输入" value="abc" suffix={<Text>@</Text>} />
        <Input label="只读" value="不能修改" editable={false} />
        <Select label="系统" placeholder="请选择" options={options} value={kind} onChange={setKind} />
      </Sample>
      <Sample name="SearchInput、Radio" style={boxes.white}>
        <SearchInput placeholder="搜索电站" />
        <Radio options={options} val={1} />
      </Sample>
      <Sample name="Slider" style={boxes.white}>
        <Slider axis={{ above: ['低', '中', '高'], below: ['1', '2', '3'] }} initIndex={place} onChange={setPlace} />
        <Text>{`已选第${place + 1}档`}</Text>
      </Sample>
    </>
  )
}

function Blocks() {
  return (
    <>
      <Sample name="Cell">
        <CellGroup>
          <Cell title="标题" flag="新" value="内容" isLink showHairline onPress={() => {}} />
          <Cell title="标题" desc="描述信息" value="内容" />
        </CellGroup>
      </Sample>
      <Sample name="Collapse">
        <Collapse accordion defaultActiveKey={['1']}>
          <CollapsePanel header="甲">
            <Text>甲的内容</Text>
          </CollapsePanel>
          <CollapsePanel header="乙">
            <Text>乙的内容</Text>
          </CollapsePanel>
        </Collapse>
      </Sample>
      <Sample name="HSteps、VSteps" style={boxes.white}>
        <HSteps current={2}>{stages.map(step)}</HSteps>
        <VSteps current={1} iconContainerWidth={30}>
          {stages.map(step)}
        </VSteps>
      </Sample>
      <Sample name="Divider、Section、Footer">
        <Divider>文字</Divider>
        <Section title="标题">一段说明文字</Section>
        <Footer />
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

const step = (stage: string) => (
  <StepItem key={stage} icon={<View style={{ width: 12, height: 12, borderRadius: 6, backgroundColor: '#0A75EE' }} />}>
    {stage}
  </StepItem>
)

const TOTAL = 25

async function getRows({ current = 1, size = 10 } = {}) {
  const first = (current - 1) * size
  const dataList = Array.from({ length: Math.min(size, TOTAL - first) }, (_, index) => `第${first + index + 1}行`)
  return { data: { dataList, total: TOTAL } }
}

function Overlays() {
  const toast = useToast()
  const [show, close] = useLoading()
  const { showActionSheetWithOptions } = useActionSheet()
  const [asks, setAsks] = useState(false)
  const [picks, setPicks] = useState(false)
  const sheet = { title: '更换封面', options: ['拍摄', '相册', '取消'], cancelButtonIndex: 2 }
  const work = () => {
    show('加载中')
    setTimeout(close, SHORT)
  }
  return (
    <Sample name="Toast、Modal、ActionSheet、DatePicker">
      <Button onPress={() => toast('基础包的提示', SHORT)}>提示</Button>
      <Button onPress={work}>加载</Button>
      <Button onPress={() => showActionSheetWithOptions(sheet, (index) => toast(sheet.options[index] ?? '', SHORT))}>
        操作表
      </Button>
      <Button onPress={() => setAsks(true)}>确认框</Button>
      <Button onPress={() => setPicks(true)}>日期</Button>
      <Modal visible={asks} onRequestClose={() => setAsks(false)}>
        <ConfirmModel
          title="删除任务"
          message="删除后不能恢复，确定删除吗？"
          cancelText="取消"
          continueText="确定"
          goBack={() => setAsks(false)}
          onContinue={() => toast('窗口里的提示', SHORT, 'success')}
        />
      </Modal>
      <DatePicker visible={picks} mode="date" onOK={() => setPicks(false)} onCancel={() => setPicks(false)} />
    </Sample>
  )
}
