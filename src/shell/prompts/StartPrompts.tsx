import { UpgradeTipsModal } from '@/components/release/UpgradeTipsModal'
import { ForceUpdateModal } from './ForceUpdateModal'
import { SurveyModal } from './SurveyModal'
import { UpdateContentModal } from './UpdateContentModal'
import type { PromptChain } from './usePromptChain'

export function StartPrompts({ first, upgrade, survey }: PromptChain) {
  return (
    <>
      {first && (
        <>
          <ForceUpdateModal />
          <UpdateContentModal />
          <UpgradeTipsModal type="newver" />
        </>
      )}
      {upgrade && <UpgradeTipsModal type="upgrade" />}
      {survey && <SurveyModal />}
    </>
  )
}
