/*
 * Holds up to three event streams and treats them as one unit: they are opened, closed and
 * reopened together. Connecting refreshes an expired token first, then replaces the old streams
 * and attaches the handlers. A reconnect follows a failure after a growing pause, a heartbeat that
 * stays away, an expired token, or the app's return to the foreground. A counter makes any connect
 * that was overtaken while it waited for its token give up, so two sets of streams never stay open
 * side by side.
 */
import {appState} from '@platform/appState'
import {start} from '@platform/async/start'
import {
  EventSourceUtil,
  type EventStream,
  type ServerEvent,
  type StreamFailure,
} from '@platform/eventStreams'
import {Component} from 'react'
import {areArrayContentsEqual, formatInterests} from './interests'
import {
  type ContestCallbacks,
  ContestEvents,
  clientBackendCallbacks,
  contestCallbacks,
  type GroupCallbacks,
  groupCallbacks,
} from './streamEvents'
import {bearer, isTokenExpired, refreshStreamToken} from './streamTokens'

export type StreamKind = 'group' | 'contest' | 'clientBackend'

type Text = string | null | undefined
type Interests = readonly string[] | null | undefined

export type ListenerProps = {
  apiUrl?: Text
  /** Carried by the streams; without it nothing connects. */
  accessToken?: Text
  anonToken?: Text
  refreshToken?: Text
  groupServiceUrl?: Text
  groupInterests?: Interests
  contestServiceUrl?: Text
  contestInterests?: Interests
  clientBackendUrl?: Text
  clientBackendInterests?: Interests
  onContestHeartbeat?: () => unknown
  /** Before a reconnect, for each open stream, with its age in milliseconds. */
  onReconnect?: (kind: StreamKind, age: number) => unknown
  /**
   * Called for every failure, even while a reconnect is already waiting. It gets the live props
   * and connections, not copies.
   */
  onConnectionFailed?: (
    failure: StreamFailure,
    props: ListenerProps,
    connections: Connections,
  ) => unknown
} & GroupCallbacks &
  ContestCallbacks

type Connection = {
  source: EventStream | undefined
  /** In milliseconds since 1970. */
  lastConnectionMs: number
}
export type Connections = Record<StreamKind, Connection>

const KINDS = ['group', 'contest', 'clientBackend'] as const
/**
 * Applies until the contest stream's configuration event announces its own interval.
 */
const FIRST_HEARTBEAT_MS = 32_000
/** How much later than announced a heartbeat may come. */
const HEARTBEAT_MARGIN_MS = 2000
const ERROR_PAUSE_MS = 300
/**
 * Also the age at which a connection counts as having held, which sets the pause back to its
 * shortest.
 */
const LONGEST_ERROR_PAUSE_MS = 30_000
/** A heartbeat so soon after connecting is the server's greeting. */
const GREETING_MS = 1000

/**
 * The wrapper tells a valid `null` body, which gives {body: null}, from text that isn't JSON,
 * which gives undefined.
 */
function parse(data: string): {body: unknown} | undefined {
  try {
    return {body: JSON.parse(data)}
  } catch {
    return undefined
  }
}

/**
 * Keeps the back-end's live-event streams open while it is mounted, and hands
 * each event's body to the callback of its name. It draws nothing.
 */
export class ServerSentEventListener extends Component<ListenerProps> {
  // Not React's state: nothing is drawn from it, and each step must see at once
  // what the step before has opened or closed.
  private connections: Connections = {
    group: {source: undefined, lastConnectionMs: Date.now()},
    contest: {source: undefined, lastConnectionMs: Date.now()},
    clientBackend: {source: undefined, lastConnectionMs: Date.now()},
  }
  private heartbeatMs = FIRST_HEARTBEAT_MS
  /**
   * Runs out when no heartbeat has come in time. Disconnecting doesn't stop it; should it fire in
   * the background, connect turns back at its first check.
   */
  private watchdog: ReturnType<typeof setTimeout> | undefined
  /**
   * Undefined means that no reconnect is waiting, and failures rely on that to schedule just one.
   */
  private errorPause: ReturnType<typeof setTimeout> | undefined
  private errorPauseMs = ERROR_PAUSE_MS
  /**
   * Does nothing until mounting puts the real unsubscriber here.
   */
  private stopListening = () => {}
  private isInBackground = appState.current() === 'background'
  /** Counts connects and disconnects; a connect that is no longer the last gives up. */
  private attempt = 0

  /**
   * Safe to call again while streams are open, as they are replaced. Without a token, or in the
   * background, it returns before touching anything.
   */
  connect = async (): Promise<void> => {
    // Coming back to the foreground connects anyway.
    if (!this.props.accessToken || this.isInBackground) return
    this.attempt++
    // This call's own number; a later connect or disconnect raises the shared one during the wait
    // below.
    const {attempt} = this
    const refreshed = this.needsRefresh ? await this.refresh() : undefined
    if (attempt !== this.attempt) return

    // A refreshed token is used for these streams only and the property stays as it was. If the
    // refresh yields nothing, the existing token is tried.
    const bearerToken = refreshed ? `Bearer ${refreshed}` : this.bearerToken
    // Read after the wait, so addresses that changed in the meantime are used.
    const {groupServiceUrl, contestServiceUrl, clientBackendUrl} = this.props
    const open = (url: Text, interests: string) => {
      const source = EventSourceUtil.create(url, {bearerToken, interests})
      // There may be no source, for which the connection is still recorded with the current time.
      if (source) source.onerror = this.handleError
      return {source, lastConnectionMs: Date.now()}
    }
    const opened = {
      group: open(groupServiceUrl, this.groupInterests),
      contest: open(contestServiceUrl, this.contestInterests),
      clientBackend: open(clientBackendUrl, this.clientBackendInterests),
    }
    // The order matters. Closing works on the current connections, so it must come before the new
    // ones take their place; attaching handlers does too, so it must come after.
    this.closeAll()
    this.connections = opened
    this.listenForEvents()
  }

  disconnect = (then?: () => void): void => {
    // Makes a connect that is still waiting for its token give up.
    this.attempt++
    clearTimeout(this.errorPause)
    // Clearing the timer isn't enough: a leftover handle would keep the next failure from
    // scheduling a reconnect.
    this.errorPause = undefined
    this.closeAll()
    then?.()
  }

  /**
   * Reports the ages first, because connecting again overwrites the times they are counted from.
   */
  reconnect = (): void => {
    const {onReconnect} = this.props
    for (const kind of KINDS) {
      const {source, lastConnectionMs} = this.connections[kind]
      if (source && typeof onReconnect === 'function') {
        onReconnect(kind, Date.now() - lastConnectionMs)
      }
    }
    // Disconnecting raises the counter and connecting raises it again, so only this newest connect
    // can finish.
    this.disconnect(() => start(this.connect))
  }

  handleError = (failure: StreamFailure): void => {
    // The callback comes first, while the failed streams are still in place. The pause is computed
    // only if none is waiting, so three failures at once double it a single time.
    const {onConnectionFailed} = this.props
    if (typeof onConnectionFailed === 'function') {
      onConnectionFailed(failure, this.props, this.connections)
    }
    // All streams reopen together. Were each failure to reopen them on its own,
    // two that fail at different moments would multiply the reconnects.
    this.errorPause ??= setTimeout(this.reconnect, this.nextErrorPause())
  }

  /** A server that stays down is asked less and less often. */
  private nextErrorPause(): number {
    // The contest stream's age stands for all of them, as they open together.
    const age = Date.now() - this.connections.contest.lastConnectionMs
    // A server that stays down gets pauses of 300, 600, 1200 and so on up to 30,000 ms. If the
    // last connection was opened 31 seconds ago, the pause is 300 again and the next one 600.
    const pause =
      age > LONGEST_ERROR_PAUSE_MS ? ERROR_PAUSE_MS : this.errorPauseMs
    this.errorPauseMs = Math.min(pause * 2, LONGEST_ERROR_PAUSE_MS)
    return pause
  }

  /**
   * Other phases change nothing, so the streams stay open through them.
   */
  handleAppStateChange = (phase: string): void => {
    if (phase === 'active') {
      // Must be set before reconnecting, since connect refuses while it is true.
      this.isInBackground = false
      this.errorPauseMs = ERROR_PAUSE_MS
      this.reconnect()
    }
    if (phase === 'background') {
      // Keeps a late timer or a newly arrived token from opening streams until the app is active
      // again.
      this.isInBackground = true
      this.disconnect()
    }
  }

  listenForEvents = (): void =>
    this.forEachHandler((source, name, handler) =>
      source.addEventListener(name, handler),
    )

  /**
   * Works only because the handlers are created once: removal needs the very functions that were
   * added.
   */
  disregardEvents = (): void =>
    this.forEachHandler((source, name, handler) =>
      source.removeEventListener(name, handler),
    )

  handleContestHeartbeatSSE = (): void => {
    this.armWatchdog()
    const {accessToken, onContestHeartbeat} = this.props
    // Answering the greeting too would reconnect without end: the property stays
    // the expiring one although the streams have a fresh token.
    const age = Date.now() - this.connections.contest.lastConnectionMs
    // A heartbeat 400 ms after connecting is ignored here; one after 30 seconds with an expired
    // token reconnects, and connect then fetches a new token.
    if (age >= GREETING_MS && isTokenExpired(accessToken)) this.reconnect()
    if (typeof onContestHeartbeat === 'function') onContestHeartbeat()
  }

  /**
   * Expects an array whose first entry holds the interval: 15,000 gives a wait of 17,000 ms. The
   * timer already running keeps its old length; the next heartbeat starts one with the new.
   */
  handleContestConfig = ({data}: ServerEvent): void => {
    const body = parse(data)?.body
    const heartbeat = Array.isArray(body) ? body[0]?.heartbeat : undefined
    // Anything but a positive number is ignored and the previous wait stays.
    if (typeof heartbeat === 'number' && heartbeat > 0) {
      this.heartbeatMs = heartbeat + HEARTBEAT_MARGIN_MS
    }
  }

  /** Every other event: its parsed body goes to the callback of its name. */
  private handlersFor(callbacks: Record<string, keyof ListenerProps>) {
    return Object.entries(callbacks).map(([name, callback]) => {
      const handler = ({data}: ServerEvent) => {
        const parsed = parse(data)
        // Looked up when the event arrives, so a callback replaced by a later render is used
        // without attaching handlers again.
        const tell = this.props[callback] as unknown
        // Text that can't be parsed drops the event silently, while a body of null, 0 or false is
        // delivered.
        if (parsed && typeof tell === 'function') tell(parsed.body)
      }
      return [name, handler] as const
    })
  }

  /**
   * Must stay below the two contest handlers it names: class fields are set from top to bottom,
   * and further up they would still be undefined.
   */
  private readonly handlers = {
    group: this.handlersFor(groupCallbacks),
    contest: [
      [ContestEvents.CONFIG, this.handleContestConfig] as const,
      [ContestEvents.HEARTBEAT, this.handleContestHeartbeatSSE] as const,
      ...this.handlersFor(contestCallbacks),
    ],
    clientBackend: this.handlersFor(clientBackendCallbacks),
  }

  private forEachHandler(
    act: (
      source: EventStream,
      name: string,
      handler: (event: ServerEvent) => void,
    ) => void,
  ): void {
    for (const kind of KINDS) {
      const {source} = this.connections[kind]
      // A stream that wasn't opened has nothing to attach to or remove from.
      if (!source) continue
      for (const [name, handler] of this.handlers[kind]) {
        act(source, name, handler)
      }
    }
  }

  private closeAll(): void {
    // Handlers go first, while the sources are still at hand.
    this.disregardEvents()
    for (const kind of KINDS) {
      const connection = this.connections[kind]
      connection.source = EventSourceUtil.kill(connection.source)
    }
  }

  private armWatchdog(): void {
    // Without this each heartbeat would leave another timer behind, and the oldest would reconnect
    // a healthy stream.
    clearTimeout(this.watchdog)
    this.watchdog = setTimeout(this.reconnect, this.heartbeatMs)
  }

  private get needsRefresh(): boolean {
    const {accessToken, anonToken, refreshToken} = this.props
    // A refresh needs all four values; an empty text counts as missing, and connect then goes on
    // with the token it has.
    const canRefresh = accessToken && anonToken && refreshToken && this.apiUrl
    return !!canRefresh && isTokenExpired(accessToken)
  }

  /**
   * Authorised by the anonymous token, while the expired access token travels as data beside the
   * refresh token.
   */
  private refresh(): Promise<string | undefined> {
    const {accessToken, refreshToken} = this.props
    return refreshStreamToken(this.apiUrl ?? '', {
      accessToken: accessToken ?? '',
      refreshToken: refreshToken ?? '',
      authorization: this.anonToken,
    })
  }

  get groupInterests(): string {
    return formatInterests(this.props.groupInterests)
  }

  get contestInterests(): string {
    return formatInterests(this.props.contestInterests)
  }

  get clientBackendInterests(): string {
    return formatInterests(this.props.clientBackendInterests)
  }

  get bearerToken(): string {
    return bearer(this.props.accessToken)
  }

  get anonToken(): string {
    return bearer(this.props.anonToken)
  }

  get apiUrl(): Text {
    // Drops a single slash at the end: '/api/' becomes '/api'.
    return this.props.apiUrl?.replace(/\/$/, '')
  }

  componentDidMount(): void {
    // Started before the first connect, so a stream that never sends a heartbeat is also noticed.
    this.armWatchdog()
    start(this.connect)
    this.stopListening = appState.onChange(this.handleAppStateChange)
  }

  componentDidUpdate(previous: ListenerProps): void {
    const {accessToken, groupInterests, contestInterests} = this.props
    // Only the step from no token to a token counts. One token replacing another doesn't reopen
    // the streams; the next connect picks it up.
    const hasTokenArrived = !previous.accessToken && !!accessToken
    // Interests are part of the request that opens a stream, so a change needs new streams. The
    // arrays go through a comparison of contents because a parent may build a new one at each
    // render.
    if (
      hasTokenArrived ||
      !areArrayContentsEqual(previous.groupInterests, groupInterests) ||
      !areArrayContentsEqual(previous.contestInterests, contestInterests)
    ) {
      this.disconnect(() => start(this.connect))
    }
  }

  componentWillUnmount(): void {
    // Also cancels a connect that is waiting for a token, which would otherwise open streams after
    // unmounting.
    this.disconnect()
    this.stopListening()
    // Disconnecting leaves this timer alone, and if it fired later it would connect again.
    clearTimeout(this.watchdog)
  }

  render() {
    return null
  }
}
