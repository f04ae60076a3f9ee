import { Image } from 'react-native'
import checked from '@/assets/img/common/checked.png'
import unchecked from '@/assets/img/common/unchecked.png'

export const Tick = ({ ticked }: { ticked: boolean }) => (
  <Image source={ticked ? checked : unchecked} fadeDuration={0} style={{ width: 16, height: 16 }} />
)
