import {useManager} from '@services/registry/ManagersProvider'

export const useI18n = () => useManager({manager: 'i18nManager'})
