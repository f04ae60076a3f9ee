import { Image, StyleSheet } from 'react-native'
import adjusting from '@/assets/img/station-run/adjusting.png'
import construction from '@/assets/img/station-run/construction.png'
import type { SystemListEntry } from '@/services/endpoints/stations.records'
import { STATION_STATISTIC_STATUS_MAP, SYSTEM_CONSTRUCTION_CODE_ENUM } from '@/utils/codes/status'
import { entriesOf } from '@/utils/entriesOf'

const { InConstruction, Adjusting } = SYSTEM_CONSTRUCTION_CODE_ENUM

const stages: Readonly<Record<string, { label: string; icon: number }>> = {
  [InConstruction]: { label: '建设中', icon: construction },
  [Adjusting]: { label: '调试中', icon: adjusting },
}

/** What is to be known of a system: that it is not in service yet, otherwise all that it suffers from. */
export function SystemStatusIcons({ system: { sysRunningStatus, sysStatusList } }: { system: SystemListEntry }) {
  const stage = stages[sysRunningStatus ?? '']
  const signs = stage ? [stage] : entriesOf(sysStatusList).map((code) => STATION_STATISTIC_STATUS_MAP[code])
  return signs.map(
    (sign) =>
      sign && (
        <Image key={sign.label} source={sign.icon} aria-label={sign.label} fadeDuration={0} style={styles.sign} />
      ),
  )
}

const styles = StyleSheet.create({ sign: { width: 14, height: 14, marginLeft: 8 } })
