import { RefreshControl, type RefreshControlProps } from 'react-native'
import { Colors } from './constants'

export type { RefreshControlProps }

/** The system's own sign of a pull, in the package's colours. */
export function Refresh(props: RefreshControlProps) {
  return <RefreshControl colors={[Colors.blue]} tintColor="#fff" {...props} />
}
