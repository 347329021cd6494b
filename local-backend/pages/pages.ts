import type {Area} from '../Backend'

/** Pages that the maker and outside vendors host. */
export const pages: Area = (_app, _backend) => {}
