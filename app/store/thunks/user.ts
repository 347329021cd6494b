/*
 * Reads the player through the user manager and stores them; the single user passes through
 * playerNews.read as a one-element array and is unpacked for setUser.
 */
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import {required} from '@services/shared/required'
import {playerNews} from '../news'
import {setUser} from '../slices/user'
import type {GolfThunk} from '../store'

export const fetchUser = (): GolfThunk => async dispatch => {
  await playerNews.read(
    async () => {
      const {user} = await answered(managers.get('userManager').getUser())
      return [required(user)]
    },
    ([user]) => dispatch(setUser({user})),
  )
}
