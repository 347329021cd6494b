import {showPopup} from '@dfs/navigation/messages'

const TEXTS = 'pickSelection.review.unconfirmed'

/** When nobody knows yet whether the last one with the same picks was placed. */
export const askForAnotherEntry = (place: () => unknown) =>
  showPopup({
    title: {i18nKey: `${TEXTS}.title`},
    content: {i18nKey: `${TEXTS}.content`},
    buttons: [
      {type: 'secondary', text: {i18nKey: `${TEXTS}.cancelButton`}},
      {
        type: 'primary',
        text: {i18nKey: `${TEXTS}.acceptButton`},
        onPress: place,
      },
    ],
  })
