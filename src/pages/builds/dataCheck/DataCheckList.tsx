import { FlatList, Image, StyleSheet, View } from 'react-native'
import abnormal from '@/assets/img/station-build/finding-abnormal.png'
import error from '@/assets/img/station-build/finding-error.png'
import normal from '@/assets/img/station-build/finding-normal.png'
import { Text } from '@/components/text/Text'
import type { Finding } from '@/services/endpoints/builds.records'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'

interface Props {
  findings: Finding[]
  /** What the user can do now. */
  tip: string
}

/** What the platform has found, device by device. */
export const DataCheckList = ({ findings, tip }: Props) => (
  <View style={styles.page}>
    <FlatList data={findings} contentContainerStyle={styles.list} renderItem={({ item }) => <FindingRow {...item} />} />
    <Text style={styles.tip}>{tip}</Text>
  </View>
)

const marks = { normal, abnormal, error }

const FindingRow = ({ sn, desc, level }: Finding) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text style={styles.desc}>{desc || MISSING}</Text>
      <Text style={styles.sn}>{`(SN:${sn || MISSING})`}</Text>
    </View>
    {level && marks[level] ? <Image source={marks[level]} fadeDuration={0} /> : null}
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingHorizontal: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 76,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.borderLight,
  },
  texts: { flex: 1, marginRight: 12 },
  desc: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  sn: { marginTop: 4, fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  tip: { paddingVertical: 12, paddingHorizontal: 16, fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
