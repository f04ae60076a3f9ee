import { PageContainer } from '@/components/PageContainer'
import { Text } from '@/components/Text'
import { Colors } from '@/theme'

export const SampleLines = ({ lines }: { lines: string[] }) => (
  <PageContainer headerShown={false}>
    <Text style={{ color: Colors.black }}>{lines.join('\n')}</Text>
  </PageContainer>
)
