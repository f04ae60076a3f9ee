import { useState } from 'react'
import { PageContainer } from '@/components/page/PageContainer'
import { WebContent } from '@/components/page/WebContent'
import { environments } from '@/config/environment'
import { useWorkspace } from '@/workspace/useWorkspace'

/** The satisfaction survey, a page of an outside service. */
export default function Questionnaire() {
  const { questionnaireUrl } = environments[useWorkspace().id]
  // Its own at each opening, so that nobody sees an answered one from the cache.
  const [uri] = useState(() => `${questionnaireUrl}?time=${Date.now()}`)
  return (
    <PageContainer title="问卷调查" safeAreaShown>
      <WebContent source={{ uri }} startInLoadingState showsVerticalScrollIndicator={false} />
    </PageContainer>
  )
}
