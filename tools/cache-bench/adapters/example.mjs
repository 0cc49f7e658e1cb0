// How another cache is plugged in: a file whose default export is { name, create() → { write, read, watch, mutate } }.
// Here: graphcache once more, but told only the table of abstract types instead of the schema.
export {withPossibleTypes as default} from './graphcache.mjs'
