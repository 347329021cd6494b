import {isBrowser} from '@platform/device/os'

type Selected = {'aria-selected'?: boolean}

/** For a button that stays chosen. Browsers know "selected" of tabs and options only. */
export const whetherChosen = (isChosen: boolean | undefined): Selected =>
  isBrowser
    ? ({'aria-pressed': isChosen} as Selected)
    : {'aria-selected': isChosen}
