import { type ReactNode, useState } from 'react'
import picture from '@/assets/img/components/logo.png'
import { Button } from '@/components/basic/Button'
import { CostModal } from '@/components/bill/CostModal'
import { ActionSheetOptions } from '@/components/dialog/ActionSheetOptions'
import { BasicModal } from '@/components/dialog/BasicModal'
import { ConfirmModel } from '@/components/dialog/ConfirmModel'
import { InputModal } from '@/components/dialog/InputModal'
import { Modal } from '@/components/dialog/Modal'
import { RadioSelectModal } from '@/components/dialog/RadioSelectModal'
import { useActionSheet } from '@/components/dialog/useActionSheet'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { CustomDatePicker } from '@/components/form/CustomDatePicker'
import { FilterModal } from '@/components/form/FilterModal'
import { MonthPicker } from '@/components/form/MonthPicker'
import { Text } from '@/components/text/Text'
import { boxes, Sample } from './Sample'

const note = '光伏发电量与理论发电量之比，反映电站的运行水平。'.repeat(3)

const ways = [
  { key: 1, value: '按日', selected: true },
  { key: 2, value: '按月' },
  { key: 3, value: '按年' },
]

const filters = [
  {
    key: 'status',
    title: '状态',
    filterOptions: ['正常', '故障', '离线'].map((label, value) => ({ label, value })),
  },
]
const cities = { 浙江: ['杭州', '宁波'], 江苏: ['苏州', '无锡', '常州'], 上海: [] }
const place = (name: string) => ({ name, label: name, value: name })
const regions = Object.entries(cities).map(([name, below]) => ({ ...place(name), children: below.map(place) }))

type Dialog = (props: { visible: boolean; close: () => void }) => ReactNode

const dialogs: Record<string, Dialog> = {
  TipModal: ({ visible, close }) => <Modal.TipModal visible={visible} onCancel={close} title="PR" desc={note} />,
  TipsModal: ({ visible, close }) => (
    <Modal.TipsModal visible={visible} onCancel={close} title="提示" desc={note} iconSource={picture} />
  ),
  TitleModal: ({ visible, close }) => (
    <Modal.TitleModal visible={visible} onClose={close} title="选择电站" showBottomBtn bottomTitle="确定" isSafeArea>
      <Text style={boxes.white}>{note}</Text>
    </Modal.TitleModal>
  ),
  'TitleModal top': ({ visible, close }) => (
    <Modal.TitleModal visible={visible} onClose={close} title="选择电站" position="top" maskClosable>
      <Text style={boxes.white}>{note}</Text>
    </Modal.TitleModal>
  ),
  OptionsModal: ({ visible, close }) => (
    <Modal.OptionsModal visible={visible} onClose={close} maskClosable>
      <Text style={boxes.white}>{note}</Text>
    </Modal.OptionsModal>
  ),
  ActionSheetOptions: ({ visible, close }) => <ActionSheetOptions visible={visible} onClose={close} optionArr={ways} />,
  ConfirmModel: ({ visible, close }) => (
    <Modal visible={visible} onRequestClose={close}>
      <ConfirmModel
        title="删除任务"
        message="删除后不能恢复，确定删除吗？"
        cancelText="取消"
        continueText="确定"
        goBack={close}
        onContinue={close}
      />
    </Modal>
  ),
  InputModal: ({ visible, close }) => (
    <InputModal visible={visible} onClose={close} onContinue={close} title="电站别名" />
  ),
  BasicModal: ({ visible, close }) => (
    <BasicModal visible={visible} title="提示" onCancel={close} onConfirm={close}>
      <Text>{note}</Text>
    </BasicModal>
  ),
  RadioSelectModal: ({ visible, close }) => (
    <RadioSelectModal visible={visible} onClose={close} title="地区" options={regions} value="江苏" />
  ),
  CustomDatePicker: ({ visible, close }) => (
    <CustomDatePicker visible={visible} mode="month" format="YYYY/MM" onOk={close} onDismiss={close} />
  ),
}

export function Dialogs() {
  return (
    <>
      <Sample name="一按即开" style={boxes.row}>
        {Object.entries(dialogs).map(([name, Dialog]) => (
          <Opener key={name} name={name} Dialog={Dialog} />
        ))}
        <ActionSheet />
      </Sample>
      <Sample name="GeneralFilterModal、FilterModal、MonthPicker、CostModal" style={boxes.row}>
        <Modal.GeneralFilterModal filterConfig={filters} />
        <FilterModal options={regions} onConfirm={console.log}>
          <Text>筛选电站</Text>
        </FilterModal>
        <MonthPicker singleMonth>
          <Text>选择月份</Text>
        </MonthPicker>
        <MonthPicker value={['2026-03', '2026-08']} maxMonth="2026-10">
          <Text>选择时段</Text>
        </MonthPicker>
        <CostModal />
      </Sample>
    </>
  )
}

function Opener({ name, Dialog }: { name: string; Dialog: Dialog }) {
  const [open, setOpen] = useState(false)
  return (
    <>
      <Action name={name} onPress={() => setOpen(true)} />
      <Dialog visible={open} close={() => setOpen(false)} />
    </>
  )
}

const sheet = {
  title: '更换封面',
  options: ['拍摄', '从相册选择', '删除', '取消'],
  cancelButtonIndex: 3,
  destructiveButtonIndex: 2,
}

function ActionSheet() {
  const toast = useToast()
  const { showActionSheetWithOptions } = useActionSheet()
  const ask = () => showActionSheetWithOptions(sheet, (index) => toast(`选了第${index + 1}项`, SHORT))
  return <Action name="ActionSheet" onPress={ask} />
}

const Action = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Button size="middle" style={{ width: 163, marginBottom: 0 }} onPress={onPress}>
    {name}
  </Button>
)
