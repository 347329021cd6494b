import {SampleData} from './SampleData'

/** Texts, ids (texts too), milliseconds since 1970, whole numbers, booleans. */
export type FieldType = 'String' | 'Id' | 'Timestamp' | 'Long' | 'Boolean'

/** How a field is filled for one kind of event, one side and one product. */
export type Note = (
  eventKey: string,
  generation: string,
  product: string,
) => string | undefined

export type Field = {
  name: string
  type: FieldType
  title: string
  description: string
  tags: readonly string[]
  isNullable?: true
  getDefaultValue?: () => unknown
  getSampleValue?: () => unknown
  /** How it is filled, for the products in general and for Ostrel. */
  integration?: {mark: string; pMark?: string | null}
  getNote: Note
}

/** Most fields may be null, are highlighted and required. */
type Options = {
  isNullable?: false
  /** Beside "all". */
  tags?: readonly string[]
  mark?: string | null
  pMark?: string | null
  note?: string | Note
  initially?: () => unknown
  sample?: string | number | null | (() => unknown)
}

export type FieldRow = Omit<Field, 'name'>

function fieldOf(type: FieldType) {
  return (
    title: string,
    description: string,
    {
      isNullable,
      tags = ['highlights'],
      mark = 'REQUIRED',
      pMark,
      note = 'REQUIRED',
      initially,
      sample,
    }: Options = {},
  ): FieldRow => ({
    type,
    title,
    description,
    tags: ['all', ...tags],
    ...(isNullable !== false && {isNullable: true}),
    ...(initially && {getDefaultValue: initially}),
    ...(sample !== undefined && {
      getSampleValue: typeof sample === 'function' ? sample : () => sample,
    }),
    ...(mark !== null && {
      integration: {mark, ...(pMark !== undefined && {pMark})},
    }),
    getNote: typeof note === 'function' ? note : () => note,
  })
}

export const text = fieldOf('String')
export const id = fieldOf('Id')
export const timestamp = fieldOf('Timestamp')
export const long = fieldOf('Long')
export const flag = fieldOf('Boolean')

export const oneOf =
  (...options: (string | null)[]) =>
  () =>
    SampleData.getRandomOption(options)
