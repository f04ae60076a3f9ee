import type { ComponentProps } from 'react'
import { useDebounce } from '@/hooks/useDebounce'
import { SearchInput } from './SearchInput'

interface Props extends Omit<ComponentProps<typeof SearchInput>, 'onChangeText' | 'onClear'> {
  /** Gets the text once the user has paused. */
  onSearch: (text: string) => void
  /** Milliseconds that a text must rest before it is searched. */
  rest: number
}

/** A box that narrows the list below it. */
export function ListSearchInput({ onSearch, rest, ...box }: Props) {
  const search = useDebounce((text: string) => onSearch(text.trim()), rest)
  return (
    <SearchInput
      clear
      reportsAtMount={false}
      {...box}
      onChangeText={search}
      // Not every workspace's box reports that it was emptied.
      onClear={() => search('')}
    />
  )
}
