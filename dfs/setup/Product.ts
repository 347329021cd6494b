import {getConfig} from './environments'

/** Entries by product id, by category or under "default". */
type ProductTable<T> = Record<string, T>

function select<T>(table: ProductTable<T> & {default: T}): T
function select<T>(table: ProductTable<T>): T | undefined
function select<T>(table: ProductTable<T>): T | undefined {
  const {product, category} = getConfig()
  const key = [product, category].find(name => Object.hasOwn(table, name))
  return table[key ?? 'default']
}

/** Chooses what differs between the editions of the library. */
export const Product = {
  id: getConfig().product,
  /** An entry that is there wins even when it is empty or false. */
  select,
}
