/*
 * Offers the self-exclusion periods and hands the chosen one to a confirmation modal. The selector
 * starts with no value, and pressing it carries the limit on as the modal's props, so this
 * component keeps no state of its own.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {openModalV2} from '@dfs/navigation/modals'
import {useI18nService} from '@dfs/useCases/useService'
import {exclusionYears} from '../choices'
import {ResponsibleGamingLimitSelector} from '../ResponsibleGamingLimitSelector'

const TEXTS = 'profile.responsibleGaming'

/** For how long players shut themselves out. Nothing is sent before it is confirmed. */
export function Exclusion() {
  const i18nService = useI18nService()
  return (
    <ResponsibleGamingLimitSelector
      title={i18nService.t(`${TEXTS}.selfExclusion`)}
      description={i18nService.t(`${TEXTS}.selfExclusionDescription`)}
      limitTitle={i18nService.t(`${TEXTS}.exclusionSubtitle`)}
      limits={exclusionYears(i18nService)}
      value={null}
      onPress={({limit}) => {
        // An empty choice stops here, so the confirmation modal opens only with a real period.
        if (!limit) return
        openModalV2({
          screen: NAVIGATION_SCREENS.RESPONSIBLE_GAMING.CONFIRM_EXCLUSION,
          props: {limit},
        })
      }}
    />
  )
}
