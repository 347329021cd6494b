/*
 * Reads the player's finished games by GraphQL and lists them as cards, or shows a message when
 * there are none. The rows are derived from the read's answer. Once there are rows OnceRead gets
 * nothing to wait for, so trouble with a later read doesn't take them away.
 */
import {useAnalytics} from '@app/analytics/useAnalytics'
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {getArrayFrom} from '@app/domain/reading'
import {hp} from '@app/domain/screenShares'
import {askGraphQL} from '@app/store/thunks/askGraphQL'
import {panel} from '@app/theme/look'
import {MissingContent} from '@app/ui/MissingContent'
import {OnceRead} from '@app/ui/OnceRead'
import {List} from '@platform/list'
import {useRead} from '@platform/reads/useRead'
import {useI18n} from '@services/i18n/useI18n'
import {useMemo} from 'react'
import {View} from 'react-native'
import {EntryCard} from './EntryCard'
import {
  type PastResultsAnswer,
  type PastResultsItem,
  pastResultsQuery,
} from './pastResultsItems'

/**
 * Serves as part of the read's key, as the operation's name and as the path into the answer, so it
 * has to match the name in pastResultsQuery.
 */
const operationName = 'ProfilePastResultsControl'

/**
 * An item has no id of its own, so four fields together identify it. Missing ones join as empty
 * text: a group card with only groupId g1 gives "group,g1,,". Two items alike in all four would
 * share a key.
 */
const keyOf = ({cardVariant, groupId, contestId, entryId}: PastResultsItem) =>
  [cardVariant, groupId, contestId, entryId].join()

// The key keeps a card's own press from another row's card.
const renderCard = (card: PastResultsItem) => (
  <EntryCard key={keyOf(card)} card={card} />
)

/** The games that the player has finished. */
export function PastResults() {
  useAnalytics(res.customAppEvents.pastResultsView)
  const i18n = useI18n()
  const clientBackend = useConfig()?.defaults?.urls?.clientBackend ?? ''
  // The address is part of the key, so a change of the backend makes this a different read.
  const {answer, ...read} = useRead({
    key: ['golf', operationName, clientBackend],
    ask: () =>
      askGraphQL<PastResultsAnswer>(clientBackend, {
        query: pastResultsQuery,
        operationName,
      }),
  })
  // Keeps the same array until the answer changes, so other renders don't hand the list new rows.
  const items = useMemo(
    () =>
      getArrayFrom<PastResultsItem>(
        answer,
        `${operationName}.pastResultsItems`,
      ),
    [answer],
  )

  return (
    <View style={panel.page}>
      <OnceRead of={items.length > 0 ? [] : read}>
        <List
          rows={items}
          rowKey={keyOf}
          renderRow={renderCard}
          estimatedRowSize={hp(30)}
          gap={hp(2)}
          empty={
            <MissingContent
              imageSize={200}
              message={i18n.t('profile.myEntries.noPastResults')}
            />
          }
        />
      </OnceRead>
    </View>
  )
}
