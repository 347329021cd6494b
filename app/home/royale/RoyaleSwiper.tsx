import {ClientAdSpots} from '@app/constants/variants'
import type {HomeRoyaleCard} from '@app/domain/homeCards'
import {ArrayUtil} from '@app/domain/lists'
import {wp} from '@app/domain/screenShares'
import {entryCounts} from '@app/loading/entryCounts'
import {useRedux} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {start} from '@platform/async/start'
import {readNow} from '@platform/reads'
import {useEffect} from 'react'
import {CardSkeleton} from '../carousel/CardSkeleton'
import {Carousel} from '../carousel/Carousel'
import {MessageCard} from '../carousel/MessageCard'
import {SponsorCard} from '../carousel/SponsorCard'
import {withPlacements} from '../carousel/withPlacements'
import {RoyaleCard} from './RoyaleCard'

/** The royales of the week's tournament, with the sponsors' cards among them. */
export function RoyaleSwiper() {
  const hasArrived = useRedux(state => state.homeScreen.royaleInitialized)
  // Each arrival counts, also of the same cards: the counts are asked for again.
  const cards = useRedux(
    state => state.homeScreen.homeRoyaleControl.royaleCards,
    Object.is,
  )
  const placements = useRedux(
    state => state.sponsor.royaleCards,
    ArrayUtil.isLengthEqual,
  )
  const contestId = useRedux(selectCurrentContestId)
  useEntryCounts(cards, contestId)

  if (!hasArrived) return <CardSkeleton height={wp(50)} />
  const entries = withPlacements(
    cards
      .filter(({groupId}) => groupId)
      .map(card => (
        <RoyaleCard
          key={card.groupId}
          card={card}
          currentContestId={contestId}
        />
      )),
    placements,
    ad => (
      <SponsorCard
        key={`ad ${placements.indexOf(ad)}`}
        ad={ad}
        spot={ClientAdSpots.RoyaleCards}
      />
    ),
  )
  return entries.length > 0 ? (
    // Next week's begin with their first card, wherever the player was in the last ones.
    <Carousel key={cards[0]?.groupId} height={wp(60)}>
      {entries}
    </Carousel>
  ) : (
    <MessageCard height={wp(40)} texts={['lobby.noCards.royale']} />
  )
}

/** They follow the cards, also after a return: `useRead` would ask twice then. */
function useEntryCounts(
  cards: readonly HomeRoyaleCard[],
  contestId: string | undefined,
): void {
  useEffect(() => {
    const groupIds = ArrayUtil.fastUniqMap(cards, 'groupId')
    start(readNow(entryCounts(contestId, groupIds)))
  }, [cards, contestId])
}
