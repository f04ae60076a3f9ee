import { StyleSheet } from 'react-native'
import { useParams } from '@/hooks/useParams'
import { StationProjectTab } from '@/pages/stations/StationDetail/project/StationProjectTab'
import { StationOrFirst } from '@/pages/stations/StationDetail/StationOrFirst'
import { StationPage } from '@/pages/stations/StationDetail/StationPage'
import type { StationTab } from '@/pages/stations/StationDetail/tabs'
import { Colors } from '@/theme'
import { StationProfitTab } from '../profit/StationProfitTab'
import { StationRunTab } from '../run/StationRunTab'
import { SwitchStation } from './SwitchStation'
import { useBasicStation } from './useBasicStation'

const tabs: readonly StationTab[] = [
  { key: 'profit', label: '收益', Content: StationProfitTab },
  { key: 'run', label: '运行', Content: StationRunTab },
  { key: 'project', label: '项目', Content: StationProjectTab },
]

/** One station of "2.0". It is also the home of users without an identity, who switch stations here. */
export default function StationDetail() {
  return <StationOrFirst Page={Station} />
}

function Station({ stationId }: { stationId: string }) {
  const isHome = !useParams<'StationDetail'>().stationId
  return (
    <StationPage
      stationId={stationId}
      {...useBasicStation(stationId)}
      tabs={tabs}
      headerRight={isHome ? undefined : headerRight}
      overPicture={isHome ? <SwitchStation color={Colors.white} style={styles.switch} /> : undefined}
    />
  )
}

const headerRight = {
  onPicture: <SwitchStation color={Colors.white} />,
  onWhite: <SwitchStation color={Colors.txtDark} />,
}

const styles = StyleSheet.create({ switch: { position: 'absolute', top: 70, right: 16, zIndex: 1 } })
