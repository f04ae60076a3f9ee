import { groups } from '@/services/endpoints/groups'
import { codes, failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { answerTo } from '../../http/paging'
import { serve } from '../../http/routes'
import { businessPrice, type Calculation, type CalculationForm, resultOf, yearOpCost } from '../../world/calculations'
import { places } from '../../world/places'

const { pvCalculation } = groups['3.0']

/** The user's calculation that a call names, by its id or by its project. */
function calculationIn({ world, account, text }: Call, key: 'id' | 'projectName'): Calculation {
  const calculation = world.calculations.of(account.id).find((one) => one[key] === text(key))
  if (!calculation) throw failure('A0404', '测算项目不存在')
  return calculation
}

const provinceOf = (adcode: number | string) => `${String(adcode).slice(0, 2)}0000`

serve(pvCalculation.provinceCity, () => {
  const provinces = new Map(places.map(({ code, province }) => [provinceOf(code), province]))
  return {
    dataList: [...provinces].map(([adcode, name]) => ({
      adcode,
      name,
      children: places
        .filter(({ code }) => provinceOf(code) === adcode)
        .map(({ code, city }) => ({ adcode: String(code), name: city })),
    })),
  }
})

serve(pvCalculation.businessPrice, ({ text }) => {
  const price = businessPrice(text('adcode'))
  if (price === undefined) throw failure(codes.refused, '该地区暂无电价')
  return price
})

serve(pvCalculation.yearOpCost, ({ number }) => yearOpCost(number('roofArea'), number('roofType')))

serve(pvCalculation.commit, ({ world, account, params, text }) => {
  const { projectName, roofArea, roofType, pricePerWatt, loanRatio, adcode, yearUseE, priceMode } = params
  const { sellingPrice, priceDiscount, fixedPrice, subsidy, yearOpCost, yearRoofRent, otherCost } = params
  const asked = { projectName, roofArea, roofType, pricePerWatt, loanRatio, adcode, yearUseE, priceMode }
  if (Object.values(asked).some((value) => !value && value !== 0)) throw failure(codes.refused, '测算参数不完整')
  const costs = { sellingPrice, priceDiscount, fixedPrice, subsidy, yearOpCost, yearRoofRent, otherCost }
  const form = { ...asked, ...costs } as CalculationForm
  const named = world.calculations.of(account.id).find((one) => one.projectName === projectName)
  // Projects are found by their names.
  if (named && named.id !== text('id')) throw failure(codes.refused, '项目名称已存在')
  return world.calculations.save(account.id, form, text('id') || undefined).id
})

serve(pvCalculation.projectInfo, (call) => {
  const { owner, created, ...input } = calculationIn(call, 'projectName')
  return input
})

serve(pvCalculation.result, (call) => resultOf(calculationIn(call, 'id')))

serve(pvCalculation.page, ({ world, account, page }) => {
  const { dataList, ...rest } = answerTo(world.calculations.of(account.id), page, {
    projectName: ({ projectName }) => projectName,
  })
  return {
    ...rest,
    dataList: dataList.map((calculation) => {
      const { projectName, powerCapacity, investmentReturnRatio, staticInvestmentPeriod } = resultOf(calculation)
      return { id: calculation.id, projectName, powerCapacity, investmentReturnRatio, staticInvestmentPeriod }
    }),
  }
})
