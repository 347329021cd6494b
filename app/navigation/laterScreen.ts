import {onDemand} from '@app/root/onDemand'
import type {screens} from './screens'

/** A screen whose code comes after the home screen's. */
export const laterScreen = (name: keyof typeof screens) =>
  onDemand(() => import('./screens').then(room => room.screens[name]))
