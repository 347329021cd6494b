import {useSyncExternalStore} from 'react'
import {texts} from '.'

/** Draws the caller anew when texts arrive. */
export const useTextChanges = () =>
  useSyncExternalStore(texts.watch, texts.version, texts.version)
