/*
 * Builds the greeting's content from translated texts and passes the caller's okPressed on
 * untouched, so what a press does is decided outside.
 */
import {res} from '@app/constants/res'
import {TextWrapper, type TextWrapperProps} from '@app/ui/TextWrapper'
import type {PopupContent} from '@services/popup/PopupProvider'

/**
 * The common start of the keys; the title, for one, uses
 * 'onboarding.welcomeReturningUsers.header'.
 */
const TEXTS = 'onboarding.welcomeReturningUsers'

/**
 * The shared options are spread first, so this alternateStyle wins over one of theirs.
 */
const titleSpans = {
  ...res.DynamicTextOptions,
  alternateStyle: {
    fontFamily: res.Fonts.SuperetteMedium,
    fontWeight: 'bold',
  },
} as const satisfies Partial<TextWrapperProps>

/** Greets a player who knows the game from an earlier season. */
export const returningUserPopup = (okPressed: () => void): PopupContent => ({
  modalStyle: {borderRadius: 30},
  dismissX: true,
  title: <TextWrapper i18nKey={`${TEXTS}.header`} {...titleSpans} />,
  body: <TextWrapper i18nKey={`${TEXTS}.text`} {...res.DynamicTextOptions} />,
  okButtonLabel: (
    <TextWrapper i18nKey={`${TEXTS}.okButton`} {...res.DynamicTextOptions} />
  ),
  okPressed,
})
