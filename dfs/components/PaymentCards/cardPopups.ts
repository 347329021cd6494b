/*
 * Builds the two popups about saved cards from translation keys, each with its keys under one
 * prefix.
 */
import {showPopup} from '@dfs/navigation/messages'

const REMOVE = 'wallet.paymentMethod.removeCard'
const CODE = 'wallet.creditCardInput.cvvInfo'

/**
 * The caller learns of a yes through remove, which hangs on the primary button alone; the cancel
 * button carries no handler.
 */
export const askToRemoveCard = (remove: () => void) =>
  showPopup({
    title: {i18nKey: `${REMOVE}.title`},
    content: {i18nKey: `${REMOVE}.content`},
    buttons: [
      {type: 'secondary', text: {i18nKey: `${REMOVE}.cancelLabel`}},
      {
        type: 'primary',
        text: {i18nKey: `${REMOVE}.okLabel`},
        onPress: remove,
      },
    ],
  })

export const explainSecurityCode = () =>
  showPopup({
    title: {i18nKey: `${CODE}.title`},
    content: {i18nKey: `${CODE}.content`},
    buttons: [{type: 'secondary', text: {i18nKey: `${CODE}.button`}}],
  })
