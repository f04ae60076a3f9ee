import { type ComponentType, useEffect } from 'react'
import { PageContainer } from '@/components/page/PageContainer'
import { splash } from '@/platform/splash'
import { TavioKestleVersion } from '@/store/productApps'
import { useProductApp } from '@/store/useProductApp'
import { AssetsManageHome } from '../AssetsManageHome/AssetsManageHome'
import { CareHome } from '../CareHome/CareHome'
import { PowerMonitorHome } from '../PowerMonitorHome/PowerMonitorHome'

const homes: Record<TavioKestleVersion, ComponentType> = {
  [TavioKestleVersion.assetsmanage]: AssetsManageHome,
  [TavioKestleVersion.care]: CareHome,
  [TavioKestleVersion.powermonitor]: PowerMonitorHome,
}

/** The home of the product app in which the user works. */
export default function TabHome() {
  const productApp = useProductApp()
  useEffect(() => splash.hide(), [])
  const Home = (productApp && homes[productApp]) ?? AssetsManageHome
  return (
    <PageContainer headerShown={false}>
      <Home />
    </PageContainer>
  )
}
