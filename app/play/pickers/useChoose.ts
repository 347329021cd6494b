import {lowBalance} from '@app/play/wager/stakes'
import {usePicking} from './picking'
import {useNoBalancePopup} from './useNoBalancePopup'

/** A tap opens a choice, closes it, or moves on to another one. */
export function useChoose(): (choiceId: string) => void {
  const {balance, setSelectedChoiceId} = usePicking()
  const showNoBalance = useNoBalancePopup()
  return choiceId => {
    if (lowBalance(balance)) showNoBalance()
    else {
      setSelectedChoiceId(chosen =>
        chosen === choiceId ? undefined : choiceId,
      )
    }
  }
}
