/*
 * Puts the review screen together: a header that can clear the picks, the list of picks, and a
 * panel that slides up beneath it. The state of the entry comes from one call of useReviewEntry
 * and is handed down to the panel, while the list gets only the contest and reads its picks from
 * the store. Loading replaces both list and panel; a failure replaces just the panel, so the picks
 * can still be seen and changed.
 */
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {SlideUp} from '@dfs/components/SlideUp/SlideUp'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {useI18nService} from '@dfs/useCases/useService'
import {type ScreenProps, useStatusBar} from '@platform/navigation'
import {View} from 'react-native'
import {usePicksInView} from '../usePicksInView'
import {EntryPanel} from './EntryPanel'
import {PickList} from './PickList'
import {ReloadEntry} from './ReloadEntry'
import {styles} from './styles'
import {useReviewEntry} from './useReviewEntry'

const TEXTS = 'pickSelection.multiLineReviewEntry'

/** Where picks become a paid entry. */
export function MultiLineReviewEntry({
  componentId,
  contestId,
  contestRenderType = ContestRenderTypes.multiLine,
}: ScreenProps & {
  contestId: string
  /**
   * When left out it becomes multiLine. The same value goes to both hooks and to the list, so that
   * they all refer to the same view of the contest.
   */
  contestRenderType?: ContestRenderTypes
}) {
  const review = useReviewEntry({componentId, contestId, contestRenderType})
  const i18nService = useI18nService()
  useStatusBar('dark')
  usePicksInView({contestId, contestRenderType})
  // While isBusy is set, the list and the panel ignore touches through the resting style.
  const {isBusy, isLoading, clearAll} = review
  return (
    <View style={styles.screen}>
      <ModalHeader
        showLogo
        componentId={componentId}
        logoSubtitle={{i18nKey: `${TEXTS}.title`}}
        rightButton={{
          icon: (
            <TextWrapper
              interceptTouch
              i18nKey={`${TEXTS}.clearPicks`}
              style={styles.clear}
            />
          ),
          accessibilityLabel: i18nService.t(`${TEXTS}.clearAll`),
          onPress: () => {
            // The header lies outside the view that ignores touches while busy, so it needs its
            // own check. Without it, the picks could be cleared while they are being placed.
            if (!isBusy) clearAll()
          },
        }}
      />
      {isLoading ? (
        <View style={styles.waiting}>
          <LoadingSpinner loading />
        </View>
      ) : (
        // What is being placed stays as it was sent.
        <View style={[styles.entry, isBusy && styles.resting]}>
          <PickList
            contestId={contestId}
            contestRenderType={contestRenderType}
          />
          <SlideUp isShown style={styles.slide}>
            {review.hasFailed ? (
              <ReloadEntry
                isLoading={review.isReading}
                onPress={review.retry}
              />
            ) : (
              <EntryPanel review={review} />
            )}
          </SlideUp>
        </View>
      )}
    </View>
  )
}

// The name is a property of the component function, set when the module loads, so it can be read
// without rendering the screen.
MultiLineReviewEntry.screenName = NAVIGATION_SCREENS.MULTI_LINE.REVIEW_ENTRY
