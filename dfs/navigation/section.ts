import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {start} from '@platform/async/start'
import {makeListeners} from '@platform/listeners/makeListeners'
import {
  type ComponentLayout,
  type Layout,
  Navigation,
} from '@platform/navigation'
import {tabStacks} from './tabs'

const {BOTTOM_TABS} = NAVIGATION_ROOTS
const {CONFIG_ERROR, MAIN} = NAVIGATION_SCREENS

/** Of the configuration, without which the library can't work. */
let state: 'coming' | 'there' | 'missing' = 'coming'
const ends = makeListeners()

export const hasConfiguration = () => state === 'there'

/** Tells when a try to get the configuration has ended, well or not. */
export const onConfigurationEnd = ends.add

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
      wasMissing ? page({id: CONFIG_ERROR, name: CONFIG_ERROR}) : tabs(),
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
export const startApp = () => replaceSection(() => show(page({name: MAIN})))

export function onConfiguration(): void {
  const wasMissing = isMissing()
  state = 'there'
  if (wasMissing) replaceSection(showSection)
  ends.tell()
}

export function onConfigurationFailure(): void {
  // One that can't be renewed later goes on as it was.
  if (hasConfiguration()) return
  state = 'missing'
  // It may say so already: the library goes on trying behind it.
  if (!Navigation.isOpen(CONFIG_ERROR)) replaceSection(showSection)
  ends.tell()
}
