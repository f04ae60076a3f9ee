/** What a kWh of sun saves, in kg. */
const COAL = 0.4
const CARBON_DIOXIDE = 0.997

/** kg of carbon dioxide that a tree takes in. */
const TREE = 18.3

export const savingsOf = (generation: number) => ({
  coal: COAL * generation,
  carbonDioxide: CARBON_DIOXIDE * generation,
  trees: Math.round((CARBON_DIOXIDE * generation) / TREE),
})
