import {answerOf, record} from '@platform/recorder'

type ChatUser = {
  email?: string
  name?: string
  customAttributes?: Record<string, string>
}

const VENDOR = 'supportChat'

let isIdentified = false

/** A talk with the people of the support. Each call may fail. */
export const supportChat = {
  async loginUser(user: {userId: string; email?: string}): Promise<void> {
    isIdentified = true
    record(VENDOR, 'loginUser', user)
  },
  /** A player who is known stays known. */
  async loginUnidentified(): Promise<void> {
    if (isIdentified) return
    record(VENDOR, 'loginUnidentified')
  },
  async updateUser(user: ChatUser): Promise<void> {
    record(VENDOR, 'updateUser', user)
  },
  async logout(): Promise<void> {
    isIdentified = false
    record(VENDOR, 'logout')
  },
  /** Opens the messenger over the app. */
  async present(): Promise<void> {
    record(VENDOR, 'present')
    if (!answerOf('supportChat.isThere', false)) {
      throw new Error('The support chat isn’t part of this build')
    }
  },
}
