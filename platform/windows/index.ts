import {inTurn} from './inTurn'

/** A phone shows the app in one window only; a browser may show it in several. */
export const windows = {
  /** One at a time in all windows together. */
  alone: inTurn,

  /** Loads this window from its start; nobody waits for the end of that. */
  async startAnew(): Promise<void> {},

  /** Takes over a version that has come out while this one runs. */
  async update(): Promise<void> {},
}
