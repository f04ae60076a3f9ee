import { EmptyView, type EmptyViewProps } from '@/components/page/empty/EmptyView'
import { useThemeObject } from './theme/ThemeProvider'

/** What stands where there is nothing to show; the owner brings picture and text. */
export function Empty(props: Pick<EmptyViewProps, 'source' | 'desc' | 'style'>) {
  return <EmptyView {...props} textStyle={{ color: useThemeObject().$infoText }} />
}
