import {start} from '@platform/async/start'
import type {
  Appearance,
  ButtonPress,
  ModalDismissal,
  TabSelection,
} from './types'

type EventRecords = {
  appLaunched: undefined
  buttonPressed: ButtonPress
  didAppear: Appearance
  didDisappear: Appearance
  modalDismissed: ModalDismissal
  modalDismissalAttempted: {componentId: string}
  bottomTabSelected: TabSelection
}

type Listener<Name extends keyof EventRecords> = (
  event: EventRecords[Name],
) => void

const listeners: {[Name in keyof EventRecords]: Listener<Name>[]} = {
  appLaunched: [],
  buttonPressed: [],
  didAppear: [],
  didDisappear: [],
  modalDismissed: [],
  modalDismissalAttempted: [],
  bottomTabSelected: [],
}

function on<Name extends keyof EventRecords>(name: Name) {
  return (listener: Listener<Name>): (() => void) => {
    const list: Listener<Name>[] = listeners[name]
    // Of its own, so that a listener added twice is removed once.
    const entry: Listener<Name> = event => listener(event)
    list.push(entry)
    return () => {
      const index = list.indexOf(entry)
      if (index >= 0) list.splice(index, 1)
    }
  }
}

/** In the order in which the listeners came. */
export function emit<Name extends keyof EventRecords>(
  name: Name,
  event: EventRecords[Name],
): void {
  for (const listener of [...listeners[name]]) {
    // A launch that fails must be seen; any other listener must not stop the rest.
    if (name === 'appLaunched') listener(event)
    else start(() => listener(event))
  }
}

/** Each gives back what removes the listener again. */
export const events = {
  /** May come more than once in a run. */
  onAppLaunched: on('appLaunched'),
  onButtonPressed: on('buttonPressed'),
  onDidAppear: on('didAppear'),
  onDidDisappear: on('didDisappear'),
  onModalDismissed: on('modalDismissed'),
  onModalDismissalAttempted: on('modalDismissalAttempted'),
  onBottomTabSelected: on('bottomTabSelected'),
}
