/*
 * Lays the items of a collection side by side as pages of the window's width and keeps dots, an
 * arrow and a bottom element in step with them. The scroll position is the one source of the page
 * number: a swipe and the arrow both move the pager, whose scroll events then set `index`. From
 * `index` follow the selected dot, whether the arrow shows and which bottom element stands there.
 * Pages come from a plain call with item and index, so that function has to set the key.
 */
import {Colors} from '@app/theme/Colors'
import {Button} from '@app/ui/Button'
import {Icon} from '@app/ui/Icon'
import {ScrollView, type ScrollViewElement} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import {type ReactNode, useRef, useState} from 'react'
import {type StyleProp, View, type ViewStyle} from 'react-native'
import {W} from '../kit/measures'
import {SwiperActiveDots, type SwiperActiveDotsProps} from './SwiperActiveDots'
import {styles} from './styles'

type SwiperProps<Item> = {
  collection: readonly Item[]
  /** Draws one page, as wide as the window. */
  SwiperComponent: (item: Item, index: number) => ReactNode
  /** Below the last page. */
  SubmitButtonComponent?: ReactNode
  /** Below every other page. */
  SkipToEndComponent?: ReactNode
  customSwiperStyle?: Partial<
    Record<'panel' | 'pager' | 'controls', StyleProp<ViewStyle>>
  >
  customDotStyle?: SwiperActiveDotsProps['customStyles']
} & Pick<SwiperActiveDotsProps, 'dotColorSelected' | 'dotColorDefault'>

/** A panel with pages to swipe through, at the bottom of the screen. */
export function Swiper<Item>({
  collection,
  SwiperComponent: drawPage,
  SubmitButtonComponent: submit,
  SkipToEndComponent: skip,
  customSwiperStyle: custom,
  customDotStyle,
  ...dotColors
}: SwiperProps<Item>) {
  const i18n = useI18n()
  const [index, setIndex] = useState(0)
  // Lets the arrow scroll the pager; null until the pager is mounted, hence the `?.` at the press.
  const pager = useRef<ScrollViewElement>(null)
  // With three pages it holds from index 2 on. An empty collection gives 0 >= -1, so the submit
  // element shows at once and no arrow does.
  const isLast = index >= collection.length - 1

  // Rounding changes the page halfway: with W at 400 an offset of 190 gives 0 and one of 210 gives
  // 1.
  return (
    <View style={[styles.panel, custom?.panel]}>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({nativeEvent}) =>
          setIndex(Math.round(nativeEvent.contentOffset.x / W))
        }
        style={[styles.pager, custom?.pager]}
      >
        {collection.map(drawPage)}
      </ScrollView>
      <View style={[styles.controls, custom?.controls]}>
        <View style={styles.row}>
          <SwiperActiveDots
            size={collection.length}
            selectedIndex={index}
            customStyles={customDotStyle}
            {...dotColors}
          />
          {!isLast && (
            <Button
              accessibilityLabel={i18n.t('words.next')}
              containerStyle={styles.next}
              hitSlop={10}
              onPress={() => pager.current?.scrollTo({x: (index + 1) * W})}
            >
              <Icon name="arrow-right" size={30} color={Colors.neonPink} />
            </Button>
          )}
        </View>
        {isLast ? submit : skip}
      </View>
    </View>
  )
}
