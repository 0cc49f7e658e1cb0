/** Leaves out what the service says null for, in the lists that stand right below an answer's fields. */
export function withoutHoles<Data>(answer: Data): Data {
  return mapFields(answer, field => mapFields(field, withoutNulls))
}

function withoutNulls(value: unknown): unknown {
  const hasNulls = Array.isArray(value) && value.includes(null)
  return hasNulls ? value.filter(item => item !== null) : value
}

/** The same object if nothing changes. */
function mapFields<Fields>(fields: Fields, map: (value: unknown) => unknown): Fields {
  if (typeof fields !== 'object' || fields === null || Array.isArray(fields)) return fields
  const changes = Object.entries(fields).flatMap(([name, value]) => {
    const mapped = map(value)
    return mapped === value ? [] : [[name, mapped] as const]
  })
  return changes.length > 0 ? {...fields, ...Object.fromEntries(changes)} : fields
}
