/*
 * Offers the lobby's banners as a row of buttons and takes the path of a new picture for the
 * chosen one. The chosen banner and the typed path are all the state it sets itself: the preview
 * and the submitted configuration update are both built from them. The preview follows the typing,
 * before anything is submitted.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {DismissKeyboardView} from '@dfs/components/Inputs/DismissKeyboardView'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ContentTypes} from '@dfs/enums/configuration'
import {Products} from '@dfs/enums/products'
import {Product} from '@dfs/setup/Product'
import {useUpdateConfig} from '@dfs/useCases/admin/useUpdateConfig'
import {useConfigService} from '@dfs/useCases/useService'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {Picture} from '@platform/picture'
import {useState} from 'react'
import {View} from 'react-native'
import {styles} from '../formStyles'
import {SearchField} from '../SearchField'

/**
 * Each name is a button's text, a key into DEFAULT_PATHS and the key sent in the update, so
 * renaming one changes all three.
 */
const HEROES = ['referAFriend', 'deposit'] as const

/**
 * Shown in the preview while nothing is typed. The leading slash matters, as a path is joined to
 * the media address with nothing between.
 */
const DEFAULT_PATHS = Product.select({
  [Products.ostrel]: {
    referAFriend: '/ostrelLobbyHeroes/referAFriendv1.png',
    deposit: '/ostrelLobbyHeroes/noSweatEntry.png',
  },
  default: {
    referAFriend: '/lobbyHeroes/referAFriend.png',
    deposit: '/lobbyHeroes/riskFreeHero.png',
  },
})

/** Gives a banner of the lobby another picture. */
export function LobbyHeroes() {
  const configService = useConfigService()
  const {updateConfig} = useUpdateConfig()
  const {isBusy, run} = useOneAtATime()
  const [hero, setHero] = useState<(typeof HEROES)[number]>('referAFriend')
  const [path, setPath] = useState('')
  const media = configService.getUrl(ContentTypes.MEDIA) ?? ''

  // Clearing the path keeps a picture typed for one banner from being previewed or submitted for
  // the other.
  const choose = (next: typeof hero) => {
    setPath('')
    setHero(next)
  }
  // The computed key names the chosen banner alone: with deposit chosen and /a.png typed,
  // newConfig is {heroes: {deposit: '/a.png'}}.
  const submit = () =>
    run(() => updateConfig({newConfig: {heroes: {[hero]: path}}}))

  return (
    <DismissKeyboardView>
      <View style={styles.screen}>
        <View style={styles.choices}>
          {HEROES.map(name => {
            const Button = name === hero ? PrimaryButton : SecondaryButton
            return (
              <Button
                key={name}
                text={name}
                style={styles.choice}
                onPress={() => choose(name)}
              />
            )
          })}
        </View>
        <SearchField value={path} onChange={setPath} />
        <Picture
          source={media + (path || DEFAULT_PATHS[hero])}
          fit="contain"
          accessibilityLabel="Preview"
          style={styles.preview}
        />
        <PrimaryButton
          text="SUBMIT HERO"
          disabled={isBusy}
          visualDisable={false}
          onPress={submit}
        />
      </View>
    </DismissKeyboardView>
  )
}

LobbyHeroes.screenName = NAVIGATION_SCREENS.ADMIN.LOBBY_HEROES
