import {SportsbookRefreshManager} from '@dfs/admin/sportsbook/SportsbookRefreshManager'
import {QuestionGroupingTypes} from '@dfs/enums/questions'
import type {FantasyQuestion} from '@dfs/store/records'
import {View} from 'react-native'
import {QuestionTimeUpdate} from './QuestionTimeUpdate'
import {styles} from './styles'

/** What administrators do with a player's market and lock time. */
export function AdminIcons({
  question,
  contestId,
}: {
  question: FantasyQuestion
  contestId: string
}) {
  const {questionGrouping, lockTime, lockBehavior, sportsbookData} = question
  return (
    <View style={styles.adminIcons}>
      <SportsbookRefreshManager pairingId={sportsbookData?.pairingId} />
      {questionGrouping?.type === QuestionGroupingTypes.gameAndTimeFilter && (
        <QuestionTimeUpdate
          // A row that is reused, or a time that was moved, begins with its own.
          key={`${question._id} ${lockTime}`}
          contestId={contestId}
          groupIdentifier={questionGrouping.identifier}
          lockTime={lockTime}
          lockBehavior={lockBehavior}
        />
      )}
    </View>
  )
}
