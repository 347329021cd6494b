import {useConfig} from '@app/config/useConfig'
import {ClientAdSpots} from '@app/constants/variants'
import {SponsorUtil} from '@app/domain/sponsors'
import {useWagerDesk} from '@app/play/wager/WagerDesk'
import {useGolfDispatch, useRedux} from '@app/store'
import {resetBetCounts} from '@app/store/slices/sponsor'
import {AdvertisementUtil} from '@app/ui/AdvertisementUtil'
import {useState} from 'react'
import {FullScreenModalAdvertisement} from './FullScreenModalAdvertisement'

/** After so many wagers, once the player has read how the last one went. */
export function PostPickAdvertisement() {
  const dispatch = useGolfDispatch()
  const settings = useConfig()?.defaults?.settings
  const ad = useRedux(
    ({sponsor}) => sponsor.postPick,
    AdvertisementUtil.compareAdvertisementsPaths,
  )
  const betCounts = useRedux(({sponsor}) => sponsor.betCounts)
  const {isOccupied} = useWagerDesk()
  // One that needs no wager at all would come back as soon as it is closed.
  const [wasClosed, setWasClosed] = useState(false)
  if (!ad) return null

  const isDue =
    SponsorUtil.doBetCountsMeetAdCriteria(
      ad,
      betCounts,
      settings?.ads?.countNeededToShowAd,
    ) &&
    (!wasClosed || SponsorUtil.tallyAllBets(betCounts) > 0)

  return (
    <FullScreenModalAdvertisement
      ad={ad}
      clientAdSpot={ClientAdSpots.PostPick}
      isModalVisible={isDue && !isOccupied}
      onModalClose={() => {
        setWasClosed(true)
        dispatch(resetBetCounts())
      }}
    />
  )
}
