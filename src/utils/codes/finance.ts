/** How far a loan is: up to the quota it waits for the bank. */
export const loanStatus = { toReview: 10, toGrant: 11, granted: 12, finished: 40, rejected: 41 } as const

/** Stages of a financed project; `periodId` counts up to the next one. */
export const financePeriod = { credit: 10, building: 20, grid: 30, end: 40 } as const

/** What a company hands in when it asks for a loan. */
export const BASIC_DOCUMENT_CODES = [
  'businessLicense',
  'basicDepositOpeningPermit',
  'companyArticlesCapitalReport',
  'industryEnvironmentQualificationsLicense',
  'fixedAssetsCertificate',
  'juridicalPersonIdentityCertificate',
] as const

export const FINANCIAL_DOCUMENT_CODES = [
  'annualAuditReport',
  'financialStatements',
  'businessContract',
  'titleCertificate',
  'lastYearRecentAddValueTaxReport',
  'thisYearMajorSettleAccountBankStatement',
  'thisYearElectricityPaymentVoucher',
  'thisYearStaffSalaryDetails',
  'lastAndThisYearTaxGradeAndCertificate',
] as const

export type CreditDocumentCode = (typeof BASIC_DOCUMENT_CODES | typeof FINANCIAL_DOCUMENT_CODES)[number]

export const CREDIT_DOCUMENT_LABELS: Readonly<Record<CreditDocumentCode, string>> = {
  businessLicense: '营业执照',
  basicDepositOpeningPermit: '基本存款账户开户许可证',
  companyArticlesCapitalReport: '公司章程、验资报告',
  industryEnvironmentQualificationsLicense: '行业许可、环境评估、资质等级证书',
  fixedAssetsCertificate: '固定资产证明',
  juridicalPersonIdentityCertificate: '法人代表等身份证明',
  annualAuditReport: '年度审计报告',
  financialStatements: '财务报表',
  businessContract: '业务合同',
  titleCertificate: '产权证',
  lastYearRecentAddValueTaxReport: '去年及近期增值税纳税申报表',
  thisYearMajorSettleAccountBankStatement: '本年1月至今主要结算账户银行流水',
  thisYearElectricityPaymentVoucher: '本年1月至今电费缴纳凭证',
  thisYearStaffSalaryDetails: '本年1月至今员工工资单明细',
  lastAndThisYearTaxGradeAndCertificate: '去年及今年纳税评级及纳税证明',
}
