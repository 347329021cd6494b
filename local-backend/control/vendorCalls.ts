import * as v from 'valibot'

/** What the app told a vendor whose kit the recorder stands in for. */
export const VendorCall = v.object({
  vendor: v.string(),
  operation: v.string(),
  details: v.optional(v.unknown()),
})
export type VendorCall = v.InferOutput<typeof VendorCall>
