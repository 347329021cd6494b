/*
 * Gives a component the theme from the application part of the game's store.
 */
import {applicationSelector} from '../store/selectors'
import {useStoreSelector} from '../store/store'

export const useGetTheme = () => useStoreSelector(applicationSelector).theme
