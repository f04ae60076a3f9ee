import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import type { TenantIdentity } from '@/services/endpoints/account.records'
import { appStorage } from '@/store/appStorage'
import { TENANTIDENTITY_LIST } from '@/utils/constants'
import { events } from '@/utils/events'
import { useWorkspace } from '@/workspace/useWorkspace'
import { getIfIntroducedFn, setIfIntroducedFn } from './introduced'

/** How far the prompts at the start have come. What has had its turn stays true: each window hides itself. */
export interface PromptChain {
  /** Updates, release pictures and notes on new features. */
  first: boolean
  /** The notice of a newer version, and the offer of notifications. */
  upgrade: boolean
  survey: boolean
}

/**
 * introduction (once, "2.0") → first windows → "onShowUpgradeModal" → upgrade notice → "onShowSurveyModal" → survey.
 * Bank users get none of it, unless another screen calls for the survey.
 */
export function usePromptChain(): PromptChain {
  const { introducesFirst } = useWorkspace().tabs
  const navigation = useNavigation()
  const [chain, setChain] = useState<PromptChain>({ first: false, upgrade: false, survey: false })

  useEffect(() => {
    const reach = (step: keyof PromptChain) => () => setChain((before) => ({ ...before, [step]: true }))
    const subscriptions = [
      events.on('onShowUpgradeModal', reach('upgrade')),
      events.on('onShowSurveyModal', reach('survey')),
    ]

    let left = false

    const introduce = () => {
      navigation.navigate('IntroducePage')
      void setIfIntroducedFn('true')
    }
    const start = async () => {
      const identities = await appStorage.load<TenantIdentity[]>({ key: TENANTIDENTITY_LIST })
      if (left || identities.some(({ code }) => code === 'bank')) return
      if (introducesFirst) subscriptions.push(events.on('onCloseIntroducePage', reach('first')))
      if (!introducesFirst || (await getIfIntroducedFn(introduce))) reach('first')()
    }
    start().catch((error) => console.log('No prompts at this start:', error))

    return () => {
      left = true
      for (const unsubscribe of subscriptions) unsubscribe()
    }
  }, [introducesFirst, navigation])

  return chain
}
