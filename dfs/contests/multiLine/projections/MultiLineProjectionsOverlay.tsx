/*
 * Shows the lines of one question as separate rows in a drawer, so that the player can pick from
 * any of them. The question is asked for by id, with the stored copy from the caller to draw from
 * in the meantime. A press on a choice closes the drawer, and so does finding out that the
 * question has gone, which also raises a warning.
 */
import {Drawer} from '@dfs/components/Drawer/Drawer'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ContestRenderTypes} from '@dfs/enums/contests'
import type {QuestionStatus} from '@dfs/enums/questions'
import {showNagAlert} from '@dfs/navigation/messages'
import type {MinimalQuestion} from '@dfs/services/clientBackend/multiLine'
import {scaledWidth} from '@dfs/styles/size'
import {useGetMultiLineQuestion} from '@dfs/useCases/contests/useGetMultiLineQuestion'
import {useDrawerOverlay} from '@dfs/useCases/screen/useDrawerOverlay'
import {useI18nService} from '@dfs/useCases/useService'
import {isFinal} from '@platform/http/refusals'
import {type ScreenProps, useNavigation} from '@platform/navigation'
import {ScrollView} from '@platform/primitives'
import {isDefined} from '@platform/values/isDefined'
import {useEffect} from 'react'
import {View} from 'react-native'
import {MultiLineQuestion} from '../question/MultiLineQuestion'
import {withLine} from '../question/question'
import {OverUnderSectionHeader} from '../section/OverUnderSectionHeader'
import type {PlayerSection} from '../section/sectionRows'
import {styles} from './styles'

/** All lines of one question, in a drawer over the picks. */
export function MultiLineProjectionsOverlay({
  contestId,
  contestRenderType = ContestRenderTypes.multiLine,
  section,
  question: storedQuestion,
  status,
}: ScreenProps & {
  contestId: string
  /**
   * Must match the contest the drawer was opened from, since picks are recorded by contest and
   * render type together.
   */
  contestRenderType?: ContestRenderTypes
  section: PlayerSection
  question: MinimalQuestion
  status: QuestionStatus
}) {
  const i18nService = useI18nService()
  const {dismissOverlay} = useNavigation()
  const drawer = useDrawerOverlay({dismissOverlay})
  const {dismiss} = drawer
  const {question, error} = useGetMultiLineQuestion({
    contestId,
    questionId: storedQuestion._id,
    questionStatus: status,
    storedQuestion,
  })

  // Only a final refusal or a missing question counts as gone. Any other error leaves the drawer
  // open with the question at hand.
  const hasGone = isFinal(error) || !question
  // Closing and warning are side effects, so they wait for the render to end. They run once when
  // hasGone turns true, as long as dismiss stays the same function.
  useEffect(() => {
    if (!hasGone) return
    dismiss()
    showNagAlert({
      type: 'warning',
      i18nKey: 'pickSelection.errors.questionNoLongerAvailable',
      autoDismiss: true,
    })
  }, [hasGone, dismiss])

  const shown = question ?? storedQuestion
  // Each row gets a copy of the question with a single line, so pci has to be 0: an index of 2
  // would point at nothing in a list of one. The title takes that line's value too. With
  // renderSelection off, a row keeps its own line and may show a lock for a missing side.
  return (
    <Drawer
      drawer={drawer}
      title={i18nService.t('multiLine.pickSelection.alternateProjections')}
      head={<OverUnderSectionHeader section={section} />}
      corner={scaledWidth(24)}
    >
      <View style={styles.body}>
        <ScrollView contentContainerStyle={styles.lines}>
          {shown.c.filter(isDefined).map((line, index, lines) => (
            <MultiLineQuestion
              // biome-ignore lint/suspicious/noArrayIndexKey: two lines may have one value
              key={`${index}-${line.l}`}
              section={section}
              question={{
                ...shown,
                qT: withLine(shown.qT, line.l),
                c: [line],
                pci: 0,
              }}
              contestId={contestId}
              contestRenderType={contestRenderType}
              status={status}
              renderSelection={false}
              isLastItem={index === lines.length - 1}
              onSelection={dismiss}
            />
          ))}
        </ScrollView>
      </View>
    </Drawer>
  )
}

// MultiLineQuestion opens the drawer by this same constant.
MultiLineProjectionsOverlay.screenName =
  NAVIGATION_SCREENS.MULTI_LINE.PROJECTIONS_OVERLAY
