/*
 * Draws one pick of an entry as a pressable that swaps between two views. The closed view shows
 * the picked player with title, score or game info, and a badge; the open view, reachable only for
 * matchups, lists the players side by side. The only state is the expanded flag, kept in the outer
 * component, so both views are plain functions of the selection. Both take their words from
 * useSelectionTexts and their colours from the pick's indicator and the element's scoring result,
 * which keeps the two views in step.
 */
import {FixedShadow} from '@dfs/components/FixedShadow/FixedShadow'
import {ImageWrapper} from '@dfs/components/ImageWrapper/ImageWrapper'
import {PlayerImage} from '@dfs/components/PlayerImage/PlayerImage'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {EntryIndicator, EntryTypes} from '@dfs/enums/entries'
import {QuestionRenderTypes} from '@dfs/enums/questions'
import {AngleUp} from '@dfs/icons/AngleUp'
import {AngleDown} from '@dfs/icons/interface'
import type {EntryElement} from '@dfs/store/records'
import {COLORS} from '@dfs/styles/colors'
import {ENTRIES} from '@dfs/styles/presets'
import {
  getColorForScoringResult,
  getColorsForIndicator,
} from '@dfs/styles/resultColors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {isDefined} from '@platform/values/isDefined'
import {useState} from 'react'
import {LayoutAnimation, Pressable, View} from 'react-native'
import Svg, {Path} from 'react-native-svg'
import {themedStyles} from '../entryStyles'
import type {PickedSelection} from '../modal/selectionList'
import {hasBadge} from './hasBadge'
import {useSelectionTexts} from './useSelectionTexts'

const {matchups, overUnder, playerMultiLine} = QuestionRenderTypes
const ICON = scaledWidth(18)

/**
 * Shared by the outer component and the card. The outer one takes it as Partial, so a missing
 * selection is allowed there and ruled out before the card is drawn.
 */
type Row = {selection: PickedSelection; entryType?: EntryTypes}

/** One pick of an entry. A matchup opens to show all its players. */
export function EntryModalSelection({selection, entryType}: Partial<Row>) {
  // The hook stands before the early return so that the hook order stays the same when a selection
  // goes from missing to present between renders.
  const [isExpanded, setIsExpanded] = useState(false)
  if (!selection) return null
  // Gates everything interactive: for other render types the press is disabled and neither the
  // button role nor the expanded state is announced, so the flag stays false for a pick that was
  // never a matchup.
  const isMatchup = selection.question?.renderType === matchups
  const toggle = () => {
    // Must come before the state change: configureNext applies to the next layout pass only, which
    // is the one that setIsExpanded causes.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    setIsExpanded(!isExpanded)
  }
  return (
    <Pressable
      accessibilityRole={isMatchup ? 'button' : undefined}
      aria-expanded={isMatchup ? isExpanded : undefined}
      disabled={!isMatchup}
      onPress={toggle}
    >
      {isExpanded ? (
        <Players selection={selection} />
      ) : (
        <Card selection={selection} entryType={entryType} />
      )}
    </Pressable>
  )
}

function Card({selection, entryType}: Row) {
  const i18nService = useI18nService()
  const {nameOf, titleOf, scoreOf} = useSelectionTexts()
  // An absent indicator counts as none, which leads to game info in place of score, clock and
  // badge. The default steps in for undefined only, not for null.
  const {question, indicator = EntryIndicator.none} = selection
  const {selectedElement: element} = selection
  const {renderType, title, subTitle} = question ?? {}
  // The shadow is used for evergreen entries alone, while the background colour goes to the badge
  // whatever the entry type.
  const {shadowStyle, backgroundColor} = getColorsForIndicator(indicator)
  // One colour for both the direction arrow and the score, so they can't disagree. It depends on
  // the player's own scoring result as well as on the indicator of the whole pick.
  const resultColor = getColorForScoringResult(
    element?.scoring?.result,
    indicator,
  )
  const hasDirection =
    renderType === overUnder || renderType === playerMultiLine
  // Together with hasDirection this decides whether the middle row exists at all. An overUnder
  // pick in an entry that is neither multiLine nor evergreen shows the arrow without a title; a
  // matchup in such an entry shows neither, and the row with its gap is left out.
  const hasTitle =
    entryType === EntryTypes.multiLine || entryType === EntryTypes.evergreen
  const {infoText, spread, atRight, secondaryText} = themedStyles
  // The image's width and aspectRatio in themedStyles must stay plain numbers, since Number turns
  // a value such as '50%' into NaN. Lower down, the indicator picks one of two last lines: none
  // gives the game info, anything else gives score and clock, with hasBadge deciding on the badge.
  // A live pick therefore has a badge in every entry type, a won one only in evergreen and
  // multiLine entries.
  return (
    <FixedShadow
      style={[
        themedStyles.container,
        entryType === EntryTypes.evergreen && shadowStyle,
      ]}
    >
      <View style={themedStyles.entryItem}>
        <ElementImage
          element={element}
          width={Number(themedStyles.image.width)}
          aspectRatio={Number(themedStyles.image.aspectRatio)}
        />
        <View style={themedStyles.infoContainer}>
          <View style={themedStyles.row}>
            <View style={spread}>
              <TextWrapper
                interceptTouch
                overrideText={nameOf(element)}
                textStyle={themedStyles.title}
                alternateStyle={secondaryText}
              />
            </View>
            {subTitle && (
              <Text style={[infoText, secondaryText]}>
                {i18nService.tSSR(subTitle)}
              </Text>
            )}
            {renderType === matchups && (
              <AngleDown width={ICON} color={COLORS.SECONDARY_TEXT} />
            )}
          </View>
          {(hasDirection || hasTitle) && (
            <View style={[themedStyles.row, {gap: scaledWidth(4)}]}>
              {hasDirection && (
                <Direction
                  isOver={title?.additionalOptions?.type === 'over'}
                  color={resultColor}
                />
              )}
              {hasTitle && (
                <TextWrapper
                  interceptTouch
                  overrideText={titleOf(title)}
                  textStyle={infoText}
                  alternateStyle={secondaryText}
                />
              )}
            </View>
          )}
          {indicator === EntryIndicator.none ? (
            <Text style={[infoText, secondaryText]}>
              {i18nService.tSSR(element?.game?.info)}
            </Text>
          ) : (
            <View style={[themedStyles.row, {gap: scaledWidth(6)}]}>
              <Text style={[infoText, {color: resultColor}]}>
                {scoreOf(element)}
              </Text>
              <Text style={[infoText, spread, atRight]}>
                {i18nService.tSSR(element?.scoring?.clock)}
              </Text>
              {hasBadge(indicator, entryType) && (
                <Badge
                  color={backgroundColor}
                  text={i18nService.t([
                    `entries.choiceIndicators.${indicator}`,
                    `entries.indicators.${indicator}`,
                  ])}
                />
              )}
            </View>
          )}
        </View>
      </View>
    </FixedShadow>
  )
}

/**
 * The open view of a matchup. The header repeats the picked player's name and the title, then each
 * defined element gets its own tile. It needs no entryType, because its badge depends on the
 * indicator and on whether a text exists for it.
 */
function Players({selection}: {selection: PickedSelection}) {
  const i18nService = useI18nService()
  const {nameOf, titleOf, scoreOf} = useSelectionTexts()
  const {question, elements = [], selectedElement} = selection
  const {indicator = EntryIndicator.none} = selection
  const {backgroundColor, shadowStyle} = getColorsForIndicator(indicator)
  // The closed card asks for a choiceIndicators text ahead of this one. That is why a rescueWin
  // pick reads RESCUE when closed and WIN when open. The exists check below leaves the badge out
  // for an indicator that has no text here, so a raw key is not shown.
  const key = `entries.indicators.${indicator}`
  const {infoText, centred, secondaryText} = themedStyles
  return (
    <View style={themedStyles.container}>
      <View style={themedStyles.panelHeader}>
        <View style={themedStyles.centerView}>
          {question?.leagueIcon && (
            <ImageWrapper
              {...question.leagueIcon}
              width={scaledWidth(24)}
              height={scaledWidth(24)}
              fill={COLORS.SECONDARY_TEXT}
            />
          )}
          <TextWrapper
            interceptTouch
            overrideText={nameOf(selectedElement)}
            textStyle={themedStyles.title}
            alternateStyle={secondaryText}
          />
          <AngleUp width={ICON} color={COLORS.SECONDARY_TEXT} />
        </View>
        <TextWrapper
          interceptTouch
          overrideText={titleOf(question?.title)}
          textStyle={[infoText, centred]}
          alternateStyle={secondaryText}
        />
        {indicator !== EntryIndicator.none && i18nService.exists({key}) && (
          <Badge color={backgroundColor} text={i18nService.t(key)} />
        )}
      </View>
      <View style={themedStyles.elementContainer}>
        {elements.filter(isDefined).map((element, index) => {
          // Compared by identity, so selectedElement has to be the very object held in elements.
          // An equal copy would match no tile, and the pick would lose its colour and shadow.
          // Filtering out the undefined elements keeps the object references intact.
          const isPicked = element === selectedElement
          // Two indicators are at work: the element's own one decides whether this tile shows game
          // info or a score, while the indicator of the whole pick colours the picked tile.
          const {game, scoring, indicator: own = EntryIndicator.none} = element
          // For elements Ada and Bo with Bo picked, Bo's score and clock take the colour for his
          // result under the pick's indicator, and Ada's stay in the secondary colour even if her
          // own indicator is win.
          const color = isPicked
            ? getColorForScoringResult(scoring?.result, indicator)
            : COLORS.SECONDARY_TEXT
          // The picked tile is marked in any case: where the indicator has no shadow of its own,
          // the SELECTED shadow takes its place.
          return (
            <FixedShadow
              // biome-ignore lint/suspicious/noArrayIndexKey: the players keep their order
              key={index}
              style={[
                themedStyles.element,
                isPicked && (shadowStyle ?? ENTRIES.DROP_SHADOW.SELECTED),
              ]}
            >
              <ElementImage
                element={element}
                width={scaledWidth(149)}
                aspectRatio={149 / 89}
              />
              <View style={themedStyles.bottomInfoContainer}>
                <Text style={[infoText, centred]}>
                  {i18nService.tSSR(element.player?.name)}
                </Text>
                {own === EntryIndicator.none ? (
                  game?.infoSplit && (
                    <Text style={[infoText, centred, secondaryText]}>
                      {i18nService.tSSR(game.infoSplit)}
                    </Text>
                  )
                ) : (
                  <>
                    <Text style={[infoText, centred, {color}]}>
                      {scoreOf(element)}
                    </Text>
                    <Text style={[infoText, centred, {color}]}>
                      {i18nService.tSSR(scoring?.clock)}
                    </Text>
                  </>
                )}
              </View>
            </FixedShadow>
          )
        })}
      </View>
    </View>
  )
}

/**
 * Used by both views, which differ only in the size they pass. Everything besides element is
 * gathered into size and handed on as it is.
 */
function ElementImage({
  element,
  ...size
}: {
  element?: EntryElement
  width: number
  aspectRatio: number
}) {
  // An absent element gives an empty object, so the image component is still rendered and the
  // layout keeps its place.
  const {player, team} = element ?? {}
  // The order of the props matters, as later ones win. The player's image and jerseyNumber come
  // after the team's fields and replace any of the same name, even when the player's value is
  // undefined.
  return (
    <PlayerImage
      {...size}
      {...team}
      image={player?.image}
      jerseyNumber={player?.jerseyNumber}
    />
  )
}

const Badge = ({color, text}: {color?: string; text: string}) => (
  <View style={[themedStyles.badge, {backgroundColor: color}]}>
    <Text style={themedStyles.badgeText}>{text}</Text>
  </View>
)

/**
 * Both triangles fill the same 8 by 8 box. Over has its tip at (4, 0) and its base along y = 8;
 * the other has its base along y = 0 and its tip at (4, 8). Any type other than 'over' points
 * down.
 */
const Direction = ({isOver, color}: {isOver: boolean; color: string}) => (
  <Svg width={scaledWidth(8)} height={scaledWidth(8)} viewBox="0 0 8 8">
    <Path d={isOver ? 'M4 0 8 8H0z' : 'M0 0h8L4 8z'} fill={color} />
  </Svg>
)
