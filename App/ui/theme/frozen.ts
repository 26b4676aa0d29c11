type Table = {readonly [name: string]: unknown}

/** Freezes a table of constants and the tables inside it, and keeps the literal types of its values. */
export function frozen<const T extends Table>(table: T): T {
  for (const value of Object.values(table)) {
    if (value !== null && typeof value === 'object') frozen(value as Table)
  }
  return Object.freeze(table)
}
