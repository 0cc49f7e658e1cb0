/** Compares the first three numbers of two versions; what follows a "-" or "+" does not count. */
export function isAppOutdated(current: string, minimal: string | null | undefined): boolean {
  if (!minimal) return false
  const minimum = readVersion(minimal)
  const differences = readVersion(current).map((part, index) => part - (minimum[index] ?? 0))
  return (differences.find(difference => difference !== 0) ?? 0) < 0
}

function readVersion(version: string): number[] {
  const [release = ''] = version.split(/[-+]/)
  const parts = release.split('.')
  return [0, 1, 2].map(index => Number.parseInt(parts[index] ?? '', 10) || 0)
}
