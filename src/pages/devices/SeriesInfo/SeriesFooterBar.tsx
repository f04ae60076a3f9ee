import { FootBar, FootButton } from '@/components/page/FootBar'

interface Props {
  isEdit: boolean
  onPressEdit: () => void
  onPressCancel: () => void
  onPressSave: () => void
}

export const SeriesFooterBar = ({ isEdit, onPressEdit, onPressCancel, onPressSave }: Props) => (
  <FootBar>
    {isEdit ? (
      <>
        <FootButton onPress={onPressCancel}>取消</FootButton>
        <FootButton type="primary" onPress={onPressSave}>
          保存
        </FootButton>
      </>
    ) : (
      <FootButton type="primary" onPress={onPressEdit}>
        配置
      </FootButton>
    )}
  </FootBar>
)
