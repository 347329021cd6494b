/*
 * Lays out a bar in three parts: a chevron that pops the screen, a logo, and an info button that
 * opens the how-to-play modal with its rules shown. The two outer parts share `styles.side`, whose
 * equal flex keeps the logo in the middle though the icons differ in width.
 */
import rondelLogo from '@dfs/assets/wheels/rondelLogo.png'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {ChevronLeftIcon} from '@dfs/icons/interface'
import {InfoIcon} from '@dfs/icons/messages'
import {openModalV2} from '@dfs/navigation/modals'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {Navigation, useOwnBar} from '@platform/navigation'
import {Picture} from '@platform/picture'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import {styles} from './styles'

/** In place of the player's bar above the picks for the wheel. */
export function WheelsTitleBar({
  parentComponentId,
  contestId,
}: {
  /**
   * Goes to `Navigation.pop` on the back press, so it has to be the id of a component in the stack
   * that is to go back.
   */
  parentComponentId: string
  /**
   * Needed just for the modal's props; the bar itself draws nothing of the contest.
   */
  contestId: string
}) {
  const i18nService = useI18nService()
  // Read from the combined styles, so a product with its own bar height reports the same height
  // that it draws.
  useOwnBar(styles.bar.height)
  return (
    <View style={[styles.bar, styles.wheelsBar]}>
      <View style={styles.side}>
        <PressableOpacity
          accessibilityLabel={i18nService.t('wheels.back')}
          hitSlop={scaledWidth(20)}
          onPress={() => start(Navigation.pop(parentComponentId))}
        >
          <ChevronLeftIcon width={scaledWidth(14)} color={styles.icon.color} />
        </PressableOpacity>
      </View>
      <Picture source={rondelLogo} fit="contain" style={styles.logo} />
      <View style={[styles.side, styles.end]}>
        <PressableOpacity
          accessibilityLabel={i18nService.t(
            'multiLine.pickSelection.primerTitle',
          )}
          hitSlop={scaledWidth(12)}
          onPress={() =>
            openModalV2({
              screen: NAVIGATION_SCREENS.WHEELS.HOW_TO_PLAY,
              props: {
                showRules: true,
                contestId,
                contestRenderType: ContestRenderTypes.wheels,
              },
            })
          }
        >
          <InfoIcon width={scaledWidth(24)} color={styles.icon.color} />
        </PressableOpacity>
      </View>
    </View>
  )
}
