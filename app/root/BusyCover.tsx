import {useSpinnerState} from '@services/spinner/SpinnerProvider'
import {Refreshing} from './Refreshing'

/** Drawn while any part of the app has turned the global spinner on. */
export function BusyCover() {
  const {visible} = useSpinnerState()
  return <Refreshing isRefreshing={visible} />
}
