/** A field that an answer may lack or leave empty. */
export type Maybe<Value> = Value | null | undefined
