import {useReload} from '@app/loading/cardActions'
import {reloadHomeScreen} from '@app/loading/cardReloads'

/** An action that reloads every card of the home screen. */
export const useFetchHomeScreen = () => useReload(reloadHomeScreen)
