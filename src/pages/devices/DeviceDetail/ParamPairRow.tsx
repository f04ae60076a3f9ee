import { Fragment } from 'react'
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { offlineDataToast } from '@/components/dialog/tooltip/hints'
import { TapToastView } from '@/components/text/TapToastView'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { Colors } from '@/theme/index'

export interface ParamCell {
  /** One, or one for each phase. */
  values: readonly string[]
  unit?: string
  desc: string
  image: ImageSourcePropType
  /** The names of its measuring points. */
  points: readonly string[]
}

interface Props {
  left: ParamCell
  right: ParamCell
  /** The measuring points that do not answer. */
  offlineTagList: readonly string[]
}

export const ParamPairRow = ({ left, right, offlineTagList }: Props) => (
  <View style={styles.row}>
    <Cell {...left} offlineTagList={offlineTagList} />
    <View style={styles.divider} />
    <Cell {...right} offlineTagList={offlineTagList} />
  </View>
)

function Cell({ values, unit, desc, image, points, offlineTagList }: ParamCell & Pick<Props, 'offlineTagList'>) {
  const isOffline = (point = '') => offlineTagList.includes(point)
  const isSingle = values.length === 1
  const fade = points.every(isOffline) && styles.offline
  return (
    <TapToastView showModal={isSingle && points.some(isOffline)} toastInfo={offlineDataToast} style={styles.cell}>
      <View style={styles.values}>
        {values.map((text, index) => (
          <Fragment key={points[index]}>
            {index > 0 && <TextNumber style={[styles.value, styles.phase, fade]}>/</TextNumber>}
            <Value isOffline={isOffline(points[index])} style={!isSingle && styles.phase}>
              {text}
            </Value>
          </Fragment>
        ))}
        {unit && <Text style={[styles.unit, fade]}>{unit}</Text>}
      </View>
      <View style={[styles.label, fade]}>
        <Image source={image} fadeDuration={0} style={styles.icon} />
        <Text numberOfLines={1} style={styles.desc}>
          {desc}
        </Text>
      </View>
    </TapToastView>
  )
}

interface ValueProps {
  isOffline: boolean
  style: StyleProp<TextStyle>
  children: string
}

const Value = ({ isOffline, style, children }: ValueProps) => (
  <TextNumberToast
    openToast={isOffline}
    toastInfo={isOffline ? offlineDataToast : undefined}
    style={[styles.value, style, isOffline && styles.offline]}
  >
    {children}
  </TextNumberToast>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  cell: { flex: 1, paddingLeft: 4, paddingRight: 10 },
  divider: { width: 0.5, height: 25, marginRight: 16, backgroundColor: '#DBDBDB' },
  values: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end' },
  value: { fontSize: 18, lineHeight: 21, fontWeight: 'bold', color: Colors.txtDark },
  // Three stand side by side.
  phase: { fontSize: 13 },
  unit: { marginLeft: 2, marginBottom: 3, fontSize: 10, color: Colors.txtDark },
  offline: { opacity: 0.4 },
  label: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  icon: { width: 16, height: 16, marginRight: 4 },
  desc: { flexShrink: 1, fontSize: 12, color: Colors.txtLight },
})
