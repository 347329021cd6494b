/*
 * Lists three previews of a contest's questions, one for each status in `PREVIEWS`, and a row for
 * verifying results. `renderType` picks the screen behind both kinds of row. The previews reuse
 * the players' pick screens and tell them by `adminPreview` and the statuses what to show.
 */
import {List} from '@dfs/components/Lists/List'
import type {ListRow} from '@dfs/components/Lists/ListSections'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {QuestionStatus} from '@dfs/enums/questions'
import {useI18nService} from '@dfs/useCases/useService'
import {ScrollView} from '@platform/primitives'
import {styles} from './styles'
import {useOpenAdminPage} from './useOpenAdminPage'

const {ADMIN, MULTI_LINE, PICK_SELECTION, SQUAD} = NAVIGATION_SCREENS

/** Where a contest's questions are seen, by its kind. */
const PICK_SCREENS = new Map([
  ['wheels', PICK_SELECTION.PICK_EM],
  ['evergreen', PICK_SELECTION.PICK_EM],
  ['squad', SQUAD.CONTEST],
  ['multiLine', MULTI_LINE.MULTI_LINE_CONTEST],
])

/**
 * The names are this page's own wording: 'Hidden' stands for `suspended` and 'Active' for
 * `locked`.
 */
const PREVIEWS = [
  ['Created', QuestionStatus.created],
  ['Hidden', QuestionStatus.suspended],
  ['Active', QuestionStatus.locked],
] as const

/** A contest's questions by their status, and those whose result is to be verified. */
export function ContestDashboard({
  contestId,
  title,
  renderType = '',
}: {
  contestId: string
  title: string
  renderType?: string
}) {
  const i18nService = useI18nService()
  const openPage = useOpenAdminPage()
  // Undefined for a kind that the map lacks, or when no `renderType` came; the three previews are
  // then disabled.
  const pickScreen = PICK_SCREENS.get(renderType)
  const previews = PREVIEWS.map(([name, questionStatus]): ListRow => {
    const passProps = {
      contestId,
      title,
      questionStatuses: [questionStatus],
      questionStatus,
      adminPreview: true,
    }
    return {
      key: name,
      text: `${name} Questions`,
      disabled: !pickScreen,
      onPress() {
        // Repeats the check behind `disabled`, as TypeScript needs it to know that the name is
        // defined.
        if (!pickScreen) return
        openPage(`${name}: ${title}`, {name: pickScreen, passProps})
      },
    }
  })
  // Stays enabled for every kind: whatever isn't 'multiLine' goes to the general verification
  // screen.
  const verification: ListRow = {
    key: 'verification',
    text: i18nService.t('profile.admin.questionVerification.button'),
    onPress: () =>
      openPage(`Verification: ${title}`, {
        name:
          renderType === 'multiLine'
            ? ADMIN.MULTILINE_VERIFICATION
            : ADMIN.QUESTION_VERIFICATION,
        passProps: {contestId},
      }),
  }
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <List data={[{key: 'questions', data: [...previews, verification]}]} />
    </ScrollView>
  )
}

ContestDashboard.screenName = ADMIN.CONTEST
