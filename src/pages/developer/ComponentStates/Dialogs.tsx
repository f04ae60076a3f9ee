import { type ReactNode, useState } from 'react'
import picture from '@/assets/img/components/logo.png'
import { ActionSheetOptions } from '@/components/ActionSheetOptions'
import { BasicModal } from '@/components/BasicModal'
import { Button } from '@/components/Button'
import { ConfirmModel } from '@/components/ConfirmModel'
import { CostModal } from '@/components/CostModal'
import { CustomDatePicker } from '@/components/CustomDatePicker'
import { DatePicker } from '@/components/DatePicker'
import { InputModal } from '@/components/InputModal'
import { Modal } from '@/components/Modal'
import { MonthPicker } from '@/components/MonthPicker'
import { RadioSelectModal } from '@/components/RadioSelectModal'
import { Text } from '@/components/Text'
import { useActionSheet } from '@/components/useActionSheet'
import { useLoading } from '@/components/useLoading'
import { LONG, SHORT, useToast } from '@/components/useToast'
import { boxes, Sample } from './Sample'

const note = '光伏发电量与理论发电量之比，反映电站的运行水平。'.repeat(3)

/** Not frozen: the sheet notes the choice in these records. */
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
const regions = ['浙江', '江苏', '广东'].map((name) => ({ name, value: name }))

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
  DatePicker: ({ visible, close }) => (
    <DatePicker visible={visible} mode="date" format="YYYY-MM-DD" onOK={close} onCancel={close} />
  ),
  CustomDatePicker: ({ visible, close }) => <CustomDatePicker visible={visible} onOk={close} onDismiss={close} />,
}

export function Dialogs() {
  return (
    <>
      <Sample name="Modal、选择器" style={boxes.row}>
        {Object.entries(dialogs).map(([name, Dialog]) => (
          <Opener key={name} name={name} Dialog={Dialog} />
        ))}
      </Sample>
      <Sample name="GeneralFilterModal、MonthPicker、CostModal" style={boxes.row}>
        <Modal.GeneralFilterModal filterConfig={filters} />
        <MonthPicker singleMonth>
          <Text>选择月份</Text>
        </MonthPicker>
        <CostModal />
      </Sample>
      <Sample name="Toast、Loading、ActionSheet" style={boxes.row}>
        <Messages />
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

function Messages() {
  const toast = useToast()
  const [show, close] = useLoading()
  const { showActionSheetWithOptions } = useActionSheet()
  const work = () => {
    show('加载中')
    setTimeout(close, LONG)
  }
  const ask = () =>
    showActionSheetWithOptions(
      {
        title: '更换封面',
        options: ['拍摄', '从相册选择', '删除', '取消'],
        cancelButtonIndex: 3,
        destructiveButtonIndex: 2,
      },
      (index) => toast(`选了第${index + 1}项`, SHORT),
    )
  return (
    <>
      <Action name="文字" onPress={() => toast(note, LONG)} />
      <Action name="成功" onPress={() => toast('保存成功', LONG, 'success')} />
      <Action name="警告" onPress={() => toast('网络不给力，请稍后重试', LONG, 'warning')} />
      <Action name="加载" onPress={work} />
      <Action name="操作表" onPress={ask} />
    </>
  )
}

const Action = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Button size="middle" style={{ width: 163, marginBottom: 0 }} onPress={onPress}>
    {name}
  </Button>
)
