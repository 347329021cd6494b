/*
 * Shows the rules of a free contest as a modal: a header, a scrolling card with prompt, example
 * picture and prize lines, and a bar at the foot with a link to the full rules. The contest is
 * read from the store by id and type. Header and foot don't depend on it, so the modal can be
 * closed even when the store has no such contest.
 */
import {Background_Routes} from '@dfs/assets/Background_Routes'
import {HowToPlayBottomBar} from '@dfs/components/BottomBars/HowToPlayBottomBar'
import {ImageWrapper} from '@dfs/components/ImageWrapper/ImageWrapper'
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import type {ContentTypes} from '@dfs/enums/configuration'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {PrizeTypes} from '@dfs/enums/entries'
import {AppThemes} from '@dfs/enums/interface'
import type {UrlKind} from '@dfs/services/ConfigService'
import {useSelected} from '@dfs/store'
import type {ImageDescriptor} from '@dfs/store/records'
import {selectContest} from '@dfs/store/selectors'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useConfigService, useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {type ScreenProps, useNavigation} from '@platform/navigation'
import {ScrollView, Text} from '@platform/primitives'
import {View} from 'react-native'
import {styles} from './styles'

/** The rules of a free contest in short. */
export function PickEmHowToPlay({
  componentId,
  contestId,
  contestType,
  howToPlayContent,
}: ScreenProps & {
  contestId: string
  contestType: ContestRenderTypes
  /**
   * Doubles as the key under which the config service looks up the rules' address; without an
   * address the bar gets an empty text.
   */
  howToPlayContent: ContentTypes
}) {
  const i18nService = useI18nService()
  const configService = useConfigService()
  const {dismissModal} = useNavigation()
  // May be undefined, so whatever is read from it below has to allow for that.
  const contest = useSelected(selectContest, {
    contestId,
    contestRenderType: contestType,
  })
  // The empty object lets a contest without `howToPlay` through: both pictures are then left out
  // and the background falls back to the brand colour.
  const {contestLogo, exampleImage, backgroundColor} = contest?.howToPlay ?? {}
  // A contest can carry several prizes, so the jackpot and tournament lines are decided separately
  // and may both appear. No prize list counts as no prize.
  const hasPrize = (wanted: PrizeTypes) =>
    !!contest?.prize?.some(({type}) => type === wanted)
  // Picks between two prompts only: each type other than multiSport gets the game score text.
  const isMultiSport = contestType === ContestRenderTypes.multiSport

  // The pattern comes first so that the header, card and foot are drawn over it.
  return (
    <View
      style={[
        styles.screen,
        {backgroundColor: backgroundColor ?? COLORS.BRAND_PRIMARY},
      ]}
    >
      <View style={styles.pattern}>
        <Background_Routes />
      </View>
      <ModalHeader
        componentId={componentId}
        title={{i18nKey: 'freeToPlay.howToPlay.title'}}
        fontColor={COLORS.WHITE}
        barStyle={AppThemes.LIGHT}
      />
      {contest && (
        <ScrollView contentContainerStyle={styles.content}>
          <PlainPicture image={contestLogo} width={120} height={120} />
          <View style={styles.card}>
            <Text style={styles.prompt}>
              {i18nService.t(
                isMultiSport
                  ? 'multiSport.howToPlayPrompt'
                  : 'gameScore.howToPlayPrompt',
              )}
              <Text style={styles.win}>
                {i18nService.t('freeToPlay.howToPlay.win')}
              </Text>
            </Text>
            <PlainPicture image={exampleImage} width={277} height={160} />
            {hasPrize(PrizeTypes.jackpot) && (
              <Text style={styles.prize}>
                {i18nService.t('freeToPlay.howToPlay.jackpot')}
              </Text>
            )}
            {hasPrize(PrizeTypes.tournament) && (
              <Text style={styles.prize}>
                {i18nService.t('freeToPlay.howToPlay.tournament')}
              </Text>
            )}
          </View>
        </ScrollView>
      )}
      <View style={styles.foot}>
        <HowToPlayBottomBar
          showRules
          rulesUrl={configService.getUrl(howToPlayContent as UrlKind) ?? ''}
          dismissModal={() => start(dismissModal())}
        />
      </View>
    </View>
  )
}

/** Nothing in its place when there is none. */
function PlainPicture({
  image,
  width,
  height,
}: {
  image?: ImageDescriptor
  width: number
  height: number
}) {
  // An image record without a path counts as none, and null leaves no gap in the card's column. A
  // path that fails to load is different: the wrapper gets an empty view as its fallback.
  if (!image?.path) return null
  return (
    <ImageWrapper
      {...image}
      width={scaledWidth(width)}
      height={scaledWidth(height)}
      fallbackComponent={<View />}
    />
  )
}

PickEmHowToPlay.screenName = NAVIGATION_SCREENS.FTP.HOW_TO_PLAY
