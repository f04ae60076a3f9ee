import { StyleSheet } from 'react-native'
import { Colors, Dimension } from '@/theme'

/** Camera, photo and album share one frame, so that nothing jumps between them. */
export const frame = StyleSheet.create({
  topBar: {
    height: Dimension.statusBarHeight + 56,
    paddingTop: Dimension.statusBarHeight,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
  },
  content: { flex: 1 },
  bottomBar: {
    height: 132,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  button: { minWidth: 48, height: 48, paddingHorizontal: 12, justifyContent: 'center', alignItems: 'center' },
  buttonText: { fontSize: 16, color: Colors.txtWhite },
  icon: { width: 24, height: 24 },
})
