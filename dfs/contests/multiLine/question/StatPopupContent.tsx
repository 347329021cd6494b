/*
 * Draws an info icon that opens a popup with the question's own explanation and a button to
 * dismiss it. Without a statPopup it draws nothing, so a caller can include it for any question.
 */
import {ButtonTypes} from '@dfs/enums/interface'
import {InfoIcon} from '@dfs/icons/messages'
import {showPopup} from '@dfs/navigation/messages'
import type {MinimalQuestion} from '@dfs/services/clientBackend/multiLine'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import type {StyleProp, ViewStyle} from 'react-native'
import {styles} from './styles'

/**
 * Made once and shared as the default. Given iconProps replace it as a whole, so they need both
 * width and color.
 */
const ICON = {width: scaledWidth(16), color: COLORS.SECONDARY_TEXT}

/** Explains how a statistic is counted. */
export function StatPopupContent({
  statPopup,
  containerStyle,
  iconProps = ICON,
}: {
  statPopup: MinimalQuestion['statPopup']
  containerStyle?: StyleProp<ViewStyle>
  iconProps?: {width: number; color: string}
}) {
  const i18nService = useI18nService()
  // This return has to stay below useI18nService, because React needs the same hooks in the same
  // order on every render.
  if (!statPopup) return null
  const {title, subTitle, table, body} = statPopup
  return (
    <PressableOpacity
      accessibilityLabel={i18nService.t(
        'multiLine.pickSelection.aboutStatistic',
      )}
      hitSlop={scaledWidth(5)}
      style={[styles.about, containerStyle]}
      onPress={() =>
        showPopup({
          title,
          content: subTitle,
          table,
          body,
          buttons: [
            {
              type: ButtonTypes.PRIMARY,
              text: {i18nKey: 'statPopups.dismissButton'},
            },
          ],
        })
      }
    >
      <InfoIcon {...iconProps} />
    </PressableOpacity>
  )
}
