import { groups } from '@/services/endpoints/groups'
import { ProjectPeriod } from '@/utils/codes/project'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'

const { processControl, tabHome } = groups['2.0']

/** What has to be done for a station's project, in order, and when each matter was finished. */
function mattersOf({ world, station }: Call) {
  return world.projects.mattersOf(station('thingId')).map((matter) => {
    const isDone = matter.subMatters.every(({ fileKeys }) => fileKeys.length > 0)
    const dates = matter.subMatters.map(({ businessDate = '' }) => businessDate).sort()
    return { ...matter, finished: isDone ? dates.at(-1) : undefined }
  })
}

serve(tabHome.progressDetail, (call) => {
  const { projects } = call.world
  const station = call.station('thingId')
  const matters = mattersOf(call)
  const open = matters.findIndex(({ finished }) => !finished)
  return {
    period: {
      code: projects.periodOf(station).key,
      status: open < 0 ? 2 : 1,
      order: open < 0 ? matters.length : open,
    },
    notice: projects.noticeOf(station),
  }
})

const milestones = ['项目备案', '购售电合同', '成功交付']
const regulated = ['组件安装', '并网调试', '竣工验收']
const pictured = ['组件安装', '屏柜安装']

serve(processControl.milepost, (call) => ({
  dataList: mattersOf(call).map(({ name, periodId, finished, subMatters }) => {
    const [picture] = subMatters.at(-1)?.fileKeys ?? []
    return {
      name,
      subMatterTime: finished,
      isMilepost: milestones.includes(name),
      isRegulated: regulated.includes(name),
      subMatterPictureUrl: picture && pictured.includes(name) ? call.file(picture).url : undefined,
      periodCode: ProjectPeriod.find(({ id }) => id === periodId)?.key,
    }
  }),
}))
