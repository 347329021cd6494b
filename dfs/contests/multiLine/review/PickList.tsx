/*
 * Lists the contest's picks from the store, each with its player header, its question and a button
 * that removes it. The stored part of the board is enough to draw a pick, so the list needs no
 * loaded contest. A change or removal goes to the store and returns as a new list.
 */
import {PickScroll} from '@dfs/contests/PickScroll'
import {removePick} from '@dfs/contests/removePick'
import {CloseIcon} from '@dfs/icons/interface'
import {useSelected} from '@dfs/store'
import {selectPickEmSelectionsData} from '@dfs/store/selectors'
import type {ContestView} from '@dfs/store/slices/pickEm'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import {MultiLineQuestion} from '../question/MultiLineQuestion'
import {playerKeysOf} from '../question/question'
import {OverUnderSectionHeader} from '../section/OverUnderSectionHeader'
import {isPlayerSection} from '../section/sectionRows'
import {styles} from './styles'

/** The picks in the order in which they were made; each can still be changed. */
export function PickList(contest: ContestView) {
  const i18nService = useI18nService()
  // The order is that of the object's keys. JavaScript keeps text keys in the order they were
  // added but puts whole numbers first, ascending: '10' added before '2' would come out as 2, 10.
  // The order of picking thus holds for ids that aren't plain numbers.
  const picked = Object.entries(
    useSelected(selectPickEmSelectionsData, contest) ?? {},
  )
  return (
    <PickScroll
      shown={picked.length}
      style={styles.picks}
      contentContainerStyle={styles.pickList}
    >
      {picked.map(([questionId, section]) => {
        // Also narrows the type: the header, the question and playerKeysOf below need a player
        // section. Entries skipped here still count in the length given to PickScroll.
        if (!isPlayerSection(section)) return null
        // Only the first question of the stored section is drawn. A missing or empty list gives
        // undefined, and the pick is then skipped.
        const [question] = section.q ?? []
        if (!question) return null

        return (
          <View key={questionId}>
            <OverUnderSectionHeader
              hidePromoHeader
              reduceHeight
              forSummary
              section={section}
            />
            <MultiLineQuestion
              forSummary
              isLastItem
              section={section}
              question={question}
              contestId={contest.contestId}
              contestRenderType={contest.contestRenderType}
              promoSection={!!section.promoData?.isPromo}
            />
            <PressableOpacity
              accessibilityLabel={i18nService.t(
                'pickSelection.multiLineReviewEntry.buttons.removePick',
              )}
              hitSlop={scaledWidth(8)}
              style={styles.remove}
              onPress={() =>
                removePick(contest, questionId, playerKeysOf(section, question))
              }
            >
              <CloseIcon width={scaledWidth(16)} color={COLORS.PRIMARY_TEXT} />
            </PressableOpacity>
          </View>
        )
      })}
    </PickScroll>
  )
}
