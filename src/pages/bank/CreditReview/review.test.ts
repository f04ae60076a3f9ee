import { documentGroups, intentionReport } from './review'

test('documents stand in the order of their kinds, each by its first entry with files', () => {
  const groups = documentGroups([
    { paramCode: 'titleCertificate', fileUrlList: ['title.png'] },
    { paramCode: 'fixedAssetsCertificate', fileUrlList: ['assets.png'] },
    { paramCode: 'businessLicense', fileUrlList: [] },
    { paramCode: 'businessLicense', fileUrlList: ['license.pdf', 'stamp.png'] },
    { paramCode: 'businessLicense', fileUrlList: ['later.png'] },
    { paramCode: 'businessContract' },
  ])
  expect(groups).toEqual([
    {
      title: '基础资料',
      documents: [
        { code: 'businessLicense', files: ['license.pdf', 'stamp.png'] },
        { code: 'fixedAssetsCertificate', files: ['assets.png'] },
      ],
    },
    { title: '财务资料', documents: [{ code: 'titleCertificate', files: ['title.png'] }] },
  ])
})

test('a report tells what was handed in, and nothing else', () => {
  const empty = { creator: '', cost: 0, payback: 0, usePictures: [], attachments: [], creditLimit: '' }
  expect(intentionReport([])).toMatchObject(empty)
  expect(
    intentionReport([
      { paramCode: 'predictProjectCost', paramValue: '12000000' },
      { paramCode: 'predictFinanceCreditLimit', paramValue: 0 },
      { paramCode: 'intentionAgreementReport', fileUrlList: ['contract.pdf', 'older.pdf'] },
    ]),
  ).toMatchObject({
    ...empty,
    cost: '12000000',
    attachments: [{ name: 'EPC意向合同', address: 'contract.pdf' }],
  })
})
