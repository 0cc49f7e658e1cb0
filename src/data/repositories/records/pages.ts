/** One page of a list; `nextCursor` asks for the next one and is null on the last. */
export type CursorPage<Item> = {items: Item[]; nextCursor: string | null}
