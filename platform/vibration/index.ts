import {Vibration} from 'react-native'

/** Once, for as long as the system likes. */
export const vibrate = (): void => Vibration.vibrate()
