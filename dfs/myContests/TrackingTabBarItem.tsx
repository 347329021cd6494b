/*
 * Draws one tab with its translated label and its icon. It doesn't know whether it was chosen
 * until the parent says so: a press calls onPress, and the parent answers with a new activeTab.
 */
import {TabItem} from '@dfs/components/TabBars/TabItem'
import {TrackingTabEnum} from '@dfs/enums/entries'
import {TrophyIcon} from '@dfs/icons/game'
import {History} from '@dfs/icons/historyTab'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {SweatIcon, TicketIcon} from './tabIcons'

const {MY_ENTRIES, SWEATS, RECENT_WINS, OPEN_CONTESTS, CONTEST_HISTORY} =
  TrackingTabEnum

/**
 * The icon of each tab and its width before scaling. The keys also limit which tabs the type prop
 * accepts, so a new tab needs an entry here first.
 */
const ICONS = {
  [MY_ENTRIES]: [TicketIcon, 20],
  [SWEATS]: [SweatIcon, 15],
  [RECENT_WINS]: [TrophyIcon, 20],
  [OPEN_CONTESTS]: [TicketIcon, 20],
  [CONTEST_HISTORY]: [History, 18.33],
} as const

/** A tab over the player's entries. */
export function TrackingTabBarItem({
  type,
  activeTab,
  onPress,
}: {
  type: keyof typeof ICONS
  activeTab?: TrackingTabEnum
  onPress: () => void
}) {
  const i18nService = useI18nService()
  // Without an activeTab no tab is active, and the icon takes the secondary color.
  const isActive = type === activeTab
  const [Icon, width] = ICONS[type]
  return (
    <TabItem
      isActive={isActive}
      text={i18nService.t(`tracking.tabBar.${type}`)}
      icon={
        <Icon
          width={scaledWidth(width)}
          color={isActive ? COLORS.PRIMARY_TEXT : COLORS.SECONDARY_TEXT}
        />
      }
      onPress={onPress}
    />
  )
}
