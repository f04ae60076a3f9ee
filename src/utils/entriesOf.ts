/** The entries of a list that the platform sent. It may have sent something else, or holes in between. */
export const entriesOf = <Entry>(list?: readonly Entry[] | null): NonNullable<Entry>[] =>
  Array.isArray(list) ? list.filter((entry) => entry !== null && entry !== undefined) : []
