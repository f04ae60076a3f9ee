import { groups } from '@/services/endpoints/groups'
import { ProjectPeriod } from '@/utils/codes/project'
import { codes, failure } from '../../http/answers'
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

serve(processControl.unComplete, (call) => ({
  mainMatterList: call.world.projects
    .mattersOf(call.station('station_id'), call.number('period_id'))
    .map(({ name, subMatters }) => ({
      name,
      subMatterInfoList: subMatters.map((document) => ({ ...document, status: document.fileKeys.length ? 1 : 0 })),
    })),
}))

serve(processControl.subMatterDetails, (call) => ({
  mainMatterInfoList: call.world.projects
    .mattersOf(call.station('station_id'), call.number('period_id'))
    .map(({ name, order, subMatters }) => {
      const open = subMatters.filter(({ fileKeys }) => !fileKeys.length).length
      return {
        name,
        order,
        status: open ? 1 : 2,
        description: open ? `还有${open}项资料待上传` : '',
        subMatterInfoList: subMatters.map((document) => ({
          name: document.name,
          businessDate: document.businessDate,
          conclusion: open ? '审核中' : '审核通过',
          conclusionStatus: !open,
          fileKeyUrlResponseList: document.fileKeys.map(call.file),
        })),
      }
    }),
}))

serve(processControl.fileUrl, (call) => ({ dataList: call.list('codes').map((key) => call.file(String(key))) }))

serve(
  processControl.uploadpic,
  (call) => {
    const { world, account, uploads } = call
    const document = world.projects.publish(call.station('thingId'), call.text('subMatterId'), {
      added: uploads.map((file) => world.uploads.keep(file)),
      removed: call.text('fileKeys').split(','),
      businessDate: call.text('businessDate'),
      userName: account.name,
    })
    if (!document) throw failure(codes.refused, '资料不存在')
    return {
      subMatter: { username: document.userName },
      fileKeyUrlResponseList: document.fileKeys.map(call.file),
    }
  },
  { ignores: ['isFirstTime'] },
)

serve(processControl.periodTime, (call) => ({ dataList: call.world.projects.scheduleOf(call.station('thing_id')) }))

const write = (field: 'expectTime' | 'finishTime') => (call: Call) => {
  const times = call.list('periodTimeList') as { periodId: number; periodDate?: string }[]
  const dates = new Map(times.map(({ periodId, periodDate = '' }) => [Number(periodId), periodDate]))
  call.world.projects.schedule(call.station('thing_id'), field, dates)
}
serve(processControl.expectTime, write('expectTime'))
serve(processControl.finishTime, write('finishTime'))
