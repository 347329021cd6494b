/*
 * Puts together the play tab: the league and matchup on top, and below them the menu, question
 * list or live game that the current view stands for. Play holds the view and shares it with the
 * wager desk around the field. The field then decides between a loading state, a text when there
 * is nothing to play, and the component from the map. Those components move on by calling
 * setPlayView, so going through the menus changes the view and not the screen.
 */
import {isResting} from '@app/leagues/currentLeague'
import {Arriving} from '@app/loading/Arriving'
import {CustomBackWithOnPress} from '@app/navigation/headerButtons'
import {useRedux} from '@app/store'
import {
  selectCurrentLeague,
  selectCurrentWageringType,
} from '@app/store/selectors'
import {Colors} from '@app/theme/Colors'
import {panel} from '@app/theme/look'
import {eventLogger} from '@platform/eventLogger'
import {useFocusOnTop} from '@platform/navigation/view/useFocusOnTop'
import {useNavigation} from '@react-navigation/native'
import {type ComponentType, useEffect, useLayoutEffect} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {PostPickAdvertisement} from './advert/PostPickAdvertisement'
import {DynamicInfoScreen} from './DynamicInfoScreen'
import {PlayTabLeagueSelector} from './header/PlayTabLeagueSelector'
import {PlayTabMatchup} from './header/PlayTabMatchup'
import {LiveBetting} from './live/LiveBetting'
import {PreLiveBetting} from './menus/PreLiveBetting'
import {SubTypeSelectorScreen} from './menus/SubTypeSelectorScreen'
import {type PlayView, startOf, viewEvent, type WageringType} from './playViews'
import {QuestionsList} from './questions/QuestionsList'
import {useBackThroughMenus} from './useBackThroughMenus'
import {useNoDataView} from './useNoDataView'
import {usePlayMatchups} from './usePlayMatchups'
import {usePlayView} from './usePlayView'
import {WagerDesk} from './wager/WagerDesk'

/**
 * One set of props for whatever component the map yields, so the field can render it without
 * knowing which it is.
 */
type ViewProps = {
  playView: PlayView
  setPlayView: (view: PlayView) => void
  wageringEntryType: WageringType
}

/**
 * Must name a component for each view, or it doesn't compile. Several views share one component,
 * which tells them apart by the playView it receives.
 */
const playViewMap: Record<PlayView, ComponentType<ViewProps>> = {
  '': PreLiveBetting,
  live: LiveBetting,
  preLiveBetting: PreLiveBetting,
  liveBetting: LiveBetting,
  winner: SubTypeSelectorScreen,
  matchups: SubTypeSelectorScreen,
  props: SubTypeSelectorScreen,
  fullTournamentWinner: QuestionsList,
  singleRoundWinner: QuestionsList,
  fullTournamentMatchups: QuestionsList,
  singleRoundMatchups: QuestionsList,
  fullTournamentProps: QuestionsList,
  singleRoundProps: QuestionsList,
}

/**
 * On these views the league can be switched, and the matchup stays even in a low window.
 */
const START_VIEWS: PlayView[] = ['', 'preLiveBetting', 'liveBetting']

/** A window that is lower leaves the players' scores no place beside a list of golfers. */
const LOW = 480

/** Where virtual money is wagered on the week's tournament. */
export function Play() {
  // Read here, above the desk, so that the desk and the field work from the same view.
  const view = usePlayView()
  return (
    <WagerDesk playView={view.playView}>
      <PlayingField {...view} />
      <PostPickAdvertisement />
    </WagerDesk>
  )
}

function PlayingField({
  playView: openView,
  setPlayView,
  leagueType,
}: ReturnType<typeof usePlayView>) {
  const league = useRedux(selectCurrentLeague)
  const wageringEntryType = useRedux(selectCurrentWageringType)
  const {areMatchupsUnknown, ...week} = usePlayMatchups()
  const {i18nKey, serverText, isUnknown} = useNoDataView({
    matchup: week.matchup,
    areMatchupsUnknown,
  })
  // Either text is enough: a key for one of the app's own or copy from the server.
  const hasNothing = !!(i18nKey || serverText)
  // With nothing to play, the start view stands in for a deeper one, which also brings the league
  // selector back. The open view itself isn't changed, so it shows again once there is something
  // to play.
  const playView = hasNothing ? startOf(openView) : openView
  const navigation = useNavigation()
  // Gets the view that is shown, which with nothing to play may differ from the open one.
  const goBack = useBackThroughMenus(playView, leagueType, setPlayView)
  const menus = useFocusOnTop([{key: playView}])

  useLayoutEffect(() => {
    navigation.setOptions({
      headerShown: true,
      // Where goBack is missing, the header has no button on the left.
      headerLeft: () => goBack && <CustomBackWithOnPress onPress={goBack} />,
    })
  }, [navigation, goBack])

  // While it is unknown whether there is anything to play, no event is sent; the view might yet
  // give way to a text, which viewEvent takes into account.
  const event = isUnknown ? undefined : viewEvent(playView, !!i18nKey)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each view, text and week counts
  useEffect(() => {
    if (event) eventLogger.event(event)
  }, [playView, i18nKey, isUnknown, week.matchups])

  // The capital makes JSX treat the variable as a component, and the underscore keeps it apart
  // from React Native's View.
  const View_ = playViewMap[playView]
  const isStart = START_VIEWS.includes(playView)
  // At a height of 400 a question list loses the matchup above it, while a start view keeps it. At
  // exactly 480 there is still room for both.
  const hasRoom = useWindowDimensions().height >= LOW || isStart
  return (
    <View style={panel.page}>
      {/* Without a league that plays it is empty, or only the way to another. */}
      <View style={league._id && !isResting(league) && styles.top}>
        {isStart && <PlayTabLeagueSelector />}
        {hasRoom && <PlayTabMatchup league={league} {...week} />}
      </View>
      <View ref={menus} style={styles.menus}>
        <View style={styles.field}>
          {isUnknown ? (
            <Arriving />
          ) : hasNothing ? (
            <DynamicInfoScreen i18nKey={i18nKey} dynamicCopy={serverText} />
          ) : (
            <View_
              // What was chosen with one league's balance is not for another's.
              key={`${playView} ${league._id}`}
              playView={playView}
              setPlayView={setPlayView}
              wageringEntryType={wageringEntryType}
            />
          )}
        </View>
      </View>
    </View>
  )
}

/**
 * The menus take the height that the top leaves, and their content is set against the lower edge.
 */
const styles = StyleSheet.create({
  top: {
    backgroundColor: Colors.white,
    borderBottomColor: Colors.borderGray,
    borderBottomWidth: 1,
    paddingTop: 6,
  },
  menus: {flex: 1},
  field: {flex: 1, justifyContent: 'flex-end'},
})
