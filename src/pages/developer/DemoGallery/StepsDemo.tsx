import { ScrollView, StyleSheet, View } from 'react-native'
import { HSteps } from '@/components/basic/HSteps'
import { StepItem } from '@/components/basic/StepItem'
import { VSteps } from '@/components/basic/VSteps'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

const LINE = '#D2E8FF'

export default function StepsDemo() {
  return (
    <PageContainer>
      <ScrollView contentContainerStyle={styles.page}>
        <HSteps current={2} lineWidth={1} itemWidth={60}>
          <StepItem icon={numbered}>
            <Text style={{ color: Colors.blue }}>申报期</Text>
          </StepItem>
          <StepItem icon={numbered}>建设期建设期</StepItem>
          <StepItem icon={numbered}>
            <Text numberOfLines={1}>{'并网期'.repeat(4)}</Text>
          </StepItem>
          <StepItem icon={numbered}>交付</StepItem>
        </HSteps>

        <VSteps current={2} lineWidth={1} lineColor={LINE} stepPosition="middle" isShowLastLine iconContainerWidth={30}>
          <StepItem icon={numbered}>
            <Text style={styles.tall}>123</Text>
          </StepItem>
          <StepItem icon={dot}>
            <Text style={[styles.tall, styles.atRight]}>项目开始</Text>
          </StepItem>
          <StepItem icon={dot}>
            <Text>constructor building</Text>
          </StepItem>
          <StepItem icon={numbered}>
            <Text style={styles.tall}>建设期3</Text>
          </StepItem>
          <StepItem icon={numbered}>
            <Text style={styles.tall}>建设期4</Text>
          </StepItem>
        </VSteps>

        <VSteps
          current={2}
          lineWidth={1}
          lineColor={LINE}
          activeLineColor={Colors.blue}
          stepPosition="left"
          iconContainerWidth={30}
        >
          {[0, 1, 2, 3, 4].map((step) => (
            <StepItem key={step} icon={numbered}>
              <Text style={[styles.large, step === 2 && styles.high]}>123</Text>
            </StepItem>
          ))}
        </VSteps>
      </ScrollView>
    </PageContainer>
  )
}

const numbered = ({ index }: { index: number }) => (
  <View style={styles.number}>
    <Text style={styles.figure}>{index}</Text>
  </View>
)

const dot = () => <View style={styles.dot} />

const styles = StyleSheet.create({
  page: { padding: 16, gap: 32, backgroundColor: Colors.white },
  number: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.blue,
  },
  figure: { color: Colors.white },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: Colors.lightBlue },
  tall: { height: 100 },
  atRight: { textAlign: 'right' },
  large: { fontSize: 24 },
  high: { height: 120 },
})
