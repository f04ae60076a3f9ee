import type { ReactNode } from 'react'
import { Image, Pressable, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native'
import manager from '@/assets/img/bank/manager.png'
import pdf from '@/assets/img/media/file-pdf.png'
import { Pages } from '@/components/basic/Pages'
import { useFileViewer } from '@/components/media/useFileViewer'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { useConvert } from '@/hooks/useConvert'
import { useNavigate } from '@/hooks/useNavigate'
import type { FinanceParam } from '@/services/endpoints/finance.records'
import { Colors, Dimension } from '@/theme'
import type { Figure } from '@/utils/convert'
import { MISSING } from '@/utils/number'
import { ReviewCardTitle } from '../ReviewCardTitle'
import { intentionReport } from './review'

interface Props {
  params: readonly FinanceParam[]
}

/** What the platform's manager reports about the project. */
export function IntentionReport({ params }: Props) {
  const { cnyConvert, powerConvert, currencyConvertKV } = useConvert()
  const [viewer, show] = useFileViewer()
  const report = intentionReport(params)
  const { creditLimit, buildingTime } = report
  const limit = currencyConvertKV(creditLimit)
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={[styles.card, styles.submitter]}>
        <Image source={manager} fadeDuration={0} />
        <View style={styles.facts}>
          <Text style={styles.fact}>{`提交人：Lumora高级商务经理 ${report.creator}`}</Text>
          <Text style={styles.fact}>{`提交时间：${report.createTime}`}</Text>
          <Text style={styles.fact}>{`联系方式：${report.phone}`}</Text>
        </View>
      </View>

      <ReviewCard title="项目估算">
        <View style={styles.estimates}>
          <Estimate figure={cnyConvert(report.cost)} caption="预估项目造价" />
          <View style={styles.divider} />
          <Estimate figure={powerConvert(report.capacity)} caption="预估装机容量" />
          <View style={styles.divider} />
          <Estimate figure={[String(report.payback), '年']} caption="预估成本回收周期" />
        </View>
      </ReviewCard>

      {report.usePictures.length > 0 && (
        <ReviewCard title="往年用电分布">
          <UsePictures pictures={report.usePictures} />
        </ReviewCard>
      )}

      {report.attachments.length > 0 && (
        <ReviewCard title="附件">
          {report.attachments.map((attachment) => (
            <View key={attachment.name} style={styles.attachment}>
              <Image source={pdf} fadeDuration={0} style={styles.file} />
              <Text style={styles.fileName}>{attachment.name}</Text>
              <TouchableOpacity
                role="button"
                aria-label={`预览${attachment.name}`}
                hitSlop={8}
                onPress={() => show([attachment.address])}
              >
                <Text style={styles.link}>预览</Text>
              </TouchableOpacity>
            </View>
          ))}
        </ReviewCard>
      )}

      {creditLimit || buildingTime ? (
        <ReviewCard title="额度周期估算">
          <Text style={styles.fact}>{`预估金融授信额度：${limit.value}${creditLimit ? limit.unit : ''}`}</Text>
          <Text style={styles.fact}>{`预估项目建设周期：${buildingTime || MISSING}`}</Text>
        </ReviewCard>
      ) : null}
      {viewer}
    </ScrollView>
  )
}

const ReviewCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <ReviewCardTitle title={title} />
    {children}
  </View>
)

const Estimate = ({ figure: [value, unit], caption }: { figure: Figure; caption: string }) => (
  <View style={styles.estimate}>
    <View style={styles.figure}>
      <TextNumber style={styles.value}>{value}</TextNumber>
      <Text style={styles.unit}>{unit}</Text>
    </View>
    <Text style={styles.caption}>{caption}</Text>
  </View>
)

/** Inside the card. */
const PICTURE_WIDTH = Dimension.deviceW - 64

/** One a page. */
function UsePictures({ pictures }: { pictures: readonly string[] }) {
  const navigate = useNavigate()
  return (
    <View style={styles.pages}>
      <Pages width={PICTURE_WIDTH}>
        {pictures.map((uri, current) => (
          <Pressable
            key={uri}
            role="button"
            aria-label={`查看图片${current + 1}`}
            onPress={() =>
              navigate('ImagePreviewPage', { current, images: pictures, deletable: false, selectable: false })
            }
          >
            <Image source={{ uri }} resizeMode="contain" style={styles.picture} />
          </Pressable>
        ))}
      </Pages>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { gap: 12, paddingBottom: 24, paddingHorizontal: 16 },
  card: { gap: 12, padding: 16, borderRadius: Dimension.radiusBase, backgroundColor: Colors.white },
  submitter: { flexDirection: 'row', alignItems: 'center' },
  facts: { flex: 1, gap: 4 },
  fact: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  estimates: { flexDirection: 'row', alignItems: 'center' },
  estimate: { flexGrow: 1, alignItems: 'center', gap: 4 },
  divider: { width: StyleSheet.hairlineWidth, height: 28, backgroundColor: Colors.borderDark },
  figure: { flexDirection: 'row', alignItems: 'baseline' },
  value: { fontSize: 18, lineHeight: 24, color: Colors.txtDark },
  unit: { marginLeft: 2, fontSize: 11, lineHeight: 16, color: Colors.txtDark },
  caption: { fontSize: 12, lineHeight: 17, color: Colors.txtDesc },
  // The marks have room of their own.
  pages: { marginBottom: -10 },
  picture: { width: PICTURE_WIDTH, height: 150, borderRadius: 4, backgroundColor: Colors.bgLight },
  attachment: { flexDirection: 'row', alignItems: 'center' },
  file: { width: 24, height: 24, marginRight: 8 },
  fileName: { flex: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  link: { fontSize: 14, lineHeight: 20, color: Colors.blue },
})
