import {FRAME, magnification} from '@platform/screen'
import type {ReactNode} from 'react'
import {Dimensions} from 'react-native'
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
    flex: none;
    width: calc(100% / var(--magnification, 1));
    height: calc(100% / var(--magnification, 1));
    max-width: calc(${FRAME.width}px / var(--magnification, 1));
    max-height: calc(${FRAME.height}px / var(--magnification, 1));
    margin: 0;
    overflow: hidden;
    background: white;
    transform: translateZ(0) scale(var(--magnification, 1));
    /* As on a phone: two quick taps must not mark the words under them. */
    -webkit-user-select: none;
    user-select: none;
  }
  input, textarea {
    -webkit-user-select: text;
    user-select: text;
  }
`)

function fitWindow(): void {
  const {style} = document.documentElement
  style.setProperty('--magnification', `${magnification()}`)
}

if (typeof document !== 'undefined') {
  Dimensions.addEventListener('change', fitWindow)
}

/** The browser keeps the page clear of notches and system bars. */
const INSETS = {top: 0, right: 0, bottom: 0, left: 0}

export function Frame({children}: {children: ReactNode}) {
  return (
    <SafeAreaInsetsContext value={INSETS}>{children}</SafeAreaInsetsContext>
  )
}
