import * as v from 'valibot'

/** Amounts arrive as decimal text of whole cents, sometimes as a number. */
export const WholeCents = v.pipe(
  v.union([v.string(), v.number()]),
  v.transform(Number),
  v.integer(),
  v.minValue(1),
)

/** Nothing means no limit. */
export const Limit = v.object({
  limit: v.nullable(v.pipe(v.number(), v.integer(), v.minValue(1))),
})
