/*
 * Draws a button that leads to the wheels contest chosen by the store's selector, with the
 * contest's highest multiplier in its label. It navigates from the community root, so it needs no
 * componentId from its parent. Without such a contest nothing is drawn.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {goToMultiLineWheelsContest} from '@dfs/navigation/openers'
import {useStoreSelector} from '@dfs/store'
import {selectRecentSpinsContest} from '@dfs/store/selectors'
import {styles} from './styles'

/** From the spins of others to one of one's own. */
export function RecentSpinsFooter() {
  const contest = useStoreSelector(selectRecentSpinsContest)
  if (!contest) return null
  const {contestId, title, maxMultiplier} = contest
  return (
    <PrimaryButton
      text={{
        i18nKey: 'community.recentSpins.contestButtonDynamic',
        additionalOptions: {maxMultiplier},
      }}
      style={styles.play}
      onPress={() =>
        goToMultiLineWheelsContest({
          componentId: NAVIGATION_ROOTS.COMMUNITY,
          contestId,
          title,
        })
      }
    />
  )
}
