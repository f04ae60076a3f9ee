import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import co2 from '@/assets/img/home/co2.png'
import coal from '@/assets/img/home/coal.png'
import tree from '@/assets/img/home/tree.png'
import { AdjustText } from '@/components/text/AdjustText'
import { Text } from '@/components/text/Text'
import { useConvert } from '@/hooks/useConvert'
import { Colors, Dimension, FIGURE_FONT } from '@/theme/index'
import type { Figure } from '@/utils/convert'
import { HomeCard } from './HomeCard'

interface Props {
  /** kg */
  standardCoal?: number | null
  /** kg */
  co2EmissionReduction?: number | null
  equivalentPlant?: number | null
  /** Names the middle tile. */
  carbonName?: string
  style?: StyleProp<ViewStyle>
}

/** What stations spare the climate. An absent figure is missing, a null one counts 0. */
export function SocialContribution({
  standardCoal,
  co2EmissionReduction,
  equivalentPlant,
  carbonName = '节省碳排放量',
  style,
}: Props) {
  const { coalSavingConvert, carbonEmissionConvert, equivalentTreePlantingConvert } = useConvert()
  const tonnes = (kilograms?: number | null) => (kilograms === undefined ? undefined : Number(kilograms) / 1000)
  return (
    <HomeCard title="社会贡献" style={style}>
      <View style={styles.tiles}>
        <Tile picture={coal} figure={coalSavingConvert(tonnes(standardCoal))} name="节约标准煤" />
        <Tile picture={co2} figure={carbonEmissionConvert(tonnes(co2EmissionReduction))} name={carbonName} />
        <Tile
          picture={tree}
          figure={equivalentTreePlantingConvert(equivalentPlant === null ? 0 : equivalentPlant)}
          name="等效植树"
        />
      </View>
    </HomeCard>
  )
}

interface TileProps {
  picture: ImageSourcePropType
  figure: Figure
  name: string
}

function Tile({ picture, figure: [value, unit], name }: TileProps) {
  return (
    <View style={styles.tile}>
      <Image source={picture} style={styles.picture} />
      <AdjustText style={styles.value}>{value}</AdjustText>
      <Text style={styles.unit}>{unit}</Text>
      <Text style={styles.name}>{name}</Text>
    </View>
  )
}

const TILE_WIDTH = (Dimension.deviceW - 80) / 3
const TILE_HEIGHT = (TILE_WIDTH * 108) / 98

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 16 },
  tile: { width: TILE_WIDTH, height: TILE_HEIGHT, paddingTop: 12, paddingHorizontal: 10 },
  picture: { position: 'absolute', top: 0, left: 0, width: TILE_WIDTH, height: TILE_HEIGHT },
  value: { fontFamily: FIGURE_FONT, lineHeight: 24, color: Colors.txtDark },
  unit: { fontSize: 10, lineHeight: 14, color: Colors.txtLight },
  name: { marginTop: 4, fontSize: 12, lineHeight: 16, color: Colors.txtLight },
})
