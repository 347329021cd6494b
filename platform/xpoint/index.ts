import {clock} from '@platform/clock'
import {answerOf, record} from '@platform/recorder'
import {settings} from '@platform/settings'

export type LocationVerdict = {
  status: 'IDLE' | 'WAITING' | 'ALLOWED' | 'DENIED'
  /** Proves the verdict to the back-end; may be empty. */
  jwt: string
  errors: unknown[]
}

const VENDOR = 'xpoint'
const TOKEN_LIFE_SECONDS = 300

const part = (record: object) =>
  btoa(JSON.stringify(record))
    .replace(/\+/g, '-')
    .replace(/\//g, '_')
    .replace(/=+$/, '')

function pretendedToken(): string {
  const exp = Math.floor(clock.now() / 1000) + TOKEN_LIFE_SECONDS
  return `${part({alg: 'none'})}.${part({exp})}.pretended`
}

// Nobody may play for money unchecked: only builds that know nothing but the
// local back-end pretend a check, every other one refuses.
function verdict(): LocationVerdict {
  const status = settings.canPretend
    ? answerOf<LocationVerdict['status']>('xpoint.status', 'ALLOWED')
    : 'DENIED'
  const jwt = status === 'ALLOWED' ? pretendedToken() : ''
  return {status, jwt, errors: []}
}

/** The outside check of whether a player stands where playing is allowed. */
export const xpoint = {
  async setSafetyNetKey(_key: string | undefined): Promise<void> {
    record(VENDOR, 'setSafetyNetKey')
  },
  async prepare(_clientKey: string): Promise<void> {
    record(VENDOR, 'prepare')
  },
  async login(userId: string, second?: unknown): Promise<void> {
    record(VENDOR, 'login', {userId, second})
  },
  async liteCheck(isExpired: boolean): Promise<LocationVerdict> {
    record(VENDOR, 'liteCheck', {isExpired})
    return verdict()
  },
  async checkResult(): Promise<LocationVerdict> {
    return verdict()
  },
  async version(): Promise<string> {
    return ''
  },
  async setBrand(brand: string): Promise<void> {
    record(VENDOR, 'setBrand', {brand})
  },
  async startWagering(): Promise<void> {
    record(VENDOR, 'startWagering')
  },
  async stopWagering(): Promise<void> {
    record(VENDOR, 'stopWagering')
  },
}
