import { useEffect } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { Text } from '@/components/text/Text'
import { useGoBack } from '@/hooks/useGoBack'
import { useNavigate } from '@/hooks/useNavigate'
import { useParams } from '@/hooks/useParams'
import { updateStaDetail } from '@/store/actions'
import { Colors, touchRoom } from '@/theme'
import { events } from '@/utils/events'
import { PeriodPages } from '../periods/PeriodPages'
import { PeriodTodos, type PeriodTodosParams } from './PeriodTodos'

const paramsOf = (stationId: string, periodId: number): PeriodTodosParams => ({ stationId, periodId })

/** The documents that a station's construction project still needs, and those that it has. */
export default function ProjectAgent() {
  const { stationId, period } = useParams<'projectAgent'>()
  const navigate = useNavigate()
  const goBack = useGoBack()
  const dispatch = useDispatch()
  useEffect(
    () => () => {
      dispatch(updateStaDetail(true))
    },
    [dispatch],
  )

  const leave = () => {
    events.emit('updateStationDetail')
    goBack()
  }
  return (
    <PeriodPages
      title="项目待办"
      stationId={stationId}
      period={period}
      Page={PeriodTodos}
      paramsOf={paramsOf}
      onBack={leave}
      headerRight={
        <Pressable role="link" style={touchRoom(8)} onPress={() => navigate('ProjectSchedule', { stationId })}>
          <Text style={styles.schedule}>进度</Text>
        </Pressable>
      }
    />
  )
}

const styles = StyleSheet.create({ schedule: { fontSize: 14, color: Colors.white } })
