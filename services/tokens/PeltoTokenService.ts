import {session} from '@platform/session'

/** The bearer tokens of the golf side: the player's, and the one for everybody. */
export class PeltoTokenService {
  /** Earlier versions of the app kept the player's tokens under such keys. */
  static readonly TokenKey = 'pelto:royale'

  private anonToken: string | null = null

  getAccessToken = async () => (await session.open())?.accessToken ?? null
  getRefreshToken = async () => (await session.open())?.refreshToken ?? null
  getAnonToken = async () => this.anonToken

  /** Each build has one; it comes with the configuration of each start. */
  setAnonToken = async ({token}: {token: string}) => {
    this.anonToken = token
  }
}
