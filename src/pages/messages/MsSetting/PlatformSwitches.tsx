import { ScrollView, StyleSheet } from 'react-native'
import { useLoadingSign } from '@/components/dialog/useLoadingSign'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { LoadState } from '@/components/page/LoadState'
import { useFlush } from '@/hooks/useFlush'
import { useFollowingState } from '@/hooks/useFollowingState'
import { useLoad } from '@/hooks/useLoad'
import { useSend } from '@/hooks/useSend'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import type { MessageTypeConfig } from '@/services/endpoints/messages.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { PushSection } from './PushSection'

/** A choice for each type of message, kept by the platform. */
export function PlatformSwitches() {
  const { allConfig, updateConfig } = useApi().messageConvert
  const toast = useToast()
  const [{ data: answer, loading }, load] = useLoad(allConfig, {}, (reason) => toast(reason, SHORT))
  const returns = useFlush()
  useUpdateEffect(() => {
    void load()
  }, [returns])
  const [types, setTypes] = useFollowingState(answer?.data?.dataList)

  const sign = useLoadingSign()
  const [, update] = useRequest(updateConfig)
  const [, flip] = useSend(async ({ messageTypeId }: MessageTypeConfig, wanted: boolean) => {
    sign.show()
    try {
      let { data } = await update({ messageTypeId })
      // It was flipped on another phone already.
      if (data?.enableSystemPush === !wanted) data = (await update({ messageTypeId })).data
      const enableSystemPush = data?.enableSystemPush ?? wanted
      setTypes((known) =>
        known?.map((type) => (type.messageTypeId === messageTypeId ? { ...type, enableSystemPush } : type)),
      )
      // A list that is still on its way may be older than this.
      if (loading) void load()
    } catch (error) {
      // The platform flips what it has: after a lost answer nobody knows what that is now.
      void load()
      throw error
    } finally {
      sign.close()
    }
  })

  if (!answer) return <LoadState failed={!loading} onRetry={load} />
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {types?.map((type) => (
        <PushSection
          key={type.messageTypeId}
          title={type.messageName}
          value={type.enableSystemPush}
          onValueChange={(on) => flip(type, on)}
        />
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({ content: { paddingBottom: 24 } })
