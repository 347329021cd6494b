import {res} from '@app/constants/res'
import {Subject} from '@app/lib/Subject'
import {resumeLiveUpdates} from '@app/loading/liveUpdates'
import {useGolfDispatch} from '@app/store'
import {start} from '@platform/async/start'
import {useEffect, useState} from 'react'
import {catchUp} from './catchUp'

const {isTabBarHidden} = res.Events

/**
 * Whether the tab bar is hidden. When it comes back, much may have changed on
 * the page that hid it.
 */
export function useHideTabs(): boolean {
  const [isHidden, setIsHidden] = useState(false)
  const dispatch = useGolfDispatch()

  useEffect(() => {
    const follow = (message: {isHidden: boolean}) => {
      setIsHidden(message.isHidden)
      if (message.isHidden !== false) return
      start(dispatch(resumeLiveUpdates()))
      start(catchUp)
    }
    Subject.subscribe(isTabBarHidden, follow)
    return () => Subject.unsubscribe(isTabBarHidden, follow)
  }, [dispatch])

  return isHidden
}
