import type { ComponentProps } from 'react'
import { SearchInput as KitSearchInput } from '@/components/form/SearchInput'

type KitProps = ComponentProps<typeof KitSearchInput>

const look: KitProps['look'] = { ownPlaceholderColor: false, clearReports: false, textLeft: 3, textSize: 14 }

/** A box to search in. It keeps its text itself. */
export function SearchInput(
  props: Pick<KitProps, 'prefix' | 'placeholder' | 'type' | 'onChangeText' | 'onEndEditing' | 'style'>,
) {
  return <KitSearchInput {...props} look={look} reportsAtMount={false} />
}
