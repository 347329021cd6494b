/*
 * Compares sorted values by table name and ignores member keys; tables absent from the schema go
 * unchecked.
 */
import mapValues from 'lodash/mapValues'
import * as enums from '.'
import * as schema from './schema'

const values = (tables: object) =>
  mapValues(tables, table => Object.values(table as object).sort())

test('what the schema names is named the same beside it', () => {
  expect(values(enums)).toMatchObject(values(schema))
})
