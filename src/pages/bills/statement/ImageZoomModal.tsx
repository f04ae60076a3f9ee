import whiteArrow from '@/assets/img/components/icon-white-back.png'
import { PictureViewer } from '@/components/media/preview/PictureViewer'
import { Colors } from '@/theme'
import { InvoiceWindow, useShownLink } from './InvoiceWindow'

interface Props {
  imguri: string
  /** The name under which it is saved. */
  imgName: string
  showImgVis: boolean
  onCancel: () => void
}

export const ImageZoomModal = ({ imguri, imgName, showImgVis, onCancel }: Props) => (
  <InvoiceWindow
    visible={showImgVis}
    file={{ uri: imguri, name: imgName }}
    backImg={whiteArrow}
    backgroundColor={Colors.black}
    onCancel={onCancel}
  >
    <PictureViewer pictures={[{ uri: useShownLink(imguri, showImgVis) }]} first={0} />
  </InvoiceWindow>
)
