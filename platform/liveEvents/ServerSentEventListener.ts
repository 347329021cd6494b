import {appState} from '@platform/appState'
import {inTime} from '@platform/async/inTime'
import {start} from '@platform/async/start'
import {
  Pauses,
  SeamlessStream,
  type ServerEvent,
  type StreamFailure,
} from '@platform/eventStreams'
import {withoutNulls} from '@platform/http/withoutNulls'
import {network} from '@platform/network'
import {expiresSoon, hasEnded} from '@platform/tokens/claims'
import {fromJSON} from '@platform/values/fromJSON'
import {Component} from 'react'
import {
  type ContestCallbacks,
  type GroupCallbacks,
  liveEvents,
  type StreamKind,
} from './events'
import {Heartbeat} from './Heartbeat'
import {areArrayContentsEqual, formatInterests} from './interests'

type Text = string | null | undefined
type Interests = readonly string[] | null | undefined
type Events = Record<string, {callback: keyof ListenerProps}>
type Tell = (body: object) => unknown

export type ListenerProps = {
  /** Carried by the streams; without it nothing connects. */
  accessToken?: Text
  /**
   * Asked when the token at hand ends soon, or was refused. It is the one renewal that
   * the app's requests wait for too: a refresh token may be good for one use only.
   */
  freshAccessToken?: (refused?: string) => Promise<Text>
  groupServiceUrl?: Text
  groupInterests?: Interests
  contestServiceUrl?: Text
  contestInterests?: Interests
  clientBackendUrl?: Text
  clientBackendInterests?: Interests
  onContestHeartbeat?: () => unknown
  /** Before a reconnect, for each open stream, with its age in milliseconds. */
  onReconnect?: (kind: StreamKind, age: number) => unknown
  /** What happens from now on is told to nobody. */
  onBreak?: () => unknown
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

export type Connections = Record<StreamKind, SeamlessStream>

const KINDS = ['group', 'contest', 'clientBackend'] as const
const ERROR_PAUSE_MS = 300
/** A heartbeat so soon after connecting is the server's greeting. */
const GREETING_MS = 1000
/** A token that ends soon is good enough then: what is missed meanwhile may be a whole round. */
const LONGEST_RENEWAL_MS = 3000

function bearer(token: Text): string {
  if (!token) return ''
  return /^bearer /i.test(token) ? token : `Bearer ${token}`
}

/**
 * Keeps the back-end's live-event streams open while it is mounted, and hands each event's
 * body to the callback of its name. It draws nothing.
 *
 * After any break, however short and whenever it comes, the app hears of it once: as soon
 * as all streams are open.
 */
export class ServerSentEventListener extends Component<ListenerProps> {
  private readonly streams: Connections = {
    group: this.streamOf('group'),
    contest: this.streamOf('contest'),
    clientBackend: this.streamOf('clientBackend'),
  }
  /** Nothing while all is heard. Until the first break, only what is new wasn't. */
  private unheard: {since: number; isBreak: boolean} | undefined = {
    since: Date.now(),
    isBreak: false,
  }
  private readonly pauses = new Pauses(ERROR_PAUSE_MS, this.props.longestPause)
  private pause: ReturnType<typeof setTimeout> | undefined
  private readonly heartbeat = new Heartbeat(() => this.handleSilence())
  private isInBackground = appState.current() === 'background'
  /** The token that the newest streams were asked for with. */
  private carried: Text
  /**
   * The first that the server has refused since all streams were open. Only this one is
   * renewed for it: a server may refuse every token.
   */
  private refused: Text
  /** Counts connects and closes; a connect that is no longer the last gives up. */
  private attempt = 0
  /** The one whose streams are there. */
  private connected = 0
  private stopWatching: (() => void)[] = []

  private streamOf(kind: StreamKind): SeamlessStream {
    const events: Events = liveEvents[kind]
    const ownEvents = kind === 'contest' ? ['config', 'heartbeat'] : []
    return new SeamlessStream({
      events: [...ownEvents, ...Object.keys(events)],
      onOpen: () => this.handleOpen(),
      onEvent: event => this.handleEvent(event, events),
      onBreak: (failure, hasSuccessor) => {
        this.props.onConnectionFailed?.(failure, this.props, this.streams)
        if (failure.status === 401) this.refused ??= this.carried
        if (hasSuccessor) this.miss()
        else this.handleBreak()
      },
    })
  }

  /** While all is well, nothing is lost by it. */
  private async connect(): Promise<void> {
    // Coming back to the foreground connects anyway.
    if (!this.props.accessToken || this.isInBackground) return this.close()
    this.attempt++
    const {attempt} = this
    const token = await this.currentToken()
    if (attempt !== this.attempt) return
    this.connected = attempt
    this.carried = token
    this.endPause()
    const {props, streams} = this
    const {patience} = this.pauses
    const options = (interests: Interests) => ({
      bearerToken: bearer(token),
      interests: formatInterests(interests),
      patience,
    })
    streams.group.connect(props.groupServiceUrl, options(props.groupInterests))
    streams.contest.connect(
      props.contestServiceUrl,
      options(props.contestInterests),
    )
    streams.clientBackend.connect(
      props.clientBackendUrl,
      options(props.clientBackendInterests),
    )
  }

  private close(): void {
    this.attempt++
    this.endPause()
    for (const kind of KINDS) this.streams[kind].close()
  }

  private handleOpen(): void {
    // Their successors may follow other contests.
    if (this.connected !== this.attempt) return
    if (!KINDS.every(kind => this.streams[kind].isHeard)) return
    this.pauses.opened()
    this.refused = undefined
    const {unheard} = this
    this.unheard = undefined
    if (unheard?.isBreak) this.props.onReopened?.()
    else if (unheard) this.props.onFollowing?.(Date.now() - unheard.since)
  }

  private miss(): void {
    this.unheard = {since: Date.now(), isBreak: true}
    this.props.onBreak?.()
  }

  /**
   * All streams reopen together. Were each failure to reopen them on its own, two that fail
   * at different moments would multiply the reconnects.
   */
  private handleBreak(): void {
    this.miss()
    this.pause ??= setTimeout(() => this.reopen(), this.pauses.take())
  }

  /** What is still open may hang on a connection that has gone. */
  private reopen(): void {
    this.miss()
    this.tellReconnect()
    this.close()
    start(this.connect())
  }

  private renew(): void {
    this.tellReconnect()
    start(this.connect())
  }

  private tellReconnect(): void {
    for (const kind of KINDS) {
      const {isWanted, age} = this.streams[kind]
      if (isWanted) this.props.onReconnect?.(kind, age)
    }
  }

  private endPause(): void {
    clearTimeout(this.pause)
    this.pause = undefined
  }

  private readonly handlePhase = (phase: string): void => {
    if (phase === 'background') {
      this.isInBackground = true
      this.close()
    }
    if (phase !== 'active') return
    const wasAway = this.isInBackground
    this.isInBackground = false
    this.pauses.restart()
    this.heartbeat.awaitNext()
    if (wasAway) this.reopen()
    else this.renew()
  }

  private handleEvent({type, data}: ServerEvent, events: Events): void {
    const body = withoutNulls(fromJSON(data)) ?? {}
    if (type === 'heartbeat') this.handleHeartbeat()
    else if (type === 'config') this.heartbeat.announce(body)
    else if (typeof body === 'object') {
      if (!this.unheard) this.pauses.restart()
      const tell = this.props[events[type]!.callback] as Tell | undefined
      tell?.(body)
    }
  }

  private handleHeartbeat(): void {
    this.heartbeat.awaitNext()
    const {accessToken, onContestHeartbeat} = this.props
    // A token that can't be renewed stays the expiring one: answering the
    // greeting too would reconnect without end.
    const {age} = this.streams.contest
    if (age >= GREETING_MS && expiresSoon(accessToken)) this.renew()
    onContestHeartbeat?.()
  }

  private handleSilence(): void {
    const {group, contest, clientBackend} = this.streams
    // The others have no heartbeat.
    if (contest.isWanted) this.reopen()
    // The addresses may have come late.
    else if (!group.isWanted && !clientBackend.isWanted) start(this.connect())
  }

  private async currentToken(): Promise<Text> {
    const {accessToken, freshAccessToken} = this.props
    const isRefused = !!accessToken && accessToken === this.refused
    if (!freshAccessToken || !(isRefused || expiresSoon(accessToken))) {
      return accessToken
    }
    const renewal = freshAccessToken(isRefused ? accessToken : undefined).catch(
      () => undefined,
    )
    const fresh =
      isRefused || hasEnded(accessToken)
        ? renewal
        : inTime(renewal, LONGEST_RENEWAL_MS, undefined)
    return (await fresh) || accessToken
  }

  componentDidMount(): void {
    this.heartbeat.awaitNext()
    start(this.connect())
    this.stopWatching = [
      appState.onChange(this.handlePhase),
      network.onReturn(() => {
        this.pauses.restart()
        this.reopen()
      }),
      // The streams may not notice for long.
      network.onChange(({isConnected}) => {
        if (isConnected === false) this.handleBreak()
      }),
    ]
  }

  componentDidUpdate(previous: ListenerProps): void {
    const {accessToken, groupInterests, contestInterests} = this.props
    const hasNewContests = !areArrayContentsEqual(
      previous.contestInterests,
      contestInterests,
    )
    if (hasNewContests) this.unheard ??= {since: Date.now(), isBreak: false}
    if (
      hasNewContests ||
      (!previous.accessToken && accessToken) ||
      !areArrayContentsEqual(previous.groupInterests, groupInterests)
    ) {
      start(this.connect())
    }
  }

  componentWillUnmount(): void {
    this.close()
    for (const stop of this.stopWatching) stop()
    this.heartbeat.stop()
  }

  render() {
    return null
  }
}
