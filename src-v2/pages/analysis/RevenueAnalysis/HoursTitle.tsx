import { useState } from 'react'
import { Image, Pressable, StyleSheet } from 'react-native'
import question from '@/assets/img/common/question.png'
import { Modal } from '@/components/dialog/Modal'
import { ColumnTitle } from '@/pages/analysis/RevenueAnalysis/CollapseTable'
import { touchRoom } from '@/theme/index'

/** Names the full-power hours, and explains them. */
export function HoursTitle() {
  const [open, setOpen] = useState(false)
  const close = () => setOpen(false)
  return (
    <>
      <Pressable role="button" style={[styles.title, touchRoom(8)]} onPress={() => setOpen(true)}>
        <ColumnTitle text="月等效发电" />
        <Image source={question} fadeDuration={0} style={styles.mark} />
      </Pressable>
      <Modal.TipModal
        visible={open}
        title="提示"
        desc="等效发电小时数能较好反应电站的运行效率，系统按照当月的发电量除以电站装机容量进行该数据的计算"
        buttonTitle="知道了"
        onCancel={close}
      />
    </>
  )
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center' },
  mark: { width: 12, height: 12, marginLeft: 2 },
})
