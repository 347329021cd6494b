import {managers} from '@services/registry/managers'

/** For work that starts long after the screen was drawn. */
export const currentConfig = () =>
  managers.get('configManager').getCurrentConfig()
