/*
 * Shows its own name where the web view screen belongs.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {placeholder} from './placeholder'

export const GenericWebView = placeholder(
  NAVIGATION_SCREENS.GENERAL.WEBVIEW,
  'GenericWebView',
)
