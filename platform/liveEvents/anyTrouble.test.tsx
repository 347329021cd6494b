/*
 * Drives the stream listener through seeded random trouble against a fake server, keeping a ledger
 * of what the app ought to know. A change enters `unheard` before it is sent and leaves it when
 * its callback fires, or when `onReopened` clears the whole set, since the app then loads anew.
 * `hasMissed` guards the other side: a reopening without trouble before it is noted as wrong. Each
 * round ends calm, and by then the ledger must be empty.
 */
import {appState} from '@platform/appState'
import {StreamServer, settle} from '@platform/eventStreams/testing/StreamServer'
import {network} from '@platform/network'
import {dice, seeds} from '@platform/testing/dice'
import {act, render} from '@testing-library/react-native'
import {ServerSentEventListener} from './ServerSentEventListener'

let server: StreamServer
beforeEach(() => {
  jest.useFakeTimers()
  server = new StreamServer()
  server.start()
})
afterEach(() => {
  server.stop()
  jest.restoreAllMocks()
  jest.useRealTimers()
})

const KINDS = ['group', 'contest'] as const

/**
 * Groups and contests change all the time. Their streams break, hang and are refused, while
 * the player leaves, returns and joins contests.
 */
test.each(seeds(20))(
  'after any break all is caught up once (SEED=%i)',
  async seed => {
    const {next: random, oneOf} = dice(seed)
    const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
    // Beats come often enough that the quiet stretches below aren't taken for a dead contest
    // stream; a reconnect out of mere silence would be noted as 'for nothing'.
    const beating = setInterval(
      () => server.sendEvent('heartbeat', '', 'contest'),
      10_000,
    )
    const phases = new Set<(phase: 'active' | 'background') => void>()
    jest.spyOn(appState, 'onChange').mockImplementation(listener => {
      phases.add(listener)
      return () => phases.delete(listener)
    })
    let comeOnline = () => {}
    jest.spyOn(network, 'onReturn').mockImplementation(listener => {
      comeOnline = listener
      return () => {}
    })

    let changes = 0
    /** What the server has told and the app doesn't know. */
    const unheard = new Set<string>()
    const wrong: string[] = []
    const {answer} = server
    let letGo: (() => void) | undefined
    let isAway = false
    let hasMissed = false
    let catchUps = 0
    const isBad = () => isAway || !server.answer || !!server.refusing || !!letGo
    const listener = (interests: string[]) => (
      <ServerSentEventListener
        accessToken="x.e30.x"
        groupServiceUrl="https://group.test"
        contestServiceUrl="https://contest.test"
        contestInterests={interests}
        onGroupUpdated={({groupId = ''}) => unheard.delete(groupId)}
        onContestUpdated={({contestId = ''}) => unheard.delete(contestId)}
        onReopened={() => {
          catchUps++
          const isOpen = KINDS.every(kind =>
            server.open.some(({url}) => url.includes(kind)),
          )
          if (!isOpen) wrong.push('too early')
          if (!hasMissed) wrong.push('for nothing')
          // A catch-up in the midst of trouble may need another one later, so the flag falls only
          // when nothing is wrong any more.
          hasMissed = isBad()
          unheard.clear()
        }}
      />
    )

    const view = render(listener(['c']))
    await settle()
    const steps = {
      join: () => view.rerender(listener(oneOf([['c'], ['c', 'd'], ['e']]))),
      async break() {
        hasMissed = true
        await server.close(oneOf(KINDS))
      },
      serve() {
        server.answer = oneOf([answer, undefined])
        server.refusing = oneOf([undefined, ...KINDS])
        hasMissed = true
      },
      hang() {
        if (letGo) letGo()
        // `letGo` still holds the function just called, so a second hang ends the first: held,
        // then undefined, then held again.
        letGo = letGo ? undefined : server.holdAnswers()
        hasMissed = true
      },
      look() {
        isAway = !isAway
        hasMissed = true
        for (const tell of phases) tell(isAway ? 'background' : 'active')
      },
      online() {
        hasMissed = true
        comeOnline()
      },
    }
    async function change() {
      const kind = oneOf(KINDS)
      const id = `${kind} ${changes++}`
      unheard.add(id)
      await server.sendEvent(`${kind}Updated`, {[`${kind}Id`]: id}, kind)
    }
    // The server is mended before the app returns, so that the return meets a working one; 40
    // seconds then outlast the pauses between attempts.
    async function calmDown() {
      letGo?.()
      letGo = undefined
      Object.assign(server, {answer, refusing: undefined})
      if (isAway) steps.look()
      await pass(40_000)
    }

    for (let round = 0; round < 40; round++) {
      // Counts down from a fraction: a draw of 0.4 gives 2.4, 1.4 and 0.4, thus three troubles.
      for (let trouble = random() * 6; trouble > 0; trouble--) {
        await steps[oneOf(Object.keys(steps) as (keyof typeof steps)[])]()
        if (random() < 0.5) await pass(random() * 500)
        await change()
      }
      await calmDown()
      expect({wrong, unheard: [...unheard]}).toEqual({wrong: [], unheard: []})
    }

    // One break of calm streams must give exactly one catch-up, which the rounds above can't show,
    // as they allow several.
    catchUps = 0
    await steps.break()
    await pass(60_000)
    expect({wrong, catchUps}).toEqual({wrong: [], catchUps: 1})
    clearInterval(beating)
    view.unmount()
    expect(server.open).toEqual([])
  },
)
