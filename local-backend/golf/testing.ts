/*
 * Helps tests to act as a signed-in golf player and to follow what the server publishes. The
 * player signs in once and the token goes along with the later calls.
 */
import type {startTestBackend} from '../testing/client'

type Server = ReturnType<typeof startTestBackend>

/** Somebody who plays golf, and what the app asks on their behalf. */
export async function golfPlayer(server: Server, email = 'player@pelto.test') {
  const {userId, accessToken: token} = await server.signIn(email)
  // Only the body comes back, so a refusal shows in its content and not as a status or an error.
  const call = async (method: string, url: string, body?: unknown) =>
    (await server.call(method, url, {token, body})).body
  return {
    userId,
    call,
    get: (url: string) => call('GET', url),
    ask: async (operationName: string, variables: object = {}) => {
      const answer = await server.graphQL(operationName, variables, token)
      return answer.body.data
    },
    // Gives undefined when the player has no entry of that type; pass subContest for a royale.
    entry: async (contestId: string, type = 'wagering') => {
      const url = `/api/v2/contests/${contestId}/entries/users/${userId}`
      const {entries} = await call('GET', url)
      return entries.find((entry: {type: string}) => entry.type === type)
    },
    join: (code: string) =>
      call('POST', '/api/v2/users/invites/accept', {code}),
  }
}

/** The events that the server sends from now on, oldest first. */
export function listenTo({backend}: Server) {
  const heard: {kind: string; event: string; data: unknown}[] = []
  // The original is bound because it is called without its object below. The wrapper records an
  // event and passes it on, and it stays in place after the test's last look.
  const publish = backend.streams.publish.bind(backend.streams)
  backend.streams.publish = event => {
    heard.push(event)
    return publish(event)
  }
  return {
    names: (kind: string) =>
      heard.filter(event => event.kind === kind).map(({event}) => event),
    last: (name: string) => heard.findLast(({event}) => event === name)?.data,
  }
}
