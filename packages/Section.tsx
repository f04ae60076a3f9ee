import type { ComponentProps } from 'react'
import { Section as KitSection } from '@/components/basic/Section'
import { Colors } from './constants'

/** A titled block of text; only its title follows the device's dark mode. */
export function Section(props: Omit<ComponentProps<typeof KitSection>, 'textColor'>) {
  return <KitSection {...props} textColor={Colors.black} />
}
