import {lowBalance} from '@app/play/wager/stakes'
import {keyboard} from '@platform/keyboard'
import {usePicking} from './picking'
import {useNoBalancePopup} from './useNoBalancePopup'

/** A tap opens a choice, closes it, or moves on to another one. */
export function useChoose(): (choiceId: string) => void {
  const {balance, setSelectedChoiceId} = usePicking()
  const showNoBalance = useNoBalancePopup()
  return choiceId => {
    // That of the search would lie over the panel.
    keyboard.dismiss()
    if (lowBalance(balance)) showNoBalance()
    else {
      setSelectedChoiceId(chosen =>
        chosen === choiceId ? undefined : choiceId,
      )
    }
  }
}
