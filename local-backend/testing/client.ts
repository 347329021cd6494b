/*
 * Runs a whole back-end inside a test and sends it requests through Fastify's `inject`, without a
 * network. Sign-in and GraphQL helpers go through `call`, which adds a token and reads JSON
 * answers. The back-end takes its time from a clock that stands still until `pass` moves it.
 */
import tokens from '../developmentTokens.json'
import {buildServer, makeBackend} from '../server'

type Call = {
  token?: string
  body?: unknown
  headers?: Record<string, string>
}

/** A whole back-end without a port, with a clock that a test can turn. */
export function startTestBackend() {
  let clock = new Date('2026-03-12T15:00:00Z')
  // Each reader gets a copy, since a `Date` can be changed in place and would take the clock with
  // it.
  const backend = makeBackend(() => new Date(clock))
  const app = buildServer(backend)

  async function call(method: string, url: string, given: Call = {}) {
    // The default also replaces an undefined token, which is what `graphQL` passes on when it was
    // given none. An `authorization` among the headers wins over both.
    const {token = tokens.anonymous, body, headers} = given
    const response = await app.inject({
      method: method as 'GET',
      url,
      headers: {authorization: `Bearer ${token}`, ...headers},
      payload: body as object,
    })
    // An answer without a content type isn't parsed; its body is handed on as text.
    const isJson = /json/.test(String(response.headers['content-type']))
    return {
      status: response.statusCode,
      body: isJson ? response.json() : response.body,
      headers: response.headers,
    }
  }

  return {
    backend,
    call,
    pass: (ms: number) => {
      clock = new Date(clock.getTime() + ms)
    },
    signIn: async (email = 'player@pelto.test', password = 'Birdie123!') => {
      const {body} = await call('POST', '/api/v1/sessions', {
        body: {
          authentication: {type: 'email', credentials: {email, password}},
          eventInfo: {},
        },
      })
      return body as {
        userId: string
        accessToken: string
        refreshToken: string
      }
    },
    graphQL: async (
      operationName: string,
      variables: object,
      token?: string,
    ) => {
      const body = {query: `query ${operationName}`, operationName, variables}
      return call('POST', '/api/v1/graphql', {token, body})
    },
    close: () => app.close(),
  }
}
