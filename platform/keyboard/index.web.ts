import type {Keyboard, KeyboardFrame, KeyboardMoment} from './types'

export type {KeyboardFrame, KeyboardMoment, KeyboardMove} from './types'

const takesText = (target: unknown) =>
  target instanceof HTMLTextAreaElement ||
  (target instanceof HTMLInputElement &&
    !['button', 'checkbox', 'file', 'radio', 'range'].includes(target.type))

/** What a phone's browser covers; nothing on a desk. */
function frame(): KeyboardFrame {
  const visible = window.visualViewport?.height ?? window.innerHeight
  return {screenY: visible, height: Math.max(0, window.innerHeight - visible)}
}

const EVENTS: Record<KeyboardMoment, 'focusin' | 'focusout'> = {
  willShow: 'focusin',
  didShow: 'focusin',
  willHide: 'focusout',
  didHide: 'focusout',
}

/** A browser tells nothing of its keyboard, so a field with the focus counts. */
export const keyboard: Keyboard = {
  dismiss() {
    const {activeElement} = document
    if (takesText(activeElement)) (activeElement as HTMLElement).blur()
  },

  dismissBeside({target}) {
    if (!takesText(target)) keyboard.dismiss()
  },

  on(moment, listener) {
    const tell = (event: FocusEvent) => {
      if (!takesText(event.target)) return
      // From one field to the next the keyboard stays.
      if (takesText(event.relatedTarget)) return
      const isHiding = EVENTS[moment] === 'focusout'
      const hidden = {screenY: window.innerHeight, height: 0}
      listener({to: isHiding ? hidden : frame()})
    }
    document.addEventListener(EVENTS[moment], tell)
    return () => document.removeEventListener(EVENTS[moment], tell)
  },
}
