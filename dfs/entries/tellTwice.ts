import {showNagAlert} from '@dfs/navigation/messages'

/** The request reached the server twice. To be told after the success, which would hide it. */
export const tellTwice = (entryFee: number) =>
  showNagAlert({
    type: 'warning',
    i18nKey: 'pickSelection.twiceMessage',
    additionalOptions: {entryFee},
    autoDismiss: false,
    disableModalDismiss: true,
  })
