import { Button } from '@/components/Button'
import { PageContainer } from '@/components/PageContainer'
import { useActionSheet } from '@/components/useActionSheet'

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
