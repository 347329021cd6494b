import type {FastifyRequest} from 'fastify'

/** The address at which the app reached this server. */
export const originOf = ({protocol, host}: FastifyRequest): string =>
  `${protocol}://${host}`
