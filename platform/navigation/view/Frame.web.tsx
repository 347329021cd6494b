import {FRAME} from '@platform/screen'
import type {ReactNode} from 'react'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {addPageStyles} from './pageStyles'

/**
 * All sizes follow a phone's width, so a wide window shows the app in a phone's frame.
 * The page's body is the frame; its transform keeps in it what is placed by the window,
 * as the system's modals are.
 */
addPageStyles(`
  html {
    display: flex;
    align-items: center;
    justify-content: center;
    background: #0B1B2B;
  }
  body {
    position: relative;
    width: 100%;
    height: 100%;
    max-width: ${FRAME.width}px;
    max-height: ${FRAME.height}px;
    margin: 0;
    overflow: hidden;
    background: white;
    transform: translateZ(0);
    /* As on a phone: two quick taps must not mark the words under them. */
    -webkit-user-select: none;
    user-select: none;
  }
  input, textarea {
    -webkit-user-select: text;
    user-select: text;
  }
`)

/** The browser keeps the page clear of notches and system bars. */
const INSETS = {top: 0, right: 0, bottom: 0, left: 0}

export function Frame({children}: {children: ReactNode}) {
  return (
    <SafeAreaInsetsContext value={INSETS}>{children}</SafeAreaInsetsContext>
  )
}
