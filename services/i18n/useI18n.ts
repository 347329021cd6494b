/*
 * Calls useTextChanges on each render, then returns the shared i18nManager.
 */
import {useTextChanges} from '@platform/texts/useTextChanges'
import {managers} from '@services/registry/managers'

export function useI18n() {
  useTextChanges()
  return managers.get('i18nManager')
}
