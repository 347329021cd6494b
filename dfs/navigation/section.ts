import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {start} from '@platform/async/start'
import {
  type ComponentLayout,
  type Layout,
  Navigation,
} from '@platform/navigation'
import {tabStacks} from './tabs'

const {BOTTOM_TABS} = NAVIGATION_ROOTS

/** Of the configuration, without which the library can't work. */
let state: 'coming' | 'there' | 'missing' = 'coming'

/** In the place of the tabs; the golf app under them is none the worse for it. */
const page = (screen: ComponentLayout): Layout => ({
  stack: {
    id: BOTTOM_TABS,
    children: [{...screen, options: {modalPresentationStyle: 'fullScreen'}}],
  },
})
const tabs = (): Layout => ({
  bottomTabs: {
    id: BOTTOM_TABS,
    children: tabStacks(),
    // Left through its question, as by its own arrow.
    options: {
      hardwareBackButton: {dismissModalOnPress: false},
      modal: {swipeToDismiss: false},
    },
  },
})

const show = (layout: Layout) => start(Navigation.showModal(layout))

const isMissing = () => state === 'missing'

/** The fantasy tabs over the golf app, from their start. */
export function showSection(): void {
  const wasMissing = isMissing()
  start(async () => {
    await Navigation.showModal(
      wasMissing ? page({name: NAVIGATION_SCREENS.CONFIG_ERROR}) : tabs(),
    )
    // Its code may have come later than the configuration.
    if (wasMissing !== isMissing()) replaceSection(showSection)
  })
}

/** The same, unless they are open. */
export function openSection(): void {
  if (!Navigation.isOpen(BOTTOM_TABS)) showSection()
}

function replaceSection(showNext: () => void): void {
  if (!Navigation.isOpen(BOTTOM_TABS)) return
  start(Navigation.dismissModal(BOTTOM_TABS))
  showNext()
}

/** Asks for the configuration once more, from the library's own first screen. */
export const startApp = () =>
  replaceSection(() => show(page({name: NAVIGATION_SCREENS.MAIN})))

export function onConfiguration(): void {
  const wasMissing = isMissing()
  state = 'there'
  if (wasMissing) replaceSection(showSection)
}

/** One that can't be renewed later goes on as it was. */
export function onConfigurationFailure(): void {
  if (state === 'there') return
  state = 'missing'
  replaceSection(showSection)
}
