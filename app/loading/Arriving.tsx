import {FailedContent} from '@app/ui/FailedContent'
import {Spinner} from '@app/ui/Spinner'
import {useLongWait} from './useLongWait'

/** While nobody knows yet what the player can play in. */
export function Arriving() {
  const {isTooLong, tryAgain} = useLongWait()
  return isTooLong ? <FailedContent onRetry={tryAgain} /> : <Spinner />
}
