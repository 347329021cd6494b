import {useConfig} from '@app/config/useConfig'
import {ClientAdSpots} from '@app/constants/variants'
import type {HomeTrifectaCard} from '@app/domain/homeCards'
import {ArrayUtil} from '@app/domain/lists'
import {wp} from '@app/domain/screenShares'
import {load} from '@app/loading/load'
import {useRedux} from '@app/store'
import {fetchTrifectaEntryCounts} from '@app/store/thunks/homeScreen'
import {start} from '@platform/async/start'
import {readNow} from '@platform/reads'
import {useEffect} from 'react'
import {CardSkeleton} from '../carousel/CardSkeleton'
import {Carousel} from '../carousel/Carousel'
import {MessageCard} from '../carousel/MessageCard'
import {SponsorCard} from '../carousel/SponsorCard'
import {withPlacements} from '../carousel/withPlacements'
import {TrifectaCard} from './TrifectaCard'

/** The trifectas that are open, with the sponsors' cards among them. */
export function TrifectaSwiper() {
  const hasArrived = useRedux(state => state.homeScreen.trifectaInitialized)
  // Each arrival counts, also of the same cards: the counts are asked for again.
  const cards = useRedux(
    state => state.homeScreen.HomeTrifectaCardControl.cards,
    Object.is,
  )
  const placements = useRedux(
    state => state.sponsor.ondrelCards,
    ArrayUtil.isLengthEqual,
  )
  useEntryCounts(cards)

  if (!hasArrived) return <CardSkeleton height={wp(65)} />
  const entries = withPlacements(
    cards.map(card => <TrifectaCard key={card.contestId} card={card} />),
    placements,
    ad => (
      <SponsorCard
        key={`ad ${placements.indexOf(ad)}`}
        ad={ad}
        spot={ClientAdSpots.OndrelCards}
      />
    ),
  )
  return entries.length > 0 ? (
    <Carousel height={wp(75)}>{entries}</Carousel>
  ) : (
    <MessageCard
      height={wp(50)}
      texts={['lobby.noCards.trifecta', 'lobby.noCards.trifecta2']}
    />
  )
}

/** They follow the cards, also after a return: `useRead` would ask twice then. */
function useEntryCounts(cards: readonly HomeTrifectaCard[]): void {
  const {groupId, urls} = useConfig()?.defaults ?? {}
  const graphQlUrl = urls?.clientBackend
  useEffect(() => {
    const contestIdArr = ArrayUtil.fastUniqMap(cards, 'contestId')
    const fetch = () =>
      fetchTrifectaEntryCounts({graphQlUrl, contestIdArr, groupId})
    // One for all cards: those of the last ones would replace the newest.
    start(readNow(load('trifecta counts', [groupId, graphQlUrl], fetch)))
  }, [cards, groupId, graphQlUrl])
}
