/*
 * Answers GraphQL posts by operation name; the query text is handed on but not parsed here. A
 * request passes the token check, the body check, the lookup and the operation, in this order.
 * Refusals from the last two become GraphQL `errors`, while the first two throw outside the `try`.
 */
import type {FastifyInstance} from 'fastify'
import * as v from 'valibot'
import type {Area, Backend} from '../Backend'
import {bearerOf} from '../http/bearer'
import {Refusal} from '../http/Refusal'
import {read} from '../http/read'
import type {GraphQLOperations} from './operations'

/**
 * Missing `variables` become an empty object, so operations can read from them without a check;
 * `null` is refused.
 */
const Body = v.object({
  query: v.string(),
  operationName: v.string(),
  variables: v.optional(v.record(v.string(), v.unknown()), {}),
})

export const graphql: Area = (app, backend) =>
  answerGraphQL(app, backend, {
    path: '/api/v1/graphql',
    operations: backend.operations,
  })

export function answerGraphQL(
  app: FastifyInstance,
  backend: Backend,
  {path, operations}: {path: string; operations: GraphQLOperations},
): void {
  app.post(path, async (request, reply) => {
    // An expired token is refused like anywhere else, so that the app refreshes.
    bearerOf(backend, request)
    const {query, operationName, variables} = read(Body, request.body)
    reply.header('is-graphql', 'true')
    try {
      const operation = operations.get(operationName)
      if (!operation) {
        throw new Refusal(
          400,
          'clientBackend.1',
          `Unknown operation ${operationName}`,
        )
      }
      // The `await` matters: without it `data` would hold a promise, and a refusal from an
      // asynchronous operation would escape the `catch`.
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
