import type { SetStateAction } from 'react'
import type { HeldFile } from '@/services/uploadFiles'

/** What a change makes of a list of pictures that a record has only once there is one. */
export const changedFiles =
  (change: SetStateAction<readonly HeldFile[]>) =>
  (files: readonly HeldFile[] = []) =>
    typeof change === 'function' ? change(files) : change
