import {managers} from '@services/registry/managers'

/** The configuration at this moment, for work that runs apart from any drawing. */
export const configNow = () => managers.get('configManager').getCurrentConfig()
