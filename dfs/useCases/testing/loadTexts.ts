import {en} from '@dfs/i18n/en'
import {services} from '@dfs/services'

/** For tests that read what a player reads. */
export const loadTexts = () =>
  services.i18nService.initI18n({useLocal: true, local: {en: async () => en}})
