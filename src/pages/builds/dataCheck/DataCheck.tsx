import { Image, StyleSheet, View } from 'react-native'
import finished from '@/assets/img/station-build/finished.png'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { DataCheckStatus } from '../StationBuildCycle/cycle'
import { useBuild } from '../useBuild'
import { DataCheckList } from './DataCheckList'

/** The last step: the platform looks at the data of the new station. */
export function DataCheck() {
  const { content, dataCheckStatus } = useBuild()
  const findings = entriesOf(content?.detailList)
  switch (dataCheckStatus) {
    case DataCheckStatus.NotAsked:
      return <DataCheckPrompt tip="点击数据核查查看该电站的数据准确性，确认无误后点击【完成】" />
    case DataCheckStatus.Checking:
      return <DataCheckPrompt tip="数据核查预计耗时30分钟，请于30分钟后进行查看" />
    case DataCheckStatus.Failed:
      return <DataCheckList findings={findings} tip="注：当前电表存在问题，请调试后重新进行数据核查" />
    case DataCheckStatus.Passed:
      return (
        <DataCheckList
          findings={findings}
          tip="注：点击【完成】代表电站状态由未就绪自动变更为已就绪，业主账号可以查看到该电站数据"
        />
      )
    case DataCheckStatus.BuildFinished:
      return <BuildFinished />
    case DataCheckStatus.Unclear:
      return null
  }
}

const DataCheckPrompt = ({ tip }: { tip: string }) => (
  <View style={styles.prompt}>
    <Text style={styles.title}>请进行数据核查</Text>
    <Text style={styles.tip}>{tip}</Text>
  </View>
)

const BuildFinished = () => (
  <View style={styles.prompt}>
    <Image source={finished} fadeDuration={0} />
    <Text style={styles.title}>快速建站已完成</Text>
  </View>
)

const styles = StyleSheet.create({
  prompt: { alignItems: 'center', paddingTop: 100, paddingHorizontal: 56 },
  title: { marginTop: 16, fontSize: 16, lineHeight: 24, color: Colors.txtDark },
  tip: { marginTop: 8, fontSize: 14, lineHeight: 22, textAlign: 'center', color: Colors.txtDesc },
})
