import { useFollowingState } from '@/hooks/useFollowingState'

export interface OpenKeysOptions {
  /** At most one panel is open. */
  accordion?: boolean
  /** Replaces the open keys whenever it changes; a press still changes them. */
  activeKey?: readonly string[]
  /** Counts only when `activeKey` is not given at all. */
  defaultActiveKey?: readonly string[]
  onChange?: (keys: string[]) => void
}

export function useOpenKeys(options: OpenKeysOptions) {
  const { accordion, onChange } = options
  const [keys = [], setKeys] = useFollowingState('activeKey' in options ? options.activeKey : options.defaultActiveKey)
  const open = accordion ? keys.slice(0, 1) : keys

  function toggle(key: string) {
    const others = accordion ? [] : open.filter((each) => each !== key)
    const next = open.includes(key) ? others : [...others, key]
    setKeys(next)
    onChange?.(next)
  }
  return [open, toggle] as const
}
