import type { ComponentProps } from 'react'
import type { StackScreen } from '@/components/page/StackScreen'
import CameraDemo from '../CameraDemo/CameraDemo'
import ActionSheetDemo from './ActionSheetDemo'
import CellDemo from './CellDemo'
import CropperDemo from './CropperDemo'
import DatePickerDemo from './DatePickerDemo'
import Demo from './Demo'
import Detail from './Detail'
import EmptyDemo from './EmptyDemo'
import FadeAnimation from './FadeAnimation'
import HomeContainer from './HomeContainer'
import ImagePreviewDemo from './ImagePreviewDemo'
import KeyboardDemo from './KeyboardDemo'
import ListDemo from './ListDemo'
import ModalDemo from './ModalDemo'
import StepsDemo from './StepsDemo'
import SvgDemo from './SvgDemo'
import TabsDemo from './TabsDemo'
import ToastDemo from './ToastDemo'
import TransparentHeader from './TransparentHeader'

/** In the order of the front page's buttons. */
export const routes: ComponentProps<typeof StackScreen>['routes'] = [
  { name: 'ListDemo', component: ListDemo },
  { name: 'TabsDemo', component: TabsDemo },
  { name: 'Detail', component: Detail },
  { name: 'Demo', component: Demo },
  { name: 'ToastDemo', component: ToastDemo },
  { name: 'EmptyDemo', component: EmptyDemo },
  { name: 'ModalDemo', component: ModalDemo },
  { name: 'CellDemo', component: CellDemo },
  { name: 'StepsDemo', component: StepsDemo },
  { name: 'HomeContainer', component: HomeContainer },
  { name: 'ActionSheetDemo', component: ActionSheetDemo },
  { name: 'DatePickerDemo', component: DatePickerDemo },
  { name: 'ImagePreviewDemo', component: ImagePreviewDemo },
  { name: 'FadeAnimation', component: FadeAnimation },
  { name: 'TransparentHeader', component: TransparentHeader, options: { headerTransparent: true, title: 'TT' } },
  { name: 'CameraDemo1', component: CameraDemo },
  { name: 'SvgDemo', component: SvgDemo },
  { name: 'KeyboardDemo', component: KeyboardDemo },
  { name: 'CropperDemo', component: CropperDemo },
]
