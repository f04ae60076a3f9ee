import { Cell } from '@/components/basic/Cell'
import { PageContainer } from '@/components/page/PageContainer'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import { useSendDataNavBack } from '@/hooks/useSendDataNavBack'
import { ResultCodeState } from '@/utils/constants'

const provinces = ['浙江', '江苏', '广东', '山东']

/** Hands what is tapped to the screen that opened this one. */
export default function PickSample({ route }: { route: { params?: { actionCode?: number } } }) {
  const answer = useSendDataNavBack(route.params?.actionCode)
  return (
    <PageContainer title="选择省份">
      <MyScrollView>
        {provinces.map((province) => (
          <Cell
            key={province}
            title={province}
            isLink
            showHairline
            onPress={() => answer({ resultCode: ResultCodeState.Success, data: province })}
          />
        ))}
      </MyScrollView>
    </PageContainer>
  )
}
