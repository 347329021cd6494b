/** What tests register for themselves, opened with anything. */
type TestScreens = Record<
  | 'balance'
  | 'broken'
  | 'deposit'
  | 'golf'
  | 'home'
  | 'host'
  | 'late'
  | 'lobby'
  | 'lost'
  | 'lost once'
  | 'page'
  | 'profile'
  | 'question'
  | 'shelf'
  | 'slow'
  | 'stalled'
  | 'tab'
  | 'waiting',
  object
>

declare module '../types' {
  interface Screens extends TestScreens {}
}

export {}
