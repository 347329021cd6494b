import {record} from '@platform/recorder'

/** An error, or what is known of one. Never a request's body or a token. */
export type ReportedError = {name?: string; message: string; stack?: string}

const VENDOR = 'crashReporter'

export const crashReporter = {
  recordError({name, message, stack}: ReportedError): void {
    record(VENDOR, 'recordError', {name, message, stack})
  },
  log(line: string): void {
    record(VENDOR, 'log', {line})
  },
  setUserId(id: string): void {
    record(VENDOR, 'setUserId', {id})
  },
  setAttribute(name: string, value: string): void {
    record(VENDOR, 'setAttribute', {name, value})
  },
}
