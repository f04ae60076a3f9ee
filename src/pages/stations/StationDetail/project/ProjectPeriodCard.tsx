import { Fragment } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import loudspeaker from '@/assets/img/project/notice.png'
import { Text } from '@/components/text/Text'
import type { PeriodProgress } from '@/services/endpoints/projects.records'
import { Colors } from '@/theme'
import { getStatus } from './getStatus'

/** How far the construction of a station has come, in four stages, and what is to be said of it. */
export const ProjectPeriodCard = ({ period, notice }: PeriodProgress) => (
  <View style={styles.card}>
    <View style={styles.stages}>
      {getStatus(period).map(({ text, color, source, lineColor }, index) => (
        <Fragment key={text}>
          <View style={styles.stage}>
            <Image source={source} fadeDuration={0} style={styles.picture} />
            <Text style={[styles.label, { color }]}>{text}</Text>
          </View>
          {index < 3 && <View style={[styles.line, { backgroundColor: lineColor }]} />}
        </Fragment>
      ))}
    </View>
    <View style={styles.notice}>
      <Image source={loudspeaker} style={styles.loudspeaker} />
      <Text numberOfLines={1} style={styles.noticeText}>
        {notice}
      </Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  card: { paddingTop: 22, paddingHorizontal: 16, paddingBottom: 22, borderRadius: 12, backgroundColor: Colors.white },
  stages: { flexDirection: 'row', marginHorizontal: 11 },
  stage: { width: 30, height: 58, alignItems: 'center' },
  picture: { width: 30, height: 30 },
  // Wider than its picture, and centred below it.
  label: { width: 70, marginTop: 8, fontSize: 13, lineHeight: 20, textAlign: 'center' },
  line: { flex: 1, height: 1, marginTop: 14.5 },
  notice: {
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginTop: 14,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: Colors.noticeBgc,
  },
  loudspeaker: { width: 12, height: 12 },
  noticeText: { flex: 1, fontSize: 12, color: Colors.primary },
})
