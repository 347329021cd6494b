// No screen uses it.

import {CountdownTimer} from '@dfs/components/CountdownTimer/CountdownTimer'
import type {QuestionStatus} from '@dfs/enums/questions'
import {AngleUp} from '@dfs/icons/AngleUp'
import {AngleDown} from '@dfs/icons/interface'
import type {I18NType} from '@dfs/setup/hostTypes'
import {useStoreSelector} from '@dfs/store'
import {selectShowAdminFeatures} from '@dfs/store/selectors'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useIsAdmin} from '@dfs/useCases/account/roles'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {Pressable, View} from 'react-native'
import {styles} from './groupStyles'
import {isCountedDown} from './isCountedDown'
import {MultiLineAdminFilter} from './MultiLineAdminFilter'
import {RenderPromoTitle} from './RenderPromoTitle'

/** Stands over the questions of one game, which it may hide. */
export function GroupedQuestionsHeader({
  game,
  groupIdentifier,
  lockBehavior,
  collapsed = false,
  collapsible = false,
  onCollapsed,
  numInGroup = 0,
  contestId,
  sectionStatus,
  isPromo = false,
  sectionTitle,
}: {
  /**
   * Its scheduled start stands in as the lock time when the lock behavior has none.
   */
  game: {scheduled: string}
  /**
   * Without it the administrator's tools stay away, as they need a group to act on.
   */
  groupIdentifier?: string
  lockBehavior?: {type: string; details?: {lockTime?: string}}
  /**
   * Owned by the parent: a press reports the opposite value through onCollapsed and changes
   * nothing here, so the parent must pass the new value back.
   */
  collapsed?: boolean
  collapsible?: boolean
  onCollapsed?: (isCollapsed: boolean) => void
  /**
   * At 0 the tools are hidden, as there is nothing to change.
   */
  numInGroup?: number
  contestId: string
  sectionStatus: QuestionStatus
  /**
   * Swaps the game's title for the promotion's, in which case sectionTitle is not shown.
   */
  isPromo?: boolean
  sectionTitle?: I18NType
}) {
  const hasAdminFeatures = useStoreSelector(selectShowAdminFeatures)
  const isAdmin = useIsAdmin()
  // Kept apart from end, because the tools below get the group's own lock time, undefined if it
  // has none, and not the scheduled start.
  const lockTime = lockBehavior?.details?.lockTime
  // A lock time of 18:30 wins over a start at 19:00; without one, 19:00 is shown.
  const end = lockTime ?? game.scheduled
  // Capitalised, so that JSX takes the variable for a component and not for a native tag.
  const Angle = collapsed ? AngleDown : AngleUp
  // A header that cannot collapse is disabled and reports no expanded state, so assistive
  // technology does not announce it as something to open. The tools need both the admin role and
  // the store's switch for admin features, while the extra style follows the switch alone.
  return (
    <Pressable
      disabled={!collapsible}
      aria-expanded={collapsible ? !collapsed : undefined}
      style={[styles.header, hasAdminFeatures && styles.withTools]}
      onPress={() => onCollapsed?.(!collapsed)}
    >
      <View style={styles.titleRow}>
        {isPromo ? (
          <RenderPromoTitle lockTime={end} />
        ) : (
          <RenderGameTitle endDate={end} sectionTitle={sectionTitle} />
        )}
        {collapsible && (
          <Angle width={scaledWidth(18)} color={COLORS.PRIMARY_TEXT} />
        )}
      </View>
      {isAdmin && hasAdminFeatures && groupIdentifier && numInGroup > 0 && (
        <MultiLineAdminFilter
          contestId={contestId}
          qgI={groupIdentifier}
          numQuestions={numInGroup}
          status={sectionStatus}
          lockTime={lockTime}
          lockBehavior={lockBehavior}
        />
      )}
    </Pressable>
  )
}

/** A game's name, and when its picks lock. */
export function RenderGameTitle({
  endDate,
  sectionTitle,
}: {
  endDate: string
  /**
   * Optional; without it the time stands alone.
   */
  sectionTitle?: I18NType
}) {
  const i18nService = useI18nService()
  // Whether to count down is decided while rendering, so the change from a written time to a timer
  // shows with the next render.
  return (
    <View style={styles.title}>
      {sectionTitle && (
        <Text style={styles.name}>{i18nService.tSSR(sectionTitle)}</Text>
      )}
      {isCountedDown(endDate) ? (
        <Text style={styles.time}>
          {i18nService.t('pickSelection.picksLockIn')}
          <CountdownTimer endDate={endDate} textStyle={styles.time} />
        </Text>
      ) : (
        <Text style={styles.time}>
          {i18nService.t('pickSelection.sectionTitles.games.time', {
            scheduled: endDate,
          })}
        </Text>
      )}
    </View>
  )
}
