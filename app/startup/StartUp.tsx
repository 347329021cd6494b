import {useProvided} from '@platform/values/useProvided'
import {createContext} from 'react'
import type {useBootstrap} from './useBootstrap'

type StartUp = ReturnType<typeof useBootstrap> & {
  /** Golf's first screen has been there, and others may come. */
  isOpen: boolean
  open: () => void
}

const StartUpContext = createContext<StartUp | undefined>(undefined)

export const StartUpProvider = StartUpContext.Provider

/** How the golf app's one start stands, whatever root is on display. */
export const useStartUp = () =>
  useProvided(StartUpContext, 'The golf app belongs into its page')
