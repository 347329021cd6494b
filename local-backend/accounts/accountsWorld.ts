/**
 * Development players, all with the password "Birdie123!":
 *
 * - player@pelto.test  "BirdieHunter", signed up and verified, plays everything
 * - admin@pelto.test   "Greenkeeper", an administrator
 * - rookie@pelto.test  "FirstTee", not verified yet, never deposited
 *
 * Twenty-nine more fill the leagues: `ace1@pelto.test` and so on.
 */
export const PASSWORD = 'Birdie123!'

export type Account = {
  id: string
  status: 'active' | 'deleted'
  username: string
  email?: {address: string; verified: boolean}
  phone?: {number: string; verified: boolean}
  password?: string
  /** "google:…", "apple:…" or "facebook:…": who may sign in by provider. */
  identities: string[]
  /** A path under the address for users' content. */
  image: string
  consent: Record<string, boolean>
  roles: string[]
  details: Record<string, unknown>
  fcmTokens: string[]
  verification: {
    verified: boolean
    attemptsRemaining: number
    hasAttemptedToVerify: boolean
  }
  signedUpAt: Date
  hasInitialLocation: boolean
  excludedUntil?: Date
}

export type Code = {code: string; expiresAt: Date}

/** An e-mail or text message that the maker would send. */
export type Message = {
  at: Date
  to: string
  text: string
  /** What the link in it hands to the app. */
  link?: Record<string, string>
}

export type Invite = {
  _id: string
  groupId: string
  type: string
  code: string
  branchLink: string
  invitedBy: string
  maxAcceptance?: number
  expirationDate?: string
  emailAddress?: string
  username?: string
  acceptedBy: string[]
}

export type AccountsWorld = {
  accounts: Map<string, Account>
  invites: Map<string, Invite>
  resetCodes: Map<string, Code>
  phoneCodes: Map<string, Code>
  /** Numbers whose code was accepted: such a number may open an account. */
  provenPhones: Set<string>
  outbox: Message[]
  pictures: Map<string, {type: string; bytes: Buffer}>
  /** How long a new access token lives, in seconds. */
  accessSeconds: number
  /** Access tokens from before this moment (ms) count as expired. */
  accessRevokedAt: number
  /** Whether a refresh token is good for one renewal only. */
  takesRefreshTokensOnce: boolean
  usedRefreshTokens: Set<string>
  /** Numbers the things that are made while the server runs. */
  made: number
}

const LEAGUE_PLAYERS = [
  ...['FairwayFinn', 'SandTrapSam', 'EagleEyeEva', 'PuttPuttPete'],
  ...['ChipShotCleo', 'GreenJacketGus', 'BogeyBella', 'WedgeWizard'],
  ...['TeeTimeTom', 'MulliganMia', 'DriverDan', 'CaddyCath'],
  ...['LinksLuke', 'DivotDiana', 'ParThreePaul', 'HookHannah'],
  ...['SliceSteve', 'IronIris', 'DoglegDoug', 'AlbatrossAnn'],
  ...['RoughRider', 'BunkerBea', 'PinHighPhil', 'BackNineNora'],
  ...['FringeFred', 'ScrambleSue', 'GimmeGreg', 'DimpleDee', 'ShankHank'],
]

const DAY = 24 * 60 * 60 * 1000

export function newAccount(
  given: Pick<Account, 'id' | 'username' | 'signedUpAt'> & Partial<Account>,
): Account {
  return {
    status: 'active',
    identities: [],
    image: `/avatars/${given.id}.svg`,
    consent: {marketingEmail: false},
    roles: [],
    details: {},
    fcmTokens: [],
    verification: {
      verified: false,
      attemptsRemaining: 3,
      hasAttemptedToVerify: false,
    },
    hasInitialLocation: false,
    ...given,
  }
}

export function makeAccounts(now: Date): AccountsWorld {
  const verified = {
    verified: true,
    attemptsRemaining: 3,
    hasAttemptedToVerify: true,
  }
  const known = (id: string, name: string, email: string, days: number) =>
    newAccount({
      id,
      username: name,
      email: {address: email, verified: true},
      password: PASSWORD,
      signedUpAt: new Date(now.getTime() - days * DAY),
      details: {ftue: 'ftueFalseNewUserFalse', onboarding: {zipCode: '15222'}},
    })

  const accounts = [
    {
      ...known('player-1', 'BirdieHunter', 'player@pelto.test', 200),
      phone: {number: '4125550101', verified: true},
      verification: verified,
      hasInitialLocation: true,
    },
    {
      ...known('admin-1', 'Greenkeeper', 'admin@pelto.test', 900),
      roles: ['admin'],
      verification: verified,
    },
    known('player-2', 'FirstTee', 'rookie@pelto.test', 2),
    ...LEAGUE_PLAYERS.map((name, index) => ({
      ...known(
        `ace-${index + 1}`,
        name,
        `ace${index + 1}@pelto.test`,
        90 + index * 5,
      ),
      verification: verified,
    })),
  ]

  return {
    accounts: new Map(accounts.map(account => [account.id, account])),
    invites: new Map(),
    resetCodes: new Map(),
    phoneCodes: new Map(),
    provenPhones: new Set(),
    outbox: [],
    pictures: new Map(),
    accessSeconds: 60 * 60,
    accessRevokedAt: 0,
    takesRefreshTokensOnce: false,
    usedRefreshTokens: new Set(),
    made: 0,
  }
}

const sameText = (one: string | undefined, other: string) =>
  one?.toLowerCase() === other.toLowerCase()

const standing = (world: AccountsWorld) =>
  [...world.accounts.values()].filter(({status}) => status === 'active')

export const accountByEmail = (world: AccountsWorld, address: string) =>
  standing(world).find(({email}) => sameText(email?.address, address))

export const accountByUsername = (world: AccountsWorld, username: string) =>
  standing(world).find(account => sameText(account.username, username))

export const accountByPhone = (world: AccountsWorld, number: string) =>
  standing(world).find(({phone}) => phone?.number === number)

/** Six digits that differ from one request to the next. */
export function nextCode(world: AccountsWorld): string {
  world.made += 1
  return String(100_000 + ((world.made * 7919 + 4242) % 900_000))
}

export const codeFor = (
  minutes: number,
  {world, now}: {world: AccountsWorld; now: Date},
): Code => ({
  code: nextCode(world),
  expiresAt: new Date(now.getTime() + minutes * 60_000),
})

export function nextId(world: AccountsWorld, kind: string): string {
  world.made += 1
  return `${kind}-new-${world.made}`
}

export const isFresh = (code: Code | undefined, now: Date): code is Code =>
  !!code && code.expiresAt > now
