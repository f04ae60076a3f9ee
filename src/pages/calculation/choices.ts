export const roofTypes = [
  { value: 1, name: '混凝土屋面' },
  { value: 2, name: '彩钢瓦屋面' },
]

export const FIXED_PRICE = 1
export const DISCOUNT = 2
export const priceModes = [
  { value: DISCOUNT, name: '折扣电价' },
  { value: FIXED_PRICE, name: '固定电价' },
]

type Choices = readonly { value: number; name: string }[]

/** The platform may send the value as a text. */
export const nameIn = (choices: Choices, chosen: unknown) => choices.find(({ value }) => value === Number(chosen))?.name
