/*
 * Draws a top bar's icon as a button that opens the given screen in a modal. The icon name decides
 * both the picture, through `PressableIcon`, and the spoken label, through a table here.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {PressableIconTypes} from '@dfs/enums/interface'
import {openModalV2} from '@dfs/navigation/modals'
import type {ModalOptions} from '@dfs/setup/hostTypes'
import {combineStyles} from '@dfs/styles/combineStyles'
import {wp} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {isAndroid} from '@platform/device/os'
import type {ScreenName} from '@platform/navigation'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {PressableIcon} from './PressableIcon'

/**
 * A name without an entry falls back to the information label, just as `PressableIcon` falls back
 * to the "i". A new icon needs a change in both places, or it will be read out as information.
 */
const LABELS: Record<string, string | undefined> = {
  [PressableIconTypes.CONTACT_SUPPORT]: 'labels.contactSupport',
  [PressableIconTypes.SETTINGS]: 'labels.settings',
}

/** Opens a modal from a top bar. */
export function PressableIconButton({
  screen,
  iconName,
  additionalOptions,
}: {
  screen: ScreenName
  iconName?: PressableIconTypes
  /** What the opened screen gets. */
  additionalOptions?: object
}) {
  const i18nService = useI18nService()
  return (
    <PressableOpacity
      accessibilityLabel={i18nService.t(
        LABELS[iconName ?? ''] ?? 'labels.information',
      )}
      hitSlop={12}
      style={themedStyles.button}
      onPress={() =>
        openModalV2({screen, props: additionalOptions} as ModalOptions)
      }
    >
      <PressableIcon iconName={iconName} />
    </PressableOpacity>
  )
}

PressableIconButton.screenName = NAVIGATION_SCREENS.GENERAL.ICON_BUTTON

/**
 * Off Android, `isAndroid` is false and the spread adds nothing, so the button is as wide as its
 * icon.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    button: {
      alignItems: 'center',
      marginHorizontal: wp(2.5),
      ...(isAndroid && {width: wp(9)}),
    },
  },
})
