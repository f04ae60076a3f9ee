import type { ReactNode } from 'react'
import { Boundary } from '@/components/page/Boundary'
import { UpgradeTipsModal } from '@/components/release/UpgradeTipsModal'
import { ForceUpdateModal } from './ForceUpdateModal'
import { NotificationPrompt } from './NotificationPrompt'
import { SurveyModal } from './SurveyModal'
import { UpdateContentModal } from './UpdateContentModal'
import type { PromptChain } from './usePromptChain'

export function StartPrompts({ first, upgrade, survey }: PromptChain) {
  return (
    <>
      {first && (
        <>
          <StartWindow>
            <ForceUpdateModal />
          </StartWindow>
          <StartWindow>
            <UpdateContentModal />
          </StartWindow>
          <StartWindow>
            <UpgradeTipsModal type="newver" />
          </StartWindow>
        </>
      )}
      {upgrade && (
        <>
          <StartWindow>
            <UpgradeTipsModal type="upgrade" />
          </StartWindow>
          <StartWindow>
            <NotificationPrompt />
          </StartWindow>
        </>
      )}
      {survey && (
        <StartWindow>
          <SurveyModal />
        </StartWindow>
      )}
    </>
  )
}

/** A window that cannot be drawn is left out; the next start tries it again. */
const StartWindow = ({ children }: { children: ReactNode }) => (
  <Boundary renderFailure={() => null}>{children}</Boundary>
)
