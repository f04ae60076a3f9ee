import { type Address, addressOf, isEndpoint } from '@/services/endpoints/address'
import { groups } from '@/services/endpoints/groups'
import type { Endpoint, EndpointGroup } from '@/services/endpoints/types'

interface Entry extends Address {
  /** As screens name it, such as "home.detail". */
  name: string
}

/** Every endpoint of both workspaces; those that they share stand here once. */
export const catalogue = new Map<Endpoint, Entry>()

for (const table of Object.values<Record<string, EndpointGroup>>(groups))
  for (const [groupName, group] of Object.entries(table))
    for (const [name, entry] of Object.entries(group))
      if (isEndpoint(entry) && !catalogue.has(entry))
        catalogue.set(entry, { name: `${groupName}.${name}`, ...addressOf(entry, group) })
