/*
 * Draws one place of a squad: the player's image with its text and, when the place is filled, a
 * button that takes the player out. What the tile shows comes from its `SquadSlot` props, except
 * the contest's active league, which is read from the store. A press on the button dispatches
 * `removeSelection`; the tile keeps no state of its own and changes when its parent passes a new
 * slot.
 */
import {FixedShadow} from '@dfs/components/FixedShadow/FixedShadow'
import {PlayerImage} from '@dfs/components/PlayerImage/PlayerImage'
import {productId} from '@dfs/enums/productId'
import {Products} from '@dfs/enums/products'
import {CloseIcon} from '@dfs/icons/interface'
import type {PlayerImageData} from '@dfs/services/clientBackend/multiLine'
import type {I18NType} from '@dfs/setup/hostTypes'
import {useAppDispatch, useSelected} from '@dfs/store'
import {selectSquadActiveLeague} from '@dfs/store/selectors'
import {removeSelection} from '@dfs/store/slices/squad'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {styles} from './styles'

/**
 * `questionId` is what tells a filled place from a free one. On a free place, `slotsFor` makes
 * exactly one of `highlight` and `disabled` true.
 */
export type SquadSlot = {
  contestId: string
  playerImage?: PlayerImageData
  bottomText?: I18NType
  /** Of a filled slot. */
  questionId?: string
  /** The next to fill. */
  highlight?: boolean
  /** To be filled later. */
  disabled?: boolean
}

/** A place in the squad: a player, who can be taken out, or nobody yet. */
export function SquadPlayerTile({
  contestId,
  playerImage,
  bottomText,
  questionId,
  highlight = false,
  disabled = false,
}: SquadSlot) {
  const dispatch = useAppDispatch()
  const i18nService = useI18nService()
  // Stands in where the image names no league, as on a free place, which has no image at all.
  const league = useSelected(selectSquadActiveLeague, {contestId})
  // The `!!` before `questionId` matters: an empty id would otherwise be rendered as a bare
  // string, and React Native wants strings inside a `Text`.
  return (
    <FixedShadow
      style={[
        styles.tile,
        highlight && styles.nextTile,
        disabled && styles.laterTile,
      ]}
    >
      <PlayerImage
        width={scaledWidth(109)}
        aspectRatio={109 / 85}
        image={playerImage?.image}
        league={playerImage?.league ?? league}
        color={playerImage?.color ?? undefined}
        secondaryColor={playerImage?.secondaryColor}
        accentColor={playerImage?.accentColor}
        jerseyNumber={playerImage?.jerseyNumber}
        bottomText={bottomText}
        disableOverlay={productId === Products.ostrel}
      />
      {!!questionId && (
        <PressableOpacity
          accessibilityLabel={i18nService.t(
            'squad.pickSelection.bottomBar.removePlayer',
            {player: i18nService.tSSR(bottomText)},
          )}
          hitSlop={scaledWidth(8)}
          style={styles.remove}
          onPress={() => dispatch(removeSelection({contestId, questionId}))}
        >
          <CloseIcon width={scaledWidth(12)} color={COLORS.WHITE} />
        </PressableOpacity>
      )}
    </FixedShadow>
  )
}
