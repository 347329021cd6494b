/*
 * Lets a test run the real networking code without a network or a device. A sender made by
 * fakeServer goes to networkingOver, which puts it, the tokens and fixed device data into a real
 * NetworkingService behind a real NetworkingManager. A request then ends in the sender's list,
 * where the test can read what was sent.
 */
import {texts} from '@platform/texts'
import type {DeviceInfoManager} from '@services/device/DeviceInfoManager'
import {I18nManager} from '@services/i18n/I18nManager'
import {I18nService} from '@services/i18n/I18nService'
import type {Answer, HttpSender} from '@services/networking/answers'
import {NetworkingManager} from '@services/networking/NetworkingManager'
import {NetworkingService} from '@services/networking/NetworkingService'
import type {TokenManager} from '@services/tokens/TokenManager'

export type Sent = Parameters<HttpSender['request']>[0]

export const answer = (status: number, data: unknown = {}): Answer => ({
  status,
  data,
  headers: {},
})

/** A server in memory. It keeps what came. */
export function fakeServer(
  respond: (request: Sent) => Answer | Promise<Answer> = () => answer(200),
) {
  const requests: Sent[] = []
  return {
    requests,
    async request(request: Sent) {
      // Recorded before respond runs, so a request whose answer throws or rejects is in the list
      // too.
      requests.push(request)
      return respond(request)
    },
  }
}

/** Tokens in memory, as the token manager gives them. */
export function fakeTokens(kept: {access?: string | null; anon?: string} = {}) {
  return {
    // Read at each call: a test that changes the object it passed in changes the next token.
    getAccessToken: async () => kept.access ?? null,
    getAnonToken: async () => kept.anon ?? null,
  } as TokenManager
}

export function networkingOver(api: HttpSender, tokens = fakeTokens()) {
  const networkingManager = new NetworkingManager({
    networkingService: new NetworkingService({
      api,
      appName: 'Pelto',
      deviceInfoManager: {
        getDeviceInfo: async () => ({appVersion: '1.5.2', platform: 'ios'}),
      } as DeviceInfoManager,
      tokenManager: tokens,
    }),
  })
  networkingManager.baseURL = 'https://api.test'
  return networkingManager
}

/** Reads the texts that a test has loaded. */
export const fakeI18n = () =>
  new I18nManager({i18nService: new I18nService({i18nEngine: texts} as never)})
