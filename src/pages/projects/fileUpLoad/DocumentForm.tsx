import { useState } from 'react'
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native'
import addPicture from '@/assets/img/project/add-picture.png'
import calendar from '@/assets/img/project/calendar.png'
import { ConfirmModel } from '@/components/dialog/ConfirmModel'
import { Modal } from '@/components/dialog/Modal'
import { DatePicker } from '@/components/form/DatePicker'
import { Form } from '@/components/form/Form'
import { PictureTiles, usePictures } from '@/components/media/PictureTiles'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useEvent } from '@/hooks/useEvent'
import { useFresh } from '@/hooks/useFresh'
import { useGoBack } from '@/hooks/useGoBack'
import { useHardwareBackEffect } from '@/hooks/useHardwareBackEffect'
import { useParams } from '@/hooks/useParams'
import { Colors } from '@/theme'
import { PROJECT_DOCUMENT_KINDS } from '@/utils/codes/project'
import { heldFile } from '../projectFiles'
import { AddBox } from './AddBox'
import { PdfRows } from './PdfRows'
import { type StoredDocument, useFindDocument, usePublication } from './usePublication'

interface Props {
  stored: StoredDocument
  /** Can be changed at once. */
  isOpen: boolean
  /** Shows in place of this form what the platform has by now, to be changed or to be read. */
  show: (stored: StoredDocument, isOpen: boolean) => void
}

const MOST_PICTURES = 9

export function DocumentForm({ stored, isOpen, show }: Props) {
  const { stationId, periodId, id, code = '', name: givenName } = useParams<'fileUpLoad'>()
  const { name, timeName } = PROJECT_DOCUMENT_KINDS[code] ?? { name: givenName || '项目资料', timeName: ['资料日期'] }
  const files = stored.files.map(heldFile)
  const pictures = usePictures(files.filter((file) => !file.name))
  const [pdfs, setPdfs] = useState(files.filter((file) => file.name))
  const [date, setDate] = useState(stored.businessDate)
  const [choosesDate, setChoosesDate] = useState(false)
  const [editing, setEditing] = useState(isOpen)
  const [asksToLeave, setAsksToLeave] = useState(false)
  const isStored = files.length > 0
  const isWhole = pictures.files.length + pdfs.length > 0 && date !== ''

  const [publishing, publish] = usePublication((published) => {
    setEditing(false)
    setAsksToLeave(false)
    if (published) show(published, false)
  })
  const findDocument = useFindDocument()
  const [opening, edit] = useFresh(
    () => findDocument({ stationId, periodId, id }),
    (now) => show(now, true),
  )
  const publication = {
    stationId,
    periodId,
    id,
    businessDate: date,
    stored: stored.files,
    pictures: pictures.files,
    pdfs,
  }

  const goBack = useGoBack()
  const leave = useEvent(() => {
    if ((isStored && editing) || publishing) setAsksToLeave(!asksToLeave)
    else goBack()
    return true
  })
  useHardwareBackEffect(leave)

  return (
    <PageContainer title="项目资料上传" backgroundColor={Colors.white} safeAreaShown onBack={leave}>
      <Form>
        <ScrollView contentContainerStyle={styles.form}>
          <Text role="heading" style={styles.name}>
            {name}
          </Text>
          {editing ? (
            <Text style={styles.hint}>
              <Text style={styles.required}>*</Text>
              {`请上传加盖公章的${name}`}
            </Text>
          ) : (
            <View>
              <Text style={styles.fact}>{`${timeName[0]}：${date}`}</Text>
              <Text style={styles.fact}>{`上传人：${stored.userName}`}</Text>
            </View>
          )}
          <PdfRows files={pdfs} onChange={setPdfs} editable={editing} />
          <PictureTiles
            {...pictures}
            limit={MOST_PICTURES}
            copySize={1000}
            size={100}
            gap={8}
            editable={editing}
            removal="preview"
            firstTile={<AddBox icon={addPicture} label="立即上传图片" />}
          />
          {editing && (
            <Pressable role="button" style={styles.dateRow} onPress={() => setChoosesDate(true)}>
              <Image source={calendar} fadeDuration={0} style={styles.calendar} />
              <Text style={styles.dateName}>{timeName[0]}</Text>
              <Text style={[styles.date, !date && styles.placeholder]}>{date || `请选择"${timeName[0]}"`}</Text>
            </Pressable>
          )}
        </ScrollView>
        <FootBar step={editing ? 'write' : 'read'}>
          <FootButton
            type="primary"
            disabled={opening || (editing && (!isWhole || pictures.preparing > 0))}
            loading={publishing}
            onPress={() => (editing ? publish(publication) : edit())}
          >
            {isStored ? (editing ? '重新发布' : '修改') : '发布资料'}
          </FootButton>
        </FootBar>
      </Form>
      <DatePicker
        visible={choosesDate}
        mode="date"
        format="YYYY-MM-DD"
        value={date}
        onOK={(chosen) => {
          setDate(chosen)
          setChoosesDate(false)
        }}
        onCancel={() => setChoosesDate(false)}
      />
      <Modal visible={asksToLeave} onRequestClose={() => setAsksToLeave(false)}>
        <ConfirmModel
          title="提示"
          message="现在退出将无法保存操作进度"
          cancelText="确认退出"
          goBack={goBack}
          continueText="继续上传"
          onContinue={() => setAsksToLeave(false)}
        />
      </Modal>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  form: { gap: 16, padding: 16, paddingBottom: 24 },
  name: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.txtDark, textAlign: 'center' },
  hint: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  required: { color: Colors.red },
  fact: { fontSize: 14, lineHeight: 24, color: Colors.txtLight },
  dateRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.bgLight,
  },
  calendar: { width: 16, height: 16 },
  dateName: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  date: { flex: 1, fontSize: 14, lineHeight: 20, textAlign: 'right', color: Colors.txtDark },
  placeholder: { color: Colors.txtDesc },
})
