import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {COLORS} from '@dfs/styles/colors'
import type {Options} from '@platform/navigation'

export function background(color: string) {
  return {color: {dark: color, light: color}}
}

/** A text in place of the logo; nothing without one. */
export function titleOverride(
  title: string | undefined,
  color?: string,
): Options | undefined {
  if (!title) return undefined
  return {
    topBar: {
      title: {
        component: {
          name: NAVIGATION_SCREENS.ONBOARDING.TOP_BAR_TEXT,
          passProps: {overrideText: title, color},
        },
      },
    },
  }
}

/** For the screens that administrators open from their dashboard. */
export function adminDashboardOptions({title}: {title: string}): Options {
  return {
    bottomTabs: {visible: false},
    topBar: {
      ...titleOverride(title, COLORS.TERTIARY_TEXT)?.topBar,
      background: background(COLORS.BRAND_SECONDARY),
    },
  }
}
