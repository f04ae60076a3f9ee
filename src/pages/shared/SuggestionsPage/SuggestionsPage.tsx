import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { CountedTextArea } from '@/components/form/CountedTextArea'
import { LabeledRadio } from '@/components/form/LabeledRadio'
import { PictureTiles, usePictures } from '@/components/media/PictureTiles'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { FormPage } from '@/components/page/FormPage'
import { Text, TextInput } from '@/components/text/Text'
import { useSend } from '@/hooks/useSend'
import { useWhenInFront } from '@/hooks/useWhenInFront'
import type { HeldFile } from '@/services/uploadFiles'
import type { StoreState } from '@/store/stores'
import { Colors, Dimension } from '@/theme'
import { type Feedback, useFeedback } from './useFeedback'

enum FeedbackCategory {
  Data = 3,
  Interaction = 4,
  Other = 9,
}

const categories = [
  { label: '数据问题', value: FeedbackCategory.Data },
  { label: '交互体验', value: FeedbackCategory.Interaction },
  { label: '其它问题', value: FeedbackCategory.Other },
]

const LONGEST_CONTENT = 500

/** Tells the platform's makers what the user thinks. */
export default function SuggestionsPage() {
  const phone = useSelector(({ user }: StoreState) => user.phone)
  const [category, setCategory] = useState(FeedbackCategory.Data)
  const [content, setContent] = useState('')
  const [contact, setContact] = useState(phone ?? '')
  const pictures = usePictures()
  const { submit, submitting, uploaded } = useSubmit()

  return (
    <FormPage
      title="反馈建议"
      foot={
        <FootBar>
          <FootButton
            type="primary"
            loading={submitting}
            disabled={pictures.preparing > 0}
            onPress={() => submit({ type: category, content, contractInformation: contact }, pictures.files)}
          >
            {submitting && uploaded < 1 ? `图片已上传${Math.floor(100 * uploaded)}%` : '提交'}
          </FootButton>
        </FootBar>
      }
    >
      <Block title="问题分类">
        <LabeledRadio
          options={categories}
          itemButtonStyle={styles.category}
          val={category}
          onChange={(value) => setCategory(value ?? FeedbackCategory.Data)}
        />
      </Block>
      <Block title="反馈内容" required>
        <CountedTextArea
          aria-label="反馈内容"
          maxLength={LONGEST_CONTENT}
          placeholder="请填写具体内容帮助我们了解您的意见和建议，您的宝贵建议也将更好的优化您的使用体验"
          value={content}
          onChangeText={setContent}
          containerStyle={styles.content}
        />
      </Block>
      <Block title="联系方式" required>
        <TextInput
          aria-label="联系方式"
          maxLength={13}
          placeholder="请输入您的联系方式"
          placeholderTextColor={Colors.txtHint}
          value={contact}
          onChangeText={setContact}
          style={[styles.box, styles.text, styles.contact]}
        />
      </Block>
      <Block title="上传图片">
        <PictureTiles {...pictures} limit={5} />
        <Text style={styles.tips}>
          {'支持扩展名：jpg，jpeg，png，gif\n最多可以上传5张图片，每张图片大小不能超过2M'}
        </Text>
      </Block>
    </FormPage>
  )
}

/** Checks and sends the form, then leaves the page; whatever goes wrong, the form stays as it is. */
function useSubmit() {
  const navigation = useNavigation()
  const whenInFront = useWhenInFront()
  const toast = useToast()
  /** Share of the pictures, from 0 to 1. */
  const [uploaded, setUploaded] = useState(1)
  const send = useFeedback()
  const underLoading = useUnderLoading()

  const [submitting, submit] = useSend(
    async (feedback: Feedback, pictures: readonly HeldFile[]) => {
      if (!feedback.content) return toast('请输入反馈内容', SHORT, 'warning')
      if (!feedback.contractInformation) return toast('请输入联系方式', SHORT, 'warning')
      setUploaded(pictures.length ? 0 : 1)
      await underLoading(send(feedback, pictures, setUploaded))
      toast('提交成功', SHORT, 'success')
      whenInFront(navigation.goBack)
    },
    SHORT,
    'warning',
  )
  return { submit, submitting, uploaded }
}

interface BlockProps {
  title: string
  required?: boolean
  children: ReactNode
}

const Block = ({ title, required, children }: BlockProps) => (
  <View style={styles.block}>
    <Text role="heading" style={styles.title}>
      {title}
      {required ? <Text style={styles.required}> *</Text> : null}
    </Text>
    {children}
  </View>
)

const styles = StyleSheet.create({
  block: { marginTop: 20 },
  title: { marginBottom: 10, fontSize: 15, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  category: { height: 28, marginRight: 16 },
  required: { color: Colors.red },
  box: { borderRadius: Dimension.radiusBase, backgroundColor: Colors.bgLight },
  text: { padding: 12, fontSize: 14, color: Colors.txtDark },
  content: { marginBottom: 0, borderRadius: Dimension.radiusBase },
  contact: { height: 46, paddingVertical: 0 },
  tips: { marginTop: 12, fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
