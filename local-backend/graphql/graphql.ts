import * as v from 'valibot'
import type {Area} from '../Backend'
import {bearerOf} from '../http/bearer'
import {Refusal} from '../http/Refusal'
import {read} from '../http/read'

const Body = v.object({
  query: v.string(),
  operationName: v.string(),
  variables: v.optional(v.record(v.string(), v.unknown()), {}),
})

export const graphql: Area = (app, backend) => {
  app.post('/api/v1/graphql', async (request, reply) => {
    // An expired token is refused like anywhere else, so that the app refreshes.
    bearerOf(backend, request)
    const {query, operationName, variables} = read(Body, request.body)
    reply.header('is-graphql', 'true')
    try {
      const operation = backend.operations.get(operationName)
      if (!operation) {
        throw new Refusal(
          400,
          'clientBackend.1',
          `Unknown operation ${operationName}`,
        )
      }
      return {
        data: await operation({query, operationName, variables, request}),
      }
    } catch (error) {
      if (!(error instanceof Refusal)) throw error
      const {message, code, status} = error
      reply.status(status)
      return {errors: [{message, extensions: {code, status}}]}
    }
  })
}
