import { tinted } from './kit/glyph'

const scene = (name: string) => tinted(name, { size: 160 })

export default {
  'no-network': scene('wifi-off'),
  failed: scene('cloud-off'),
  'no-result': scene('search-x'),
  'no-permission': scene('shield-lock'),
  'sales-person': scene('user-round-search'),
}
