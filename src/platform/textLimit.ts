import type { TextInputProps } from 'react-native'

/** The system itself keeps a text to its `maxLength`. */
export const useTextLimit = (props: TextInputProps) => props
