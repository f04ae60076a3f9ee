import { useWorkspace } from '@/workspace/useWorkspace'
import { TipCard, type TipCardProps } from './modal/TipCard'

/** Explains one term. */
export function TipModal(props: TipCardProps) {
  const { titleSize, keepsEmptyTitle } = useWorkspace().look.tipModal
  return <TipCard {...props} width={311} titleSize={titleSize} keepsEmptyTitle={keepsEmptyTitle} />
}
