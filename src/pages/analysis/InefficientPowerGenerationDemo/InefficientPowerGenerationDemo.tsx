import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { PageContainer } from '@/components/page/PageContainer'
import { useNavigate } from '@/hooks/useNavigate'
import { splash } from '@/platform/splash'

/** Opens the health of no site in particular, for developers. */
export default function InefficientPowerGenerationDemo() {
  const navigate = useNavigate()
  useEffect(splash.hide, [])
  return (
    <PageContainer title="InefficientPowerGenerationDemo">
      <View style={styles.place}>
        <Button type="primary" onPress={() => navigate('InefficientPowerGenerationDetail')}>
          详情
        </Button>
      </View>
    </PageContainer>
  )
}

const styles = StyleSheet.create({ place: { marginTop: 200, paddingHorizontal: 16 } })
