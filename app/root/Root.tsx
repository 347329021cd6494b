import {App, type AppProps} from './App'
import {LiveEvents} from './LiveEvents'

/** The golf app, and with it the first thing that a player sees. */
export function Root(props: AppProps) {
  return (
    <>
      <App {...props} />
      <LiveEvents />
    </>
  )
}
