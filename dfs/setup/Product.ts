import {LibrarySetup} from '@dfs/setup/LibrarySetup'

/** Entries by product id, by category or under "default". */
type ProductTable<T> = Record<string, T>

const environment = () => LibrarySetup.getInstance().envConfig()

function select<T>(table: ProductTable<T> & {default: T}): T
function select<T>(table: ProductTable<T>): T | undefined
function select<T>(table: ProductTable<T>): T | undefined {
  const {product, category} = environment()
  const key = [product, category].find(name => Object.hasOwn(table, name))
  return table[key ?? 'default']
}

/** Chooses what differs between the editions of the library. */
export const Product = {
  get id() {
    return environment().product
  },
  /** An entry that is there wins even when it is empty or false. */
  select,
}
