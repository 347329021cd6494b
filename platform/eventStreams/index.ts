export {Pauses} from './Pauses'
export {
  ReconnectingEventSource,
  type SourceEvent,
} from './ReconnectingEventSource'
export type {ServerEvent, StreamFailure} from './readEvents'
export {SeamlessStream} from './SeamlessStream'
