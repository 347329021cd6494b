import type {Area} from '../Backend'

/**
 * The free golf game. Requests whose path names a contest are shared with the
 * fantasy games: declare them with `{constraints: {game: 'golf'}}`. GraphQL
 * operations go to `backend.operations.add({...})`.
 */
export const golf: Area = (_app, _backend) => {}
