import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import building from '@/assets/img/station-run/building.png'
import debugging from '@/assets/img/station-run/debugging.png'
import finance from '@/assets/img/station-run/finance.png'
import quality from '@/assets/img/station-run/quality.png'
import { type StationFigure, StationRow } from '@/components/station/StationRow'
import type { StationTag } from '@/components/station/StationTags'
import { WeatherIcon } from '@/components/station/WeatherIcon'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import type { FoundAsset, RunningAsset } from '@/services/endpoints/assets.records'
import type { BuildingProject } from '@/services/endpoints/projects.records'
import { convertPower, generateConvert } from '@/utils/convert'
import { withDecimals } from '@/utils/number'
import { ProjectRow } from '../ProjectRow'
import { stateColors } from './arcs'

interface Row<Item> {
  item: Item
  index: number
}

export const renderRunning = (row: Row<RunningAsset>) => <RunningAssetRow {...row} />
export const renderDebugging = (row: Row<RunningAsset>) => <DebuggingAssetRow {...row} />
export const renderBuilding = (row: Row<BuildingProject>) => <BuildingAssetRow {...row} />
export const renderFound = (row: Row<FoundAsset>) => <FoundAssetRow {...row} />

function RunningAssetRow({ item, index }: Row<RunningAsset>) {
  const { alias, status, weatherIcon, provinceName, cityName } = item
  return (
    <StationRow
      {...useStationLink(item, index)}
      {...runningFacts(item, status)}
      title={alias ?? ''}
      right={<WeatherIcon type={weatherIcon} />}
      tags={[...siteTags(item, [provinceName, cityName], '·'), ...serviceTags(item)]}
    />
  )
}

/** Of a station that is being tried out, no figure counts yet. */
function DebuggingAssetRow({ item, index }: Row<RunningAsset>) {
  const { alias, provinceName, cityName } = item
  return (
    <StationRow
      {...useStationLink(item, index)}
      title={alias ?? ''}
      tags={siteTags(item, [provinceName, cityName], '·')}
    />
  )
}

function BuildingAssetRow({ item, index }: Row<BuildingProject>) {
  return <ProjectRow {...useStationLink(item, index)} project={item} />
}

/** A station that was searched for among those of all states. */
function FoundAssetRow({ item, index }: Row<FoundAsset>) {
  const { stationAliasName, businessStatus, province, city } = item
  return (
    <StationRow
      {...useStationLink(item, index)}
      {...runningFacts(item, businessStatus)}
      explainsFigures={false}
      title={stationAliasName ?? ''}
      right={<ConstructionState {...item} />}
      tags={[...siteTags(item, [province, city], '.'), ...serviceTags(item)]}
    />
  )
}

/** What every row has: a name that tests find, and the way to the station. */
function useStationLink({ stationId }: Pick<RunningAsset, 'stationId'>, index: number) {
  const navigate = useNavigate()
  return {
    titleID: `com.lumora.tavioapp:id/alias_of_the_running_plant_${index}`,
    onPress: stationId ? () => navigate('StationDetail', { stationId }, { merge: false }) : undefined,
    style: styles.row,
  }
}

type Facts = Omit<RunningAsset, 'stationId'>

function runningFacts({ todayElectricity, equivalentElectricity }: Facts, status: RunningAsset['status']) {
  const [electricity, unit] = generateConvert(todayElectricity)
  const figures: StationFigure[] = [
    { label: '今日发电：', value: electricity, unit },
    { label: '等效发电：', value: withDecimals(equivalentElectricity), unit: 'h' },
  ]
  return { status, figures, warning: status === 'abnormal' ? '设备异常，请关注并联系运维商' : undefined }
}

function siteTags({ powerCapacity }: Facts, place: (string | undefined)[], joint: string) {
  const known = place.filter(Boolean)
  return [...(known.length > 0 ? [known.join(joint)] : []), `装机容量${convertPower(powerCapacity).join('')}`]
}

const supervised = {
  text: '质量监管',
  icon: quality,
  color: stateColors.constructing,
  backgroundColor: 'rgba(77, 119, 226, 0.15)',
}
const financed = {
  text: '智慧金融',
  icon: finance,
  color: stateColors.debugging,
  backgroundColor: 'rgba(228, 102, 74, 0.15)',
}

const serviceTags = ({ isQuality, isFinance }: Facts): StationTag[] => [
  ...(isQuality ? [supervised] : []),
  ...(isFinance ? [financed] : []),
]

function ConstructionState({ statusOfConstruction, weatherIcon }: FoundAsset) {
  switch (statusOfConstruction) {
    case 'InService':
      return <WeatherIcon type={weatherIcon} />
    case 'Adjusting':
      return <State picture={debugging} word="调试中" color={stateColors.debugging} />
    case 'InConstruction':
      return <State picture={building} word="建设中" color={stateColors.constructing} />
    default:
      return null
  }
}

const State = ({ picture, word, color }: { picture: ImageSourcePropType; word: string; color: string }) => (
  <View style={styles.state}>
    <Image source={picture} fadeDuration={0} style={styles.picture} />
    <Text style={[styles.word, { color }]}>{word}</Text>
  </View>
)

const styles = StyleSheet.create({
  row: { marginTop: 12, marginHorizontal: 16 },
  state: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  picture: { width: 14, height: 14 },
  word: { fontSize: 12, lineHeight: 18 },
})
