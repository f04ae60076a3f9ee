import { View, type ViewProps } from 'react-native'

interface Props extends ViewProps {
  direction?: 'row' | 'column'
  /** Short for the direction "row". */
  row?: boolean
}

/** Lays its children out in a column or a row. */
export function Stack({ direction = 'column', row, style, ...view }: Props) {
  return <View {...view} style={[{ flexDirection: row ? 'row' : direction }, style]} />
}
