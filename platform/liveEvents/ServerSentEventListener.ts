import {appState} from '@platform/appState'
import {start} from '@platform/async/start'
import {
  EventSourceUtil,
  type EventStream,
  type ServerEvent,
  type StreamFailure,
} from '@platform/eventStreams'
import {withoutNulls} from '@platform/http/withoutNulls'
import {network} from '@platform/network'
import {expiresSoon} from '@platform/tokens/claims'
import {Component} from 'react'
import {
  type ContestCallbacks,
  type GroupCallbacks,
  liveEvents,
  type StreamKind,
} from './events'
import {areArrayContentsEqual, formatInterests} from './interests'

type Text = string | null | undefined
type Interests = readonly string[] | null | undefined

export type ListenerProps = {
  /** Carried by the streams; without it nothing connects. */
  accessToken?: Text
  /**
   * Asked when the token at hand ends soon. It is the one renewal that the
   * app's requests wait for too: a refresh token may be good for one use only.
   */
  freshAccessToken?: () => Promise<Text>
  groupServiceUrl?: Text
  groupInterests?: Interests
  contestServiceUrl?: Text
  contestInterests?: Interests
  clientBackendUrl?: Text
  clientBackendInterests?: Interests
  onContestHeartbeat?: () => unknown
  /** Before a reconnect, for each open stream, with its age in milliseconds. */
  onReconnect?: (kind: StreamKind, age: number) => unknown
  /** All streams are open again after a break, however short: its events are lost. */
  onReopened?: () => unknown
  /**
   * The contests of `contestInterests` are followed from now on. What happened between
   * the app's first look at them and this moment was told to nobody: for so many
   * milliseconds.
   */
  onFollowing?: (unheard: number) => unknown
  /** In milliseconds: how seldom a server that stays down is asked in the end. */
  longestPause?: number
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
const FIRST_HEARTBEAT_MS = 32_000
/** How much later than announced a heartbeat may come. */
const HEARTBEAT_MARGIN_MS = 2000
const ERROR_PAUSE_MS = 300
const LONGEST_ERROR_PAUSE_MS = 30_000
/** A heartbeat so soon after connecting is the server's greeting. */
const GREETING_MS = 1000

function parse(data: string): {body: unknown} | undefined {
  try {
    return {body: withoutNulls(JSON.parse(data))}
  } catch {
    return undefined
  }
}

function bearer(token: Text): string {
  if (!token) return ''
  return /^bearer /i.test(token) ? token : `Bearer ${token}`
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
  private watchdog: ReturnType<typeof setTimeout> | undefined
  private errorPause: ReturnType<typeof setTimeout> | undefined
  private errorPauseMs = ERROR_PAUSE_MS
  private readonly opening = new Set<StreamKind>()
  /** Heard until those that follow them are open, so that no event is missed. */
  private replaced: EventStream[] = []
  private hasMissedEvents = false
  /** In milliseconds since 1970; nothing while all contests are followed. */
  private unheardSince: number | undefined = Date.now()
  private stopWatching: (() => void)[] = []
  private isInBackground = appState.current() === 'background'
  /** Counts connects and disconnects; a connect that is no longer the last gives up. */
  private attempt = 0

  connect = async (): Promise<void> => {
    // Coming back to the foreground connects anyway.
    if (!this.props.accessToken || this.isInBackground) return this.closeAll()
    this.attempt++
    const {attempt} = this
    const bearerToken = bearer(await this.currentToken())
    if (attempt !== this.attempt) return
    clearTimeout(this.errorPause)
    this.errorPause = undefined

    const {props} = this
    this.opening.clear()
    const open = (kind: StreamKind, url: Text, interests: Interests) => {
      const source = EventSourceUtil.create(url, {
        bearerToken,
        interests: formatInterests(interests),
      })
      if (source) {
        this.opening.add(kind)
        source.onopen = () => this.handleOpen(kind)
        source.onerror = this.handleError
      }
      return {source, lastConnectionMs: Date.now()}
    }
    const opened = {
      group: open('group', props.groupServiceUrl, props.groupInterests),
      contest: open('contest', props.contestServiceUrl, props.contestInterests),
      clientBackend: open(
        'clientBackend',
        props.clientBackendUrl,
        props.clientBackendInterests,
      ),
    }
    for (const {source} of Object.values(this.connections)) {
      if (!source) continue
      source.onopen = source.onerror = null
      this.replaced.push(source)
    }
    this.connections = opened
    this.listenForEvents()
    if (this.opening.size === 0) this.closeReplaced()
  }

  disconnect = (then?: () => void): void => {
    this.attempt++
    clearTimeout(this.errorPause)
    this.errorPause = undefined
    this.closeAll()
    then?.()
  }

  /** After a break, whose events are lost. */
  reconnect = (): void => {
    this.hasMissedEvents = true
    this.tellReconnect()
    this.disconnect(() => start(this.connect))
  }

  /** While all is well: what is open is heard until its successor is open too. */
  private renew(): void {
    this.tellReconnect()
    start(this.connect)
  }

  private tellReconnect(): void {
    const {onReconnect} = this.props
    for (const kind of KINDS) {
      const {source, lastConnectionMs} = this.connections[kind]
      if (source && typeof onReconnect === 'function') {
        onReconnect(kind, Date.now() - lastConnectionMs)
      }
    }
  }

  /** One that opens says nothing of a server that refuses another. */
  private handleOpen(kind: StreamKind): void {
    this.opening.delete(kind)
    if (this.opening.size > 0) return
    this.closeReplaced()
    this.errorPauseMs = ERROR_PAUSE_MS
    if (this.errorPause) return
    const {onReopened, onFollowing} = this.props
    if (this.hasMissedEvents) onReopened?.()
    else if (this.unheardSince) onFollowing?.(Date.now() - this.unheardSince)
    this.hasMissedEvents = false
    this.unheardSince = undefined
  }

  handleError = (failure: StreamFailure): void => {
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
    const pause = this.errorPauseMs
    const {longestPause = LONGEST_ERROR_PAUSE_MS} = this.props
    this.errorPauseMs = Math.min(pause * 2, longestPause)
    return pause
  }

  handleAppStateChange = (phase: string): void => {
    if (phase === 'active') {
      this.isInBackground = false
      this.errorPauseMs = ERROR_PAUSE_MS
      this.armWatchdog()
      this.renew()
    }
    if (phase === 'background') {
      this.isInBackground = true
      this.hasMissedEvents = true
      clearTimeout(this.watchdog)
      this.disconnect()
    }
  }

  /** What is still open hangs on a connection that has gone. */
  private readonly handleNetworkReturn = (): void => {
    this.errorPauseMs = ERROR_PAUSE_MS
    this.reconnect()
  }

  listenForEvents = (): void =>
    this.forEachHandler((source, name, handler) =>
      source.addEventListener(name, handler),
    )

  disregardEvents = (): void =>
    this.forEachHandler((source, name, handler) =>
      source.removeEventListener(name, handler),
    )

  handleContestHeartbeatSSE = (): void => {
    this.armWatchdog()
    const {accessToken, onContestHeartbeat} = this.props
    // A token that can't be renewed stays the expiring one: answering the
    // greeting too would reconnect without end.
    const age = Date.now() - this.connections.contest.lastConnectionMs
    if (age >= GREETING_MS && expiresSoon(accessToken)) this.renew()
    if (typeof onContestHeartbeat === 'function') onContestHeartbeat()
  }

  handleContestConfig = ({data}: ServerEvent): void => {
    const body = parse(data)?.body
    const heartbeat = Array.isArray(body) ? body[0]?.heartbeat : undefined
    if (typeof heartbeat === 'number' && heartbeat > 0) {
      this.heartbeatMs = heartbeat + HEARTBEAT_MARGIN_MS
    }
  }

  /** Every other event: its parsed body goes to the callback of its name. */
  private handlersFor(kind: StreamKind) {
    const events: Record<string, {callback: keyof ListenerProps}> =
      liveEvents[kind]
    return Object.entries(events).map(([name, {callback}]) => {
      const handler = ({data}: ServerEvent) => {
        const parsed = parse(data)
        const tell = this.props[callback] as unknown
        if (parsed && typeof tell === 'function') tell(parsed.body)
      }
      return [name, handler] as const
    })
  }

  private readonly handlers = {
    group: this.handlersFor('group'),
    contest: [
      ['config', this.handleContestConfig] as const,
      ['heartbeat', this.handleContestHeartbeatSSE] as const,
      ...this.handlersFor('contest'),
    ],
    clientBackend: this.handlersFor('clientBackend'),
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
      if (!source) continue
      for (const [name, handler] of this.handlers[kind]) {
        act(source, name, handler)
      }
    }
  }

  private closeReplaced(): void {
    for (const source of this.replaced) EventSourceUtil.kill(source)
    this.replaced = []
  }

  private closeAll(): void {
    this.closeReplaced()
    this.disregardEvents()
    for (const kind of KINDS) {
      const connection = this.connections[kind]
      connection.source = EventSourceUtil.kill(connection.source)
    }
  }

  private armWatchdog(): void {
    clearTimeout(this.watchdog)
    this.watchdog = setTimeout(this.reconnect, this.heartbeatMs)
  }

  private async currentToken(): Promise<Text> {
    const {accessToken, freshAccessToken} = this.props
    if (!freshAccessToken || !expiresSoon(accessToken)) return accessToken
    return (await freshAccessToken().catch(() => undefined)) || accessToken
  }

  componentDidMount(): void {
    this.armWatchdog()
    start(this.connect)
    this.stopWatching = [
      appState.onChange(this.handleAppStateChange),
      network.onReturn(this.handleNetworkReturn),
    ]
  }

  componentDidUpdate(previous: ListenerProps): void {
    const {accessToken, groupInterests, contestInterests} = this.props
    const hasTokenArrived = !previous.accessToken && !!accessToken
    const hasNewContests = !areArrayContentsEqual(
      previous.contestInterests,
      contestInterests,
    )
    if (hasNewContests) this.unheardSince ??= Date.now()
    if (
      hasTokenArrived ||
      hasNewContests ||
      !areArrayContentsEqual(previous.groupInterests, groupInterests)
    ) {
      start(this.connect)
    }
  }

  componentWillUnmount(): void {
    this.disconnect()
    for (const stop of this.stopWatching) stop()
    clearTimeout(this.watchdog)
  }

  render() {
    return null
  }
}
