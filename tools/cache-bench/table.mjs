const rows = new Map()

/** Keeps the fastest round. */
export function note(row, {name}, figure) {
  const figures = rows.get(row) ?? new Map()
  figures.set(name, Math.min(figure, figures.get(name) ?? Infinity))
  rows.set(row, figures)
}

export function printTable(adapters) {
  const names = adapters.map(adapter => adapter.name)
  console.log(`| | ${names.join(' | ')} |`)
  console.log(`|-|${'-|'.repeat(names.length)}`)
  for (const row of [...rows.keys()].sort(byLetter)) {
    const figures = names.map(name => rows.get(row).get(name).toPrecision(3))
    console.log(`| ${row} | ${figures.join(' | ')} |`)
  }
}

function byLetter(a, b) {
  const letters = row => row.slice(0, row.indexOf(')'))
  return letters(a).localeCompare(letters(b))
}
