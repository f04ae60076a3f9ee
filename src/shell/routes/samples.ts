import type { Loader } from '@/components/page/lazyScreen'
import { ENV } from '@/config/environment'
import type { SampleName } from '@/workspace/routes'

const samples: Record<SampleName, Loader> = {
  ListSample: () => import('@/pages/developer/ListSample/ListSample'),
  PickSample: () => import('@/pages/developer/PickSample/PickSample'),
  SearchSample: () => import('@/pages/developer/SearchSample/SearchSample'),
  DemoGallery: () => import('@/pages/developer/DemoGallery/DemoGallery'),
  ComponentStates: () => import('@/pages/developer/ComponentStates/ComponentStates'),
  ChartSample: () => import('@/pages/developer/ChartSample/ChartSample'),
  GraphSample: () => import('@/pages/developer/GraphSample/GraphSample'),
}

/** Small screens for developers, which show a mechanism by itself: `tavio.open('ListSample')` in the console. */
export const developerSamples: Partial<typeof samples> = ENV === 'dev' ? samples : {}
