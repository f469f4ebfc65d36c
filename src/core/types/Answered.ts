/** A record as the gateway answers it: a field that nobody asked for is missing, one without a value is null. */
export type Answered<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

/** The gateway puts most lists into a record of their own. */
export type AnsweredList<Item> = Answered<{ items: Item[] }>;

/** What may not have been answered at all. */
export type Maybe<Value> = Value | null | undefined;
