/*
 * Shows a card over a dimmed backdrop: texts that scroll, then the buttons below them. `usePopup`
 * owns the course of things: it fades the backdrop with all that lies on it, says when the buttons
 * may be pressed, and takes each press, so that a button's own `onPress` is never called from here
 * directly. Title and content go through `textProps`, whereas the table and the body go through
 * `serverText`. The table's text is then split into rows of two cells.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {textProps} from '@dfs/components/TextWrapper/textProps'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ButtonAlignments, ButtonTypes} from '@dfs/enums/interface'
import type {I18NType, PopupOptions} from '@dfs/setup/hostTypes'
import {useI18nService} from '@dfs/useCases/useService'
import {useReadOut} from '@platform/notice/useReadOut'
import {ScrollView, Text} from '@platform/primitives'
import {Animated, View} from 'react-native'
import {splitTable} from './splitTable'
import {themedStyles} from './styles'
import {usePopup} from './usePopup'

/** A question or a message over everything, which only its buttons and going back close. */
export function Popup({
  title,
  content,
  children,
  table,
  body,
  buttons = [],
  buttonAlignment = ButtonAlignments.HORIZONTAL,
}: PopupOptions) {
  const i18nService = useI18nService()
  const readOut = useReadOut()
  // Until `hasSettled` is true the button area takes no touches, so a tap aimed at the screen
  // before can't answer the popup. `press` lets only the first button through.
  const {opacity, hasSettled, press} = usePopup(buttons)
  // A string is shown as it comes; anything else is translated with `tSSR`.
  const serverText = (text: string | I18NType) =>
    typeof text === 'string' ? text : i18nService.tSSR(text)
  // The dialog's spoken name. An empty title falls back to the content, and finished text goes
  // before a translation key.
  const heading = textProps(title || content)
  // A row holds two buttons at most: three stand in a column even if the caller asked for a
  // horizontal alignment. The margins below rely on this, as they know just a first and a second
  // cell.
  const isRow =
    buttonAlignment === ButtonAlignments.HORIZONTAL && buttons.length <= 2

  return (
    <Animated.View style={[themedStyles.backdrop, {opacity}]} testID="popup">
      <View
        ref={readOut}
        role="alertdialog"
        aria-label={
          heading.overrideText ??
          i18nService.t(heading.i18nKey ?? '', heading.additionalOptions)
        }
        style={themedStyles.card}
      >
        <ScrollView bounces={false} style={themedStyles.texts}>
          {!!title && (
            <TextWrapper
              {...textProps(title)}
              accessibilityRole="header"
              style={[themedStyles.text, themedStyles.title]}
            />
          )}
          {!!content && (
            <TextWrapper
              {...textProps(content)}
              style={[themedStyles.text, themedStyles.content]}
            />
          )}
          {children}
          {!!table && <Table text={serverText(table)} />}
          {!!body && (
            <TextWrapper
              overrideText={serverText(body)}
              style={[themedStyles.text, themedStyles.body]}
              boldStyle={themedStyles.bold}
            />
          )}
        </ScrollView>
        <View
          style={[
            isRow ? themedStyles.buttonRow : themedStyles.buttonColumn,
            !hasSettled && {pointerEvents: 'none'},
          ]}
        >
          {buttons.map((button, index) => {
            // Whatever isn't primary, a button without a type included, is drawn as secondary.
            const Button =
              button.type === ButtonTypes.PRIMARY
                ? PrimaryButton
                : SecondaryButton
            // Two cells in a row each give 4.5 to the gap between them, 9 in all before scaling,
            // and a single button gets no margin, so it keeps the full width. The index is part of
            // the `testID`, which tells buttons of the same type apart.
            return (
              <View
                // biome-ignore lint/suspicious/noArrayIndexKey: they keep their places
                key={index}
                style={
                  isRow
                    ? [
                        themedStyles.cellInRow,
                        buttons.length > 1 &&
                          (index === 0
                            ? themedStyles.firstOfSeveral
                            : themedStyles.second),
                      ]
                    : themedStyles.cellInColumn
                }
              >
                <Button
                  text={button.text}
                  testID={`popup-button-${button.type}-${index}`}
                  onPress={() => press(button)}
                />
              </View>
            )
          })}
        </View>
      </View>
    </Animated.View>
  )
}

Popup.screenName = NAVIGATION_SCREENS.GENERAL.POPUP

function Table({text}: {text: string}) {
  // Rows count from 0, so the second, fourth and so on get the other background. An empty line in
  // the text still makes a row and shifts the stripes after it.
  return (
    <View style={themedStyles.table}>
      {splitTable(text).map(([left, right], index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: rows keep their places
          key={index}
          style={[
            themedStyles.tableRow,
            index % 2 === 1 && themedStyles.oddTableRow,
          ]}
        >
          <Text style={themedStyles.cell}>{left}</Text>
          <Text style={[themedStyles.cell, themedStyles.rightCell]}>
            {right}
          </Text>
        </View>
      ))}
    </View>
  )
}
