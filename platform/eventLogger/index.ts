import type {analytics} from '@platform/analytics'
import {start} from '@platform/async/start'
import type {crashReporter, ReportedError} from '@platform/crashReporter'
import type {kochava} from '@platform/kochava'
import type {MixpanelClient} from '@platform/mixpanel'

/** What each sink's engine is. */
type Engines = {
  'crashlytics-error': typeof crashReporter
  'crashlytics-log': typeof crashReporter
  firebase: typeof analytics
  kochava: typeof kochava
  mixpanel: MixpanelClient
}
export type SinkName = keyof Engines

type Sink = {
  event?: (name: string, payload?: Record<string, unknown>) => unknown
  error?: (error: ReportedError) => unknown
  identify?: (id: string | undefined) => unknown
}

const sinkOver: {[Name in SinkName]: (engine: Engines[Name]) => Sink} = {
  'crashlytics-error': engine => ({
    error: engine.recordError,
    identify: id => engine.setUserId(id ?? ''),
  }),
  'crashlytics-log': engine => ({event: name => engine.log(name)}),
  firebase: engine => ({
    event: engine.logEvent,
    identify: id => engine.setUserId(id ?? null),
  }),
  kochava: engine => ({
    event: engine.logEvent,
    identify: id => engine.setUserId(id ?? ''),
  }),
  mixpanel: engine => ({
    event: engine.track,
    identify: id => (id ? engine.identify(id) : engine.reset()),
  }),
}

const consoleSink: Sink = {
  event: (name, payload) => console.info('event', name, payload ?? ''),
  error: error => console.warn('error', error.message),
  identify: id => console.info('identify', id),
}

let engines: Partial<Engines> = {}
let sinks = new Map<SinkName | 'console', Sink>()
let player: string | undefined

function tell(report: (sink: Sink) => unknown): void {
  for (const sink of sinks.values()) start(() => report(sink))
}

/** Every error that is caught is passed on, whatever was thrown. */
function reported(error: unknown): ReportedError {
  if (error instanceof Error) return error
  const message = (error as {message?: unknown} | null)?.message ?? error
  return message instanceof Error ? message : {message: String(message)}
}

/**
 * Hands the app's named events and errors to every vendor that listens. It
 * never throws, and nobody waits for it.
 */
export const eventLogger = {
  event(name: string, payload?: Record<string, unknown>): void {
    tell(sink => sink.event?.(name, payload))
  },

  /** An error, or a record with its `message`. */
  error(error: unknown): void {
    const report = reported(error)
    tell(sink => sink.error?.(report))
  },

  /** Who plays, or nobody; a sink that comes later is told too. */
  identify(id: string | undefined): void {
    player = id
    tell(sink => sink.identify?.(id))
  },

  /** Prints everything instead, for a run on an emulator. */
  useConsole(): void {
    engines = {}
    sinks = new Map([['console', consoleSink]])
  },

  /** A name registered again replaces its engine. */
  async registerSink<Name extends SinkName>(
    name: Name,
    engine: Engines[Name],
  ): Promise<Engines[Name]> {
    engines[name] = engine
    const sink = sinkOver[name](engine)
    sinks.set(name, sink)
    if (player) start(() => sink.identify?.(player))
    return engine
  },

  getLibrary<Name extends SinkName>(name: Name): Engines[Name] | undefined {
    return engines[name]
  },
}
