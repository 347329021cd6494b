/*
 * Keeps a table of functions by operation name, which is filled through `add` and read by
 * `answerGraphQL` for each request.
 */
import type {FastifyRequest} from 'fastify'

export type GraphQLRequest = {
  query: string
  operationName: string
  variables: Record<string, unknown>
  /** For `playerOf` and its kin. */
  request: FastifyRequest
}

export type GraphQLOperation = (request: GraphQLRequest) => unknown

export type GraphQLOperations = {
  add(operations: Record<string, GraphQLOperation>): void
  get(name: string): GraphQLOperation | undefined
}

/** Answers are made by operation name: there is no schema. */
export function makeOperations(): GraphQLOperations {
  const known = new Map<string, GraphQLOperation>()
  return {
    add(operations) {
      for (const [name, operation] of Object.entries(operations)) {
        // Without this the later function would silently replace the earlier one. Names added
        // before the clash stay in the table.
        if (known.has(name)) throw new Error(`Two operations named ${name}`)
        known.set(name, operation)
      }
    },
    get: name => known.get(name),
  }
}
