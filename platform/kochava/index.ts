import {answerOf, record} from '@platform/recorder'

const VENDOR = 'kochava'

/** Tells which advertisement brought a player. */
export const kochava = {
  /** Lets the tracker handle the tracking question of iOS. */
  enableTrackingQuestion(): void {
    record(VENDOR, 'enableTrackingQuestion')
  },
  /** How long it waits for the answer to that question. */
  setTrackingWait(seconds: number): void {
    record(VENDOR, 'setTrackingWait', {seconds})
  },
  /** Asks that question by itself. */
  setAutomaticTrackingQuestion(isOn: boolean): void {
    record(VENDOR, 'setAutomaticTrackingQuestion', {isOn})
  },
  registerAndroidGuid(guid: string | undefined): void {
    record(VENDOR, 'registerAndroidGuid', {guid})
  },
  registerIosGuid(guid: string | undefined): void {
    record(VENDOR, 'registerIosGuid', {guid})
  },
  start(): void {
    record(VENDOR, 'start')
  },
  setAdTrackingLimited(isLimited: boolean): void {
    record(VENDOR, 'setAdTrackingLimited', {isLimited})
  },
  logEvent(name: string, payload?: unknown): void {
    record(VENDOR, 'logEvent', {name, payload})
  },
  setUserId(id: string): void {
    record(VENDOR, 'setUserId', {id})
  },
  /** Where a link of an advertisement leads, if it is one. */
  async processDeeplink(link: string): Promise<{destination?: string}> {
    record(VENDOR, 'processDeeplink', {link})
    return answerOf('kochava.deeplink', {})
  },
}
