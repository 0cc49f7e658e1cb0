/** An object as the service sends it, or as screens get it. */
export type Answer = Readonly<Record<string, unknown>>
