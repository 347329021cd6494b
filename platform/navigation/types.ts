import type {ReactNode} from 'react'
import type {ImageSourcePropType} from 'react-native'

export type Colour = string | {light: string; dark: string}

/** What each component is opened with, by its name. */
// biome-ignore lint/suspicious/noEmptyInterface: whoever registers components adds them here
export interface Screens {}

export type ScreenName = keyof Screens

/** May be left out where everything in it may. */
export type Given<Key extends string, Values> =
  Partial<Values> extends Values
    ? {[Name in Key]?: Values}
    : {[Name in Key]: Values}

/** Values are handed over by reference: functions and elements stay what they are. */
type Named<More> = {
  [Name in ScreenName]: {name: Name} & Given<'passProps', Screens[Name]> & More
}[ScreenName]

/** A registered component that stands in a top bar. */
export type BarComponent = Named<{
  id?: string
  alignment?: 'center' | 'fill'
}>

export type TopBarButton = {
  id: string
  component?: BarComponent
  icon?: ImageSourcePropType
  accessibilityLabel?: string
}

export type Options = {
  topBar?: {
    visible?: boolean
    title?: {
      text?: string
      color?: Colour
      component?: BarComponent
      alignment?: 'center' | 'fill'
    }
    background?: {color?: Colour}
    backButton?: {
      visible?: boolean
      title?: string
      color?: Colour
      /** Reported when the button is pressed. */
      id?: string
      /** False: a press, or the phone's own way back, only reports the button. */
      popStackOnPress?: boolean
      enableMenu?: boolean
    }
    leftButtons?: readonly TopBarButton[]
    rightButtons?: readonly TopBarButton[]
  }
  bottomTab?: {
    text?: string
    icon?: ImageSourcePropType
    textColor?: Colour
    selectedTextColor?: Colour
    iconColor?: Colour
    selectedIconColor?: Colour
    fontFamily?: string
    fontSize?: number
    iconInsets?: {top?: number; bottom?: number; left?: number; right?: number}
    badge?: string
    badgeColor?: Colour
    testID?: string
  }
  bottomTabs?: {
    visible?: boolean
    backgroundColor?: Colour
    titleDisplayMode?: 'alwaysShow' | 'showWhenActive' | 'alwaysHide'
    animateTabSelection?: boolean
    /** The other tabs are built once the first one is on show, or when selected. */
    tabsAttachMode?: 'afterInitialTab' | 'onSwitchToTab'
    /** Merged from outside, these select a tab. */
    currentTabIndex?: number
    currentTabId?: string
  }
  /** False for a screen that works on while its tab is hidden, as one with live events. */
  restsWhenHidden?: boolean
  layout?: {
    orientation?: readonly 'portrait'[]
    componentBackgroundColor?: Colour
  }
  statusBar?: {visible?: boolean; style?: 'light' | 'dark'}
  /** Drawn by the screen itself, below its top bar or in the place of one. */
  ownBar?: {height: number}
  overlay?: {
    interceptTouchOutside?: boolean
    /** Goes only when it is dismissed by its own id. */
    stays?: boolean
  }
  modalPresentationStyle?: 'default' | 'fullScreen' | 'overCurrentContext'
  modal?: {swipeToDismiss?: boolean}
  /** Swiping back inside a stack. */
  popGesture?: boolean
  /** The phone's back key, or the browser's back button. */
  hardwareBackButton?: {
    dismissModalOnPress?: boolean
    popStackOnPress?: boolean
  }
}

export type ComponentLayout = Named<{id?: string; options?: Options}>

export type StackLayout = {
  stack: {
    id?: string
    children: readonly ComponentLayout[]
    options?: Options
  }
}

type BottomTabsLayout = {
  bottomTabs: {
    id?: string
    children: readonly (StackLayout | ComponentLayout)[]
    options?: Options
  }
}

export type Layout = ComponentLayout | StackLayout | BottomTabsLayout

/** What every registered component gets besides the values that its opener passes. */
export type ScreenProps = {componentId: string}

/**
 * A component that can be registered. Its static options are its defaults, fixed or
 * worked out from the values that it is opened with.
 */
export type RegisteredComponent<P = never> = ((props: P) => ReactNode) & {
  options?: Options | ((props: P) => Options)
}

export type ButtonPress = {
  buttonId: string
  componentId: string
  /** Tells apart two screens that bear one id. */
  instance: string
}

export type Appearance = {
  componentId: string
  instance: string
  componentName: string
  /** "Component" is a screen or an overlay; the others stand in a top bar. */
  componentType: 'Component' | 'TopBarTitle' | 'TopBarButton'
}

export type ModalDismissal = {
  /** The id of the modal's outermost layout. */
  componentId: string
  /** The screens that it held. */
  instances: readonly string[]
}

export type TabSelection = {
  selectedTabIndex: number
  unselectedTabIndex: number
}
