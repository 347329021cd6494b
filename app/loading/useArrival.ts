import {useRedux} from '@app/store'
import {selectIsArriving} from '@app/store/selectors'
import type {ReadState} from '@app/ui/together'
import {useLongWait} from './useLongWait'

/** What the player can play in, which comes by several reads, as if it were one. */
export function useArrival(): ReadState {
  const isArriving = useRedux(selectIsArriving)
  const {isTooLong, tryAgain} = useLongWait(isArriving)
  return {
    isLoading: isArriving && !isTooLong,
    isReading: false,
    hasFailed: isArriving && isTooLong,
    readNow: tryAgain,
  }
}
