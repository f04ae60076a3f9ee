/** The list cut into rows of n; the last one may be shorter. */
export const convert2DArray = <Item>(list: readonly Item[], n: number): Item[][] =>
  Array.from({ length: Math.ceil(list.length / n) }, (_, row) => list.slice(row * n, (row + 1) * n))
