import {type TurboModule, TurboModuleRegistry} from 'react-native'
import {hostOf} from './hostOf'

const code = TurboModuleRegistry.get<TurboModule>('SourceCode')
const {scriptURL} = (code?.getConstants?.() ?? {}) as {scriptURL?: string}

/** The computer that the phone has its code from. */
export const computer = hostOf(scriptURL)
