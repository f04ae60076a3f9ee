import { useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { SampleLines } from './SampleLines'

export function ProfitTab() {
  const route = useRoute()
  console.log('route', route)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the parameters is told.
  useEffect(() => console.log('route changed'), [route.params])
  return <SampleLines lines={['Profit', 'Profit', 'Profit', 'Demo', 'Demo']} />
}
