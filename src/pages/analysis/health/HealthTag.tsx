import { StatusTag } from '@/components/text/StatusTag'
import { STATION_HEALTHY_STATUS_NAME, type StationHealth } from '@/utils/codes/health'
import { MISSING } from '@/utils/number'

/** The colour of the text and that behind it. */
export type HealthColors = { readonly [Health in StationHealth]?: readonly [color: string, ground: string] }

interface Props {
  health?: StationHealth | null
  /** Those that a list doesn't know it shows as missing. */
  colors: HealthColors
  unknown: readonly [color: string, ground: string]
}

export function HealthTag({ health, colors, unknown }: Props) {
  const known = health ? colors[health] : undefined
  const [color, backgroundColor] = known ?? unknown
  return (
    <StatusTag
      text={health && known ? STATION_HEALTHY_STATUS_NAME[health] : ` ${MISSING} `}
      color={color}
      backgroundColor={backgroundColor}
      borderColor="transparent"
      containStyle={{ paddingVertical: 2 }}
    />
  )
}
