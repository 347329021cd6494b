import type {Field, FieldRow, FieldType} from './fields'
import {SampleData} from './SampleData'

export type Values = Record<string, unknown>

export type BundleDefinition = {
  /** Of the block in an event; several bundles may share one. */
  readonly name: string
  readonly fields: readonly Field[]
}

/** The fields' order is the order of the block. */
export function defineBundle(
  name: string,
  rows: Readonly<Record<string, FieldRow>>,
): BundleDefinition {
  const fields = Object.entries(rows).map(([field, row]) => ({
    name: field,
    ...row,
  }))
  return {name, fields}
}

const SAMPLES: Record<FieldType, () => unknown> = {
  String: SampleData.getString,
  Id: SampleData.getId,
  Timestamp: SampleData.getTimestamp,
  Long: () => SampleData.getLong(),
  Boolean: () => SampleData.getBoolean(),
}

/** Builds one block of an event. */
export class EventBundle {
  readonly name: string
  readonly fields = new Map<string, Field>()

  constructor(
    {name, fields}: BundleDefinition,
    readonly defaultData: Values = {},
  ) {
    this.name = name
    for (const field of fields) this.registerField(field)
  }

  registerField(field: Field): void {
    this.fields.set(field.name, field)
  }

  getData(values?: Values): Values {
    return this.build(values, ({getDefaultValue}) => getDefaultValue?.())
  }

  getSample(values?: Values): Values {
    return this.build(values, ({type, getSampleValue}) =>
      (getSampleValue ?? SAMPLES[type])(),
    )
  }

  /** The fields with that tag, each under "bundle_field". */
  getBundleDocData({
    bundleName,
    tag,
  }: {
    bundleName: string
    tag: string
  }): Map<string, Field> {
    return new Map(
      [...this.fields.values()]
        .filter(({tags}) => tags.includes(tag))
        .map(field => [`${bundleName}_${field.name}`, field]),
    )
  }

  /** Given values win over the default data, also when they are null. */
  private build(
    values: Values | undefined,
    otherwise: (field: Field) => unknown,
  ): Values {
    const block: Values = {}
    for (const [name, field] of this.fields) {
      const given = values?.[name]
      const value = given === undefined ? this.defaultData[name] : given
      block[name] = value === undefined ? otherwise(field) : value
    }
    return block
  }
}
