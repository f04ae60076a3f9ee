import { type ReactElement, useEffect } from 'react'
import { holdForm } from '@/services/openForms'

/** The frame of a form, which keeps what it began with. */
export const heldForm = ({ children }: { children: ReactElement }) => <HeldForm>{children}</HeldForm>

function HeldForm({ children }: { children: ReactElement }) {
  useEffect(holdForm, [])
  return children
}
