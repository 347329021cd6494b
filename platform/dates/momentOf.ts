import dayjs, {type Dayjs} from 'dayjs'

/** Nothing for what names no moment; the date library would write "Invalid Date". */
export function momentOf(value: unknown): Dayjs | undefined {
  // Without a value, it would take the present moment.
  const moment = dayjs((value ?? Number.NaN) as dayjs.ConfigType)
  return moment.isValid() ? moment : undefined
}
