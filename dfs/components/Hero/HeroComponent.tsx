/*
 * Draws one kind of block for the top of a screen, chosen by `type`. Each kind reads only some of
 * the props, and the types don't tie them together, so a prop that its kind doesn't read is
 * ignored silently. Words, mascot and children are laid out here, while contests go to their own
 * tile. Pictures go to `PictureHero`, which decides how much of the picture can be pressed.
 */
import lobbyHero from '@dfs/assets/lobbyHeroDefault.png'
import mascot from '@dfs/assets/vaskLoginMascotHero.png'
import {HorizontalContestTile} from '@dfs/components/ContestTile/HorizontalContestTile'
import {ImageWrapper} from '@dfs/components/ImageWrapper/ImageWrapper'
import type {ImageDescriptor, LobbyHero} from '@dfs/store/records'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {Picture} from '@platform/picture'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {styles} from './styles'

export const HeroComponentTypes = {
  TITLE: 'title',
  TITLE_SUBTITLE: 'subtitle',
  LOGO: 'logo',
  HERO: 'hero',
  IMAGE: 'image',
  CONTEST_TILE: 'contestTile',
} as const
/**
 * The union of the values above, such as 'title' or 'logo'. It shares the object's name, so one
 * import serves as both value and type.
 */
export type HeroComponentTypes =
  (typeof HeroComponentTypes)[keyof typeof HeroComponentTypes]

type Props = {
  type: HeroComponentTypes
  title?: string
  subtitle?: string
  children?: ReactNode
  image?: ImageDescriptor
  /**
   * Describes the area of a picture that can be pressed. Without it the whole picture takes the
   * press.
   */
  button?: LobbyHero['button']
  contest?: LobbyHero['contest']
  onPress?: () => void
}

/** The large block at the top of a screen. */
export function HeroComponent({
  type,
  title,
  subtitle,
  children,
  image,
  button,
  contest,
  onPress,
}: Props) {
  switch (type) {
    case HeroComponentTypes.LOGO:
      return (
        <View style={styles.logo}>
          <Picture source={mascot} style={styles.mascot} />
        </View>
      )
    case HeroComponentTypes.TITLE:
      return (
        <View style={styles.words}>
          <Text accessibilityRole="header" style={styles.largeTitle}>
            {title}
          </Text>
        </View>
      )
    case HeroComponentTypes.TITLE_SUBTITLE:
      return (
        <View style={styles.words}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.subtitle}>{subtitle}</Text>
        </View>
      )
    case HeroComponentTypes.HERO:
      return <View style={styles.centred}>{children}</View>
    // An empty subtitle gives way to the contest's title too, which is why `||` stands here and
    // not `??`.
    case HeroComponentTypes.CONTEST_TILE:
      return (
        <View style={styles.picture}>
          <HorizontalContestTile
            isHero
            image={image}
            subtitle={contest?.subtitle || contest?.title}
            type={contest?.type}
            entriesCount={contest?.entriesCount}
            prize={contest?.prize}
            lockTime={contest?.scheduled}
            contestId={contest?._id}
            onPress={onPress}
          />
        </View>
      )
    case HeroComponentTypes.IMAGE:
      return (
        <PictureHero
          name={contest?.title}
          image={image}
          button={button}
          onPress={onPress}
        />
      )
    // The cases cover the whole union, so only a value that escaped the type check at run time
    // ends here.
    default:
      return null
  }
}

function PictureHero({
  name,
  image,
  button,
  onPress,
}: Pick<Props, 'image' | 'button' | 'onPress'> & {name?: string}) {
  const i18nService = useI18nService()
  // Both layouts share these props. Neither pressable has text of its own, so a screen reader
  // depends on this label; a missing or empty name falls back to the translated word.
  const press = {
    accessibilityLabel: name || i18nService.t('labels.promotion'),
    onPress,
  }
  const picture = (
    <ImageWrapper
      {...image}
      width="100%"
      height="100%"
      resizeMode="cover"
      fallback={lobbyHero}
    />
  )
  if (!button) {
    return (
      <View style={styles.picture}>
        <PressableOpacity {...press} style={styles.filling}>
          {picture}
        </PressableOpacity>
      </View>
    )
  }
  // The pressable is empty and paints nothing, so the picture itself has to show where to press.
  // It comes after the picture to lie on top of it, centred, and `marginTop` becomes its distance
  // from the upper edge. All three numbers are scaled like the picture's height, which keeps the
  // area over the same spot.
  return (
    <View style={styles.picture}>
      {picture}
      <PressableOpacity
        {...press}
        style={[
          styles.button,
          {
            top: scaledWidth(button.marginTop),
            width: scaledWidth(button.width),
            height: scaledWidth(button.height),
          },
        ]}
      />
    </View>
  )
}
