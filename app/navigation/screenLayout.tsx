import {catchUp} from '@app/live/catchUp'
import {store} from '@app/store'
import {start} from '@platform/async/start'
import {Boundary} from '@platform/boundary'
import {ScreenFailure} from '@platform/boundary/ScreenFailure'
import debounce from 'lodash/debounce'
import {type ReactElement, useEffect, useReducer, useState} from 'react'

type Given = {
  navigation: {canGoBack: () => boolean; goBack: () => void}
  children: ReactElement
}

/** In milliseconds. Records that are read together come one by one. */
const QUIET = 300
const LONGEST_WAIT = 10_000

/** Of every navigator: a screen or tab that fails leaves the others as they are. */
export const screenLayout = (given: Given) => <ScreenBoundary {...given} />

function ScreenBoundary({navigation, children}: Given) {
  const {isReading, news, readAgain} = useReading()
  return (
    <Boundary
      subject={news}
      fallback={retry => (
        <ScreenFailure
          isRetrying={isReading}
          onRetry={() => {
            retry()
            readAgain()
          }}
          onLeave={navigation.canGoBack() ? navigation.goBack : undefined}
        />
      )}
    >
      {children}
    </Boundary>
  )
}

/** What broke a screen may be stored, so it is read again; `news` counts what has come. */
function useReading() {
  const [isReading, setIsReading] = useState(false)
  const [news, countNews] = useReducer((count: number) => count + 1, 0)

  useEffect(() => {
    if (!isReading) return
    start(catchUp)
    const hear = debounce(countNews, QUIET)
    const stop = store.subscribe(hear)
    const timer = setTimeout(setIsReading, LONGEST_WAIT, false)
    return () => {
      stop()
      hear.cancel()
      clearTimeout(timer)
    }
  }, [isReading])

  return {isReading, news, readAgain: () => setIsReading(true)}
}
