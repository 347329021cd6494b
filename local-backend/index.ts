/*
 * Starts the back-end on `PORT`, or 8090 when that is unset, and prints where it answers.
 */
import {startBackend} from './server'

const port = Number(process.env.PORT ?? 8090)

startBackend({port, host: process.env.BACKEND_HOST}).then(
  ({url}) =>
    console.log(
      `The local back-end answers at ${url}; its e-mails and codes are at ${url}/control/outbox`,
    ),
  (error: NodeJS.ErrnoException & {port?: number}) => {
    // Only a taken port gets a friendly message; other errors stay unhandled and show their trace.
    if (error.code !== 'EADDRINUSE') throw error
    console.error(
      `Port ${error.port ?? port} is in use: stop what runs there, or set PORT to another.`,
    )
    process.exitCode = 1
  },
)
