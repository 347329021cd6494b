import type {TokenMirror} from '@services/tokens/PeltoTokenService'
import {setToken} from './slices/token'
import {store} from './store'

/** Where the kept tokens are copied to; the managers are made with it. */
export const tokenMirror: TokenMirror = {
  getToken: tokenType => store.getState().token[tokenType],
  setToken: next => {
    store.dispatch(setToken(next))
  },
}
