/** Whether a line leads from a point to no other: it is seen only with a mark. */
export const isAlone = (values: readonly unknown[], index: number) =>
  values[index] != null && values[index - 1] == null && values[index + 1] == null
