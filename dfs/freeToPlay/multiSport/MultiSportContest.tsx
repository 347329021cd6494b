/*
 * Puts a multi-sport contest on screen as a pager with a stepper above and a continue button
 * below. `useMultiSportContest` holds the state: the page, the answers and the steps derived for
 * them. The stepper, the questions and the summary only show that state and call back into it. One
 * index serves for questions, steps and pages alike, which is why `goTo` can be handed to both the
 * stepper and the summary.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {Pager} from '@dfs/components/Pager/Pager'
import {ReloadPicks} from '@dfs/components/ReloadPicks/ReloadPicks'
import {SlideUp} from '@dfs/components/SlideUp/SlideUp'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ContentTypes} from '@dfs/enums/configuration'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {COLORS} from '@dfs/styles/colors'
import {useI18nService} from '@dfs/useCases/useService'
import {onKeyboardToggle} from '@platform/keyboard/onKeyboardToggle'
import type {ScreenProps} from '@platform/navigation'
import {Text} from '@platform/primitives'
import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {contestOptions} from '../contestOptions'
import type {FreeContestProps} from '../useFreeContest'
import {MultiSportQuestion} from './MultiSportQuestion'
import {MultiSportSummary} from './MultiSportSummary'
import {Stepper} from './Stepper'
import {styles} from './styles'
import {useMultiSportContest} from './useMultiSportContest'

/** A free contest of prompts, one on each page, and a summary after the last. */
export function MultiSportContest(props: ScreenProps & FreeContestProps) {
  // All hooks stand before the early returns below, since React needs them to run in the same
  // order on each render.
  const i18nService = useI18nService()
  const {bottom} = useSafeAreaInsets()
  const [isKeyboardUp, setIsKeyboardUp] = useState(false)
  // The function that `onKeyboardToggle` returns becomes the effect's cleanup, so listening ends
  // with the screen.
  useEffect(() => onKeyboardToggle(setIsKeyboardUp), [])
  const picks = useMultiSportContest(props)
  const {contest, answers, steps, page, isSummary, isEditing, goTo} = picks

  // Failure is looked at before the missing contest; the other way round, a failed first load
  // would go on showing the spinner.
  if (picks.hasFailed) return <ReloadPicks onPress={picks.reload} />
  if (!contest) {
    return (
      <View style={styles.screen}>
        <LoadingSpinner loading color={COLORS.SECONDARY_TEXT} />
      </View>
    )
  }
  // The summary is the pager's last child. With five questions, pages 0 to 4 are the prompts and 5
  // is the summary, so a page added before or between them would shift the indexes that the steps
  // rely on. The continue button shows only when all is complete, the summary isn't open and the
  // keyboard is down.
  return (
    <View style={styles.screen}>
      <SlideUp from="above" isShown={!isSummary}>
        {isEditing && (
          <Text style={styles.editing}>
            {i18nService.t('gameScore.editing')}
          </Text>
        )}
        <View style={styles.stepper}>
          <Stepper
            options={steps}
            activeIndex={page}
            circleWidth={24}
            lineHeight={4}
            onPress={goTo}
          />
        </View>
      </SlideUp>
      <Pager page={page}>
        {[
          ...contest.questions.map((question, index) => (
            <MultiSportQuestion
              key={question._id}
              question={question}
              selections={answers[question._id]}
              index={index}
              setMultiSportAnswer={picks.setAnswer}
              onBlur={picks.finishNumber}
            />
          )),
          <MultiSportSummary
            key="summary"
            options={steps}
            scheduled={contest.scheduled}
            isSubmitting={picks.isSaving}
            isEditing={isEditing}
            submitMultiSportEntry={picks.submit}
            hideSummaryAndScroll={goTo}
          />,
        ]}
      </Pager>
      <SlideUp
        duration={500}
        isShown={picks.isComplete && !isSummary && !isKeyboardUp}
        style={styles.bar}
      >
        <PrimaryButton
          text={{i18nKey: 'multiSport.continue'}}
          onPress={picks.showSummary}
        />
        <View style={{height: bottom}} />
      </SlideUp>
    </View>
  )
}

MultiSportContest.screenName = NAVIGATION_SCREENS.MULTI_SPORT.CONTEST
// Works from the screen's props alone, before anything is rendered, so the contest itself isn't at
// hand here.
MultiSportContest.options = ({contestId}: FreeContestProps) =>
  contestOptions({
    contestId,
    howToPlayContent: ContentTypes.MULTI_SPORT_HOW_TO_PLAY,
    contestType: ContestRenderTypes.multiSport,
  })
