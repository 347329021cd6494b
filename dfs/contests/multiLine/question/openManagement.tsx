/*
 * Opens a drawer with the management buttons for one question and tells whether this edition
 * offers it. openManagement doesn't check canManage itself, so the caller has to. The drawer
 * closes by its id once a change has succeeded.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {productId} from '@dfs/enums/productId'
import {Products} from '@dfs/enums/products'
import type {QuestionStatus} from '@dfs/enums/questions'
import {showDrawer} from '@dfs/navigation/showDrawer'
import type {MinimalQuestion} from '@dfs/services/clientBackend/multiLine'
import {Navigation} from '@platform/navigation'
import {OverUnderSectionHeader} from '../section/OverUnderSectionHeader'
import type {PlayerSection} from '../section/sectionRows'
import {MultiLineQuestionManagement} from './MultiLineQuestionManagement'
import {withLine} from './question'

/**
 * Used both to open and to dismiss the drawer, so the two calls have to share it.
 */
const DRAWER = '@multiLine/questionManagement'

/** Only the administrators' edition manages questions where they are picked. */
export const canManage = productId === Products.global

/** What an administrator may do with a question, under its player. */
export function openManagement({
  section,
  question,
  contestId,
  status,
}: {
  section: PlayerSection
  question: MinimalQuestion
  contestId: string
  status: QuestionStatus
}): void {
  // A copy, so the section on screen keeps its values. The question's title takes the place of the
  // game's details and the times are blanked, so the header names what is being managed.
  const about = {
    ...section,
    lockTime: undefined,
    timeInfo: undefined,
    gameInfo: withLine(question.qT, undefined),
  }
  showDrawer({
    id: DRAWER,
    name: NAVIGATION_SCREENS.GENERAL.MODAL_OVERLAY,
    passProps: {
      titleKey: 'multiLine.pickSelection.questionManagement',
      children: (
        <>
          <OverUnderSectionHeader section={about} />
          <MultiLineQuestionManagement
            contestId={contestId}
            questionId={question._id}
            status={status}
            onDone={() => Navigation.dismissOverlay(DRAWER)}
          />
        </>
      ),
    },
  })
}
