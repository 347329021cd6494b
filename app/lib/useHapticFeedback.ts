/*
 * Gives a callback that stays the same until the kind changes.
 */
import {type HapticKind, pulse} from '@platform/haptics'
import {useCallback} from 'react'

export const useHapticFeedback = (kind: HapticKind = 'impactHeavy') =>
  useCallback(() => pulse(kind), [kind])
