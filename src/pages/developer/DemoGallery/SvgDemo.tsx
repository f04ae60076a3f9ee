import { Dimensions } from 'react-native'
import { EllipseCap } from '@/components/pull-refresh/EllipseCap'

console.log('window', Dimensions.get('window'))

export default function SvgDemo() {
  return <EllipseCap fill="#0ff" />
}
