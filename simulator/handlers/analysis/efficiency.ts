import { groups } from '@/services/endpoints/groups'
import { serve } from '../../http/routes'

/** Some stations measure the sun themselves; for the others the platform's weather data stand in. */
serve(groups['3.0'].efficiency.status, ({ station }) => ({ status: station().index % 3 === 1 ? 2 : 1 }))
