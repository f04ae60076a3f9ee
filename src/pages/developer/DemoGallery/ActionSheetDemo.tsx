import { Button } from '@/components/basic/Button'
import { useActionSheet } from '@/components/dialog/useActionSheet'
import { PageContainer } from '@/components/page/PageContainer'

const sheet = { options: ['取消', '从手机相册中选择', '拍摄'], cancelButtonIndex: 0, destructiveButtonIndex: 1 }

export default function ActionSheetDemo() {
  const { showActionSheetWithOptions } = useActionSheet()
  return (
    <PageContainer>
      <Button onPress={() => showActionSheetWithOptions(sheet, (index) => console.log(index))}>
        open action sheet
      </Button>
    </PageContainer>
  )
}
