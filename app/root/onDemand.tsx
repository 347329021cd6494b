import {Spinner} from '@app/ui/Spinner'
import {eventLogger} from '@platform/eventLogger'
import {
  type ComponentType,
  type FunctionComponent,
  useCallback,
  useEffect,
  useReducer,
  useState,
} from 'react'
import {LoadFailure} from './LoadFailure'

type OnDemand<Props> = FunctionComponent<Props> & {
  /** Fetches the code before the component is shown, and again then if it doesn't come. */
  preload: () => unknown
}

/**
 * A component whose code comes when it is first shown. If it doesn't come, the
 * player may try again.
 */
export function onDemand<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  /** For a part that draws nothing, neither while it loads. */
  Failure?: ComponentType<{onRetry: () => void}>,
): OnDemand<Props> {
  let Loaded: ComponentType<Props> | undefined
  let loading: Promise<void> | undefined

  function fetchCode(): Promise<void> {
    loading ??= load()
      .then(component => {
        Loaded = component
      })
      .finally(() => {
        loading = undefined
      })
    return loading
  }

  function Shown(props: Props) {
    const [hasFailed, setHasFailed] = useState(false)
    const [, redraw] = useReducer((count: number) => count + 1, 0)
    const show = useCallback(() => {
      setHasFailed(false)
      fetchCode().then(redraw, error => {
        setHasFailed(true)
        eventLogger.error(error)
      })
    }, [])
    // As it was drawn: by now the code may have come.
    const isMissing = !Loaded
    useEffect(() => {
      if (isMissing) show()
    }, [isMissing, show])

    if (Loaded) return <Loaded {...props} />
    if (Failure) return hasFailed ? <Failure onRetry={show} /> : null
    return hasFailed ? <LoadFailure onRetry={show} /> : <Spinner />
  }
  return Object.assign(Shown, {preload: () => fetchCode().catch(() => {})})
}
