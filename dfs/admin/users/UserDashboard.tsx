/*
 * Looks a player up by username, e-mail address or user id and opens the entries or the payment
 * history of the one found. The chosen key and the typed text make up the query. Both buttons get
 * their handler from find, which runs the lookup and then navigates with the userId from the
 * answer. The spinner follows the isBusy of that task.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {DismissKeyboardView} from '@dfs/components/Inputs/DismissKeyboardView'
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {tellError} from '@dfs/errors/tellError'
import {titleOverride} from '@dfs/navigation/titles'
import {COLORS} from '@dfs/styles/colors'
import {useGetUser} from '@dfs/useCases/admin/useGetUser'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {useNavigation} from '@platform/navigation'
import {useState} from 'react'
import {View} from 'react-native'
import {styles} from '../formStyles'
import {SearchField} from '../SearchField'

const {ADMIN, MY_CONTESTS, WALLET} = NAVIGATION_SCREENS
const SEARCH_KEYS = ['username', 'emailAddress', 'userId'] as const

/** Finds a player, to look at their entries or payments. */
export function UserDashboard() {
  const {push} = useNavigation()
  const {getUser} = useGetUser()
  const {isBusy, run} = useOneAtATime()
  const [searchKey, setSearchKey] =
    useState<(typeof SEARCH_KEYS)[number]>('username')
  const [text, setText] = useState('')

  // Called while rendering, it fixes the target screen and its title and returns the press
  // handler; nothing is looked up until the press.
  const find =
    (
      name: typeof MY_CONTESTS.OTHER_USER | typeof WALLET.TRANSACTION_HISTORY,
      what: string,
      titleColor?: string,
    ) =>
    () =>
      run(async () => {
        if (!text) return
        // The chosen key becomes the name of the field: with emailAddress chosen, the query is
        // {emailAddress: text}.
        const found = await getUser({[searchKey]: text})
        // An answer without a userId carries an error instead; the error is told and no screen is
        // opened.
        if (!('userId' in found)) {
          tellError(found.error)
          return
        }
        // The title falls back on the id for a player without a username: the id u7 gives u7's
        // Entries.
        const {userId, username} = found
        await push({
          name,
          passProps: {userId},
          options: titleOverride(`${username || userId}'s ${what}`, titleColor),
        })
      })

  return (
    <DismissKeyboardView>
      <View style={styles.screen}>
        <View style={styles.choices}>
          {SEARCH_KEYS.map(key => {
            const Button = key === searchKey ? PrimaryButton : SecondaryButton
            return (
              <Button
                key={key}
                text={{i18nKey: `profile.admin.searchKeys.${key}`}}
                style={styles.choice}
                onPress={() => setSearchKey(key)}
              />
            )
          })}
        </View>
        <SearchField value={text} onChange={setText} />
        <PrimaryButton
          text="Get Entries"
          disabled={!text}
          onPress={find(
            MY_CONTESTS.OTHER_USER,
            'Entries',
            // Its top bar is dark.
            COLORS.TERTIARY_TEXT,
          )}
        />
        <PrimaryButton
          text="Get Transactions"
          disabled={!text}
          onPress={find(WALLET.TRANSACTION_HISTORY, 'Transactions')}
        />
        <LoadingSpinner
          loading={isBusy}
          color={COLORS.WHITE}
          container={styles.waiting}
        />
      </View>
    </DismissKeyboardView>
  )
}

UserDashboard.screenName = ADMIN.USER_SELECTION
