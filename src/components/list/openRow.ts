interface Row {
  close(): void
}

let open: Row | undefined

/** The row that was swiped aside: there is at most one. */
export const openRow = {
  /** Closes the row that lay open before. */
  replace(row: Row) {
    if (open !== row) open?.close()
    open = row
  },
  forget(row: Row) {
    if (open === row) open = undefined
  },
  /** For lists that scroll. */
  close() {
    open?.close()
    open = undefined
  },
}
