import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { StationRow } from '@/components/station/StationRow'
import { Text } from '@/components/text/Text'
import type { BuildingProject } from '@/services/endpoints/projects.records'
import { Colors } from '@/theme'

interface Props extends Pick<ComponentProps<typeof StationRow>, 'titleID' | 'right' | 'onPress'> {
  project: BuildingProject
}

/** A station that is being built, with what its project waits for. */
export const ProjectRow = ({ project: { stationName, currentNotice }, ...row }: Props) => (
  <StationRow {...row} title={stationName ?? ''} style={styles.row}>
    <Text numberOfLines={1} style={styles.notice}>
      {currentNotice}
    </Text>
  </StationRow>
)

const styles = StyleSheet.create({
  row: { marginTop: 12, marginHorizontal: 16 },
  // Under the name.
  notice: { marginLeft: 24, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
})
