/** 64, 1.2k, 3m. */
export function formatCompactCount(count: number): string {
  if (count < 1000) return `${count}`
  return count < 1_000_000
    ? `${withOneDecimal(count / 1000)}k`
    : `${withOneDecimal(count / 1_000_000)}m`
}

function withOneDecimal(value: number): string {
  return value.toFixed(1).replace('.0', '')
}
