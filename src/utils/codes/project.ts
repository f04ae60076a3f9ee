/** The periods of a construction project, in their order. */
export const ProjectPeriod = [
  { key: 'declaring', id: 1, label: '申报期' },
  { key: 'building', id: 2, label: '建设期' },
  { key: 'netting', id: 3, label: '并网期' },
  { key: 'delivering', id: 4, label: '交付期' },
] as const

interface DocumentKind {
  id: number
  code: string
  name: string
  /** What the dates of its documents are called; the first is asked for. */
  timeName: readonly [string, ...string[]]
}

const kind = (
  id: number,
  code: string,
  name: string,
  ...timeName: DocumentKind['timeName']
): [string, DocumentKind] => [code, { id, code, name, timeName }]

/** The documents that a project needs, by their codes. */
export const PROJECT_DOCUMENT_KINDS: Readonly<Record<string, DocumentKind>> = Object.fromEntries([
  kind(16, 'projectFilingTable', '《项目备案表》', '备案批复时间'),
  kind(17, 'buildBlueprintSub', '施工蓝图', '图纸完成时间'),
  kind(18, 'accessSystemPlan', '《接入系统方案》', '方案提交时间'),
  kind(19, 'projectScheduleTable', '《项目进度计划表》', '计划制定时间', '组件安装完成日期', '屏柜安装完成日期'),
  kind(20, 'componentInstallTechnicalDisclosure', '组件安装技术交底', '交底时间'),
  kind(21, 'hardwareInspect', '硬件验收《收货单》《开箱验收单》', '验收时间'),
  kind(22, 'componentInstallInspect', '组件安装验收', '验收时间'),
  kind(23, 'cabinetInstallTechnicalDisclosure', '屏柜安装技术交底', '交底时间'),
  kind(24, 'materialInspectSheet', '材料验收《收货单》《开箱验收单》', '验收时间'),
  kind(25, 'cabinetInstallInspect', '屏柜安装验收', '验收时间'),
  kind(26, 'powerTransactionContract', '《购售电合同》', '合同批复时间'),
  kind(27, 'unitTestReportDetail', '《逆变器现场检查测试表》《组串极性及开路电压测试记录表》', '测试完成时间'),
  kind(28, 'gridSystemAccess', '并网系统接入', '并网时间'),
  kind(29, 'completionDrawing', '竣工图纸', '图纸完成时间'),
  kind(30, 'completionInspectCertificate', '《工程竣工验收鉴定书》', '鉴定书出具时间'),
  kind(31, 'dataDebugging', '发电收益、电站运行平台数据调试', '平台就绪时间'),
])
