import type {Area} from '../Backend'
import {answerGraphQL} from '../graphql/graphql'
import {director} from './director'
import {eliminationOperations} from './operations'
import {eliminationPages} from './pages'

/** The live heads-or-tails game, with a back-end address of its own. */
export const elimination: Area = (app, backend) => {
  answerGraphQL(app, backend, {
    path: '/elimination/graphql',
    operations: eliminationOperations(backend),
  })
  eliminationPages(app, backend)
  director(app, backend)
}
