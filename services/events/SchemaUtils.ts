/*
 * Supplies ids, times and the tenant and product that belong to an association name.
 */
import {makeUUID} from '@platform/uuid'
import {REPORTING} from './constants'

const {PRODUCT_ASSOCIATION, TENANT_ID, PRODUCT_ID} = REPORTING

/**
 * The key is the association's name, which can differ from the product's id: "quisk" leads to the
 * product "play_quisk".
 */
const PRODUCTS = new Map<string, {tenantId: string; productId: string}>([
  [
    PRODUCT_ASSOCIATION.OSTREL,
    {tenantId: TENANT_ID.ORLIN, productId: PRODUCT_ID.OSTREL},
  ],
  [
    PRODUCT_ASSOCIATION.TREVANT,
    {tenantId: TENANT_ID.DRABO, productId: PRODUCT_ID.TREVANT},
  ],
  [
    PRODUCT_ASSOCIATION.PLAY_QUISK,
    {tenantId: TENANT_ID.QUISK, productId: PRODUCT_ID.PLAY_QUISK},
  ],
  [
    PRODUCT_ASSOCIATION.PELTO,
    {tenantId: TENANT_ID.QUORIN, productId: PRODUCT_ID.PELTO},
  ],
])

export const SchemaUtils = {
  getId: makeUUID,

  /** In milliseconds since 1970. */
  getTimestamp: (): number => Date.now(),

  /** Like "2024-05-01T12:34:56Z". */
  getDate: (): string => new Date().toISOString().replace(/\.\d+Z$/, 'Z'),

  // Throws on an empty or unknown name, unlike the registry's methods. "pelto" gives `_id` and
  // `name` "pelto", tenant "quorin" and product "pelto".
  getProductAssociation({name}: {name: string}) {
    if (!name) throw new Error('Product association name must be specified')
    const product = PRODUCTS.get(name)
    if (!product) throw new Error(`Unrecognized product association: ${name}`)
    return {_id: name, name, ...product}
  },
}
