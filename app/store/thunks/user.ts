import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import {setUser} from '../slices/user'
import type {GolfThunk} from '../store'

export const fetchUser = (): GolfThunk => async dispatch => {
  const {user} = await answered(managers.get('userManager').getUser())
  if (user) dispatch(setUser({user}))
}
