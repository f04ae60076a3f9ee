import { useWindowDimensions } from 'react-native'

export function useDirection(): 'horizontal' | 'vertical' {
  const { width, height } = useWindowDimensions()
  return width > height ? 'horizontal' : 'vertical'
}
