import type { Station } from './stations'

export interface Company {
  id: string
  name: string
}

const services = [
  '澄阳新能源有限公司',
  '迅安电站运维有限公司',
  '筑光工程有限公司',
  '江南惠农银行',
  '远帆电力设计院',
  '恒信能源工程有限公司',
  '晨光运维服务有限公司',
  '绿桥融资租赁有限公司',
]

export const companiesAround = (stations: readonly Station[]): Company[] => [
  ...services.map((name, index) => ({ id: String(500 + index), name })),
  ...stations.map(({ id, owner }) => ({ id: `6${id}`, name: owner })),
]
