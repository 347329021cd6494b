import {res} from '@app/constants/res'
import {Subject} from '@app/lib/Subject'
import {useReloadContestData} from '@app/loading/useReloadContestData'
import {start} from '@platform/async/start'
import {useEffect, useState} from 'react'

const {isTabBarHidden} = res.Events

/**
 * Whether the tab bar is hidden. When it comes back, much may have changed on
 * the page that hid it, so each holder reloads.
 */
export function useHideTabs(): boolean {
  const [isHidden, setIsHidden] = useState(false)
  const reload = useReloadContestData()

  useEffect(() => {
    const follow = (message: {isHidden: boolean}) => {
      setIsHidden(message.isHidden)
      if (message.isHidden === false) start(reload)
    }
    Subject.subscribe(isTabBarHidden, follow)
    return () => Subject.unsubscribe(isTabBarHidden, follow)
  }, [reload])

  return isHidden
}
