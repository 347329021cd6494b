/*
 * Draws one layer of the navigation tree, either a single stack or tabs with a stack in each. The
 * tree is handed down unchanged to the pages, and options are worked out from the trail that leads
 * to each screen. Swipes and tab presses go back to the navigator, so the only state kept here is
 * which tabs have been built.
 */
import {start} from '@platform/async/start'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Covered} from '../Covered'
import {Navigation, optionsOf, selectTab} from '../navigator'
import {mergeOptions} from '../options'
import {
  type LayoutNode,
  type StackNode,
  type TabsNode,
  type Trail,
  type Tree,
  trailInSight,
} from '../tree'
import {Pages} from './Pages'
import {ScreenPage} from './ScreenPage'
import {TabBar} from './TabBar'
import {TabPages} from './TabPages'

/** Other tabs are built once the first one has had time to come into view. */
const SETTLED = 400

export function LayoutView({tree, layer}: {tree: Tree; layer: LayoutNode}) {
  return layer.kind === 'tabs' ? (
    <TabsView tree={tree} tabs={layer} />
  ) : (
    <StackView tree={tree} stack={layer} />
  )
}

function StackView({
  tree,
  tabs,
  stack,
  isHidden = false,
}: {
  tree: Tree
  tabs?: TabsNode
  stack: StackNode
  /** Another tab is on show. */
  isHidden?: boolean
}) {
  // A trail starts at the layer's outermost node, so the tabs come first where the stack stands in
  // them.
  const pages = stack.children.map(screen => {
    const trail: Trail = tabs ? [tabs, stack, screen] : [stack, screen]
    const options = optionsOf(tree, trail)
    // Pages go by key because two screens may bear one id. Swiping is allowed unless an option is
    // explicitly false; it is also off where the back button only reports its press, as a swipe
    // would get round that.
    return {
      key: screen.key,
      presentation: 'push' as const,
      canSwipe:
        options.popGesture !== false &&
        options.topBar?.backButton?.popStackOnPress !== false,
      onSwiped: () => start(Navigation.pop(screen.key)),
      content: (
        <Covered isCovered={isHidden && options.restsWhenHidden !== false}>
          <ScreenPage tree={tree} trail={trail} screen={screen} />
        </Covered>
      ),
    }
  })
  return <Pages pages={pages} />
}

function TabsView({tree, tabs}: {tree: Tree; tabs: TabsNode}) {
  const [built, setBuilt] = useState<readonly string[]>([])
  const shown = tabs.children[tabs.selected]
  // The trail ends at the screen on show, so the bar's options are looked up for that screen.
  const bar = optionsOf(tree, trailInSight(tabs)).bottomTabs

  const isComplete = built.length === tabs.children.length
  const isOnDemand = bar?.tabsAttachMode === 'onSwitchToTab'
  // Selecting a tab keeps the same children array and leaves the timer running, while a change
  // inside a tab makes a new array and starts the wait again.
  useEffect(() => {
    if (isComplete || isOnDemand) return
    const timer = setTimeout(
      () => setBuilt(tabs.children.map(({key}) => key)),
      SETTLED,
    )
    return () => clearTimeout(timer)
  }, [tabs.children, isComplete, isOnDemand])
  // Setting state while drawing makes React draw again at once with the tab included. The check on
  // built ends this after one round, and a tab once visited stays built.
  if (shown && !built.includes(shown.key)) setBuilt([...built, shown.key])

  return (
    <View style={styles.fill}>
      <TabPages
        selected={shown?.key}
        pages={tabs.children
          .filter(({key}) => key === shown?.key || built.includes(key))
          .map(stack => ({
            key: stack.key,
            content: (
              <StackView
                tree={tree}
                tabs={tabs}
                stack={stack}
                isHidden={stack !== shown}
              />
            ),
          }))}
      />
      {bar?.visible !== false && (
        <TabBar
          bar={bar}
          tabs={tabs.children.map(
            stack =>
              mergeOptions(
                optionsOf(tree, [stack]),
                ...stack.children.map(({options}) => options),
              ).bottomTab,
          )}
          selected={tabs.selected}
          onSelect={index => start(selectTab(tabs, index))}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({fill: {flex: 1}})
