import {inTime} from '@platform/async/inTime'
import {sharedReads} from '@platform/async/sharedReads'
import {start} from '@platform/async/start'
import {untilAnswered} from '@platform/async/untilAnswered'
import {within} from '@platform/async/within'
import {isRefusal} from '@platform/http/answers'
import {makeListeners} from '@platform/listeners/makeListeners'
import type {TextStore} from '@platform/storage'
import {expiresSoon} from '@platform/tokens/claims'
import {
  renewalRequest,
  type SendRenewal,
  type Session,
  sessionIn,
  tokensIn,
} from './exchange'

export type SessionChange = {
  /** Nobody is signed in without it. */
  now: Session | undefined
  before: Session | undefined
  /** "lost": the server has ended it. "elsewhere": another window has changed it. */
  why: 'read' | 'begun' | 'ended' | 'lost' | 'renewed' | 'elsewhere'
}

/** Where an earlier version of the app kept the session. */
type Earlier = {
  find(): Promise<Session | undefined>
  forget(): Promise<unknown>
}

type Surroundings = {
  /** Encrypted, and the same for all windows of the app. */
  place: Pick<TextStore, 'getItem' | 'setItem'>
  windows: {
    /** Work of one name runs in one window at a time. */
    alone<Result>(name: string, work: () => Promise<Result>): Promise<Result>
    /** Never resolves where it does something. */
    startAnew(): Promise<void>
  }
}

/** Where the device holds the session; `{}` when nobody is signed in. */
export const RECORD = 'session'

/** In milliseconds, for what the device reads or writes. */
const LONGEST_STEP = 3000

/**
 * The one session of the app. It changes at once, and all that depends on the player
 * follows `onChange`; the device holds it a moment later.
 */
export function createSession({place, windows}: Surroundings) {
  let current: Session | undefined
  let isRead = false
  /** If not, this window knows better than the device. */
  let isSaved = true
  let saving = new AbortController()
  let renewal: Promise<unknown> | undefined
  let earlier: Earlier | undefined
  const reads = sharedReads<void>()
  const listeners = makeListeners<[SessionChange]>()

  function take(now: Session | undefined, why: SessionChange['why']): void {
    const before = current
    current = now
    isRead = true
    // Nobody waits for the renewal of a player who has left.
    if (now?.userId !== before?.userId) renewal = undefined
    listeners.tell({now, before, why})
  }

  const save = (kept: Session | undefined) =>
    within(LONGEST_STEP, place.setItem(RECORD, JSON.stringify(kept ?? {})))

  async function write(): Promise<void> {
    if (isSaved) return
    const written = current
    await save(written)
    isSaved = current === written
  }

  /**
   * Before a player sees that they are in or out: a reload in that very moment would else
   * undo it. A device that hangs holds nobody up for long.
   */
  async function saveFirst(next: Session | undefined): Promise<void> {
    isSaved = false
    const attempt = windows.alone(RECORD, () => save(next)).catch(() => {})
    await inTime(attempt, LONGEST_STEP, undefined)
  }

  /** Resolves when the device holds it, however many attempts that takes. */
  async function change(
    next: Session | undefined,
    why: SessionChange['why'],
  ): Promise<void> {
    isSaved = false
    saving.abort()
    saving = new AbortController()
    const {signal} = saving
    take(next, why)
    await untilAnswered(() => windows.alone(RECORD, write), signal)
  }

  /** Null when the device has never held one. */
  async function kept(): Promise<Session | undefined | null> {
    const text = await place.getItem(RECORD)
    return text === null ? null : sessionIn(JSON.parse(text))
  }

  async function read(): Promise<void> {
    // Who can't be read has to sign in again, unless the next start finds them.
    const found = await kept().catch(() => null)
    const old = found === null ? await earlier?.find() : undefined
    // Signed in or out meanwhile: that holds.
    if (isRead) return
    if (old) start(change(old, 'read').then(earlier?.forget))
    else take(found ?? undefined, 'read')
  }

  async function follow(): Promise<void> {
    if (!isRead || !isSaved) return
    const next = await within(LONGEST_STEP, kept())
    if (next === null || !isSaved) return
    if (next?.accessToken === current?.accessToken) return
    if (next && current && next.userId !== current.userId) {
      await windows.startAnew()
    } else take(next, 'elsewhere')
  }

  /** Does as another window has done. What can't be read changes nothing. */
  const look = () => windows.alone(RECORD, follow).catch(() => {})

  async function renewAlone(
    send: SendRenewal,
    outdated: string | undefined,
  ): Promise<void> {
    // A server may take a refresh token only once, and another window has the same.
    await look()
    const held = current
    if (!held) throw new Error('There is no session to renew')
    if (held.accessToken !== outdated) return
    const answer = await send(renewalRequest(held))
    const tokens = answer.status < 300 ? tokensIn(answer.data) : undefined
    const isOver = !tokens && isRefusal(answer)
    if (tokens || isOver) {
      await windows.alone(RECORD, async () => {
        await follow().catch(() => {})
        // Signed out or in as somebody else meanwhile: this answer isn't theirs.
        if (current !== held) return
        const next = tokens && {...held, ...tokens}
        // Before another window has its turn, too; what fails is tried again.
        await save(next).catch(() => {})
        if (current !== held) return
        start(change(next, next ? 'renewed' : 'lost'))
      })
    }
    if (!tokens && (isOver || current === held)) {
      throw new Error(`The session was not renewed (status ${answer.status})`)
    }
  }

  /** Waits for a renewal that is under way, however it ends. */
  async function settled(): Promise<void> {
    await renewal?.catch(() => {})
  }

  const session = {
    /** Who is signed in, as far as it is known. */
    now: () => current,
    isRead: () => isRead,
    onChange: listeners.add,

    /** Reads who is signed in; a read that hangs doesn't hold up the next one for long. */
    async open(): Promise<Session | undefined> {
      if (!isRead) await reads(RECORD, read)
      return current
    },

    /** For a device that has never held such a record. */
    takeOverFrom(places: Earlier): void {
      earlier = places
    },

    /**
     * Signs in on both sides, in the place of whoever was there, with what the server
     * has answered. False when that holds no session.
     */
    begin(answer: Partial<Session>): boolean {
      const next = sessionIn(answer)
      if (next) start(change(next, 'begun'))
      return !!next
    },

    /** The same for who waits on a screen. */
    async enter(answer: Partial<Session>): Promise<boolean> {
      const next = sessionIn(answer)
      if (next) await saveFirst(next)
      return session.begin(answer)
    },

    /** Signs out both sides. Resolves when the device has forgotten the player. */
    async end(): Promise<void> {
      const isSamePlayer = session.rememberPlayer()
      if (current) await saveFirst(undefined)
      if (!isSamePlayer()) return
      await inTime(change(undefined, 'ended'), LONGEST_STEP, undefined)
    },

    /** The server has ended this window's session; another window may have a newer one. */
    async lose(): Promise<void> {
      const held = current
      await look()
      if (!held || current !== held) return
      await saveFirst(undefined)
      if (current === held) start(change(undefined, 'lost'))
    },

    look,
    settled,

    /** The renewal that others wait for; whoever renews differently sets it. */
    get renewal(): Promise<unknown> | undefined {
      return renewal
    },
    set renewal(next: Promise<unknown> | undefined) {
      renewal = next
      const clear = () => {
        if (renewal === next) renewal = undefined
      }
      next?.then(clear, clear)
    },

    /**
     * Once for all requests and streams of all windows. Rejects unless the session was
     * renewed or is nobody's any more; does nothing when the outdated token has gone.
     */
    async renew(
      send: SendRenewal,
      outdated = current?.accessToken,
    ): Promise<void> {
      session.renewal ??= windows.alone('session renewal', () =>
        renewAlone(send, outdated),
      )
      await renewal
    },

    /**
     * The access token to open a stream with, renewed first when it ends soon or is the
     * refused one. Without an answer it is the old one, and without a player none.
     */
    async freshAccessToken(
      send: SendRenewal,
      refused?: string,
    ): Promise<string | undefined> {
      await settled()
      const token = (await session.open())?.accessToken
      if (!token || (token !== refused && !expiresSoon(token))) return token
      await session.renew(send, token).catch(() => {})
      return current?.accessToken
    },

    /** For work that waits: tells whether the player who began it is still there. */
    rememberPlayer(): () => boolean {
      const userId = current?.userId
      return () => current?.userId === userId
    },
  }
  return session
}
