import type { ComponentProps } from 'react'
import type { StackScreen } from '@/components/StackScreen'
import ActionSheetDemo from '../ActionSheetDemo/ActionSheetDemo'
import CameraDemo from '../CameraDemo/CameraDemo'
import CellDemo from '../CellDemo/CellDemo'
import CropperDemo from '../CropperDemo/CropperDemo'
import DatePickerDemo from '../DatePickerDemo/DatePickerDemo'
import Demo from '../Demo/Demo'
import Detail from '../Detail/Detail'
import EmptyDemo from '../EmptyDemo/EmptyDemo'
import FadeAnimation from '../FadeAnimation/FadeAnimation'
import HomeContainer from '../HomeContainer/HomeContainer'
import ImagePreviewDemo from '../ImagePreviewDemo/ImagePreviewDemo'
import KeyboardDemo from '../KeyboardDemo/KeyboardDemo'
import ListDemo from '../ListDemo/ListDemo'
import ModalDemo from '../ModalDemo/ModalDemo'
import StepsDemo from '../StepsDemo/StepsDemo'
import SvgDemo from '../SvgDemo/SvgDemo'
import TabsDemo from '../TabsDemo/TabsDemo'
import ToastDemo from '../ToastDemo/ToastDemo'
import TransparentHeader from '../TransparentHeader/TransparentHeader'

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
