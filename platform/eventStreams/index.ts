export {EventSourceUtil, type EventStream} from './EventSourceUtil'
export {
  ReconnectingEventSource,
  type SourceEvent,
} from './ReconnectingEventSource'
export type {ServerEvent, StreamFailure} from './readEvents'
