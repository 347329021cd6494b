import {FixedShadow} from '@dfs/components/FixedShadow/FixedShadow'
import {PressableOpacity} from '@dfs/components/PressableOpacity/PressableOpacity'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ContestRenderTypes} from '@dfs/enums/contests'
import type {QuestionStatus} from '@dfs/enums/questions'
import {CloseIcon} from '@dfs/icons/interface'
import {showNagAlert} from '@dfs/navigation/messages'
import type {MinimalQuestion} from '@dfs/services/clientBackend/multiLine'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useGetMultiLineQuestion} from '@dfs/useCases/contests/useGetMultiLineQuestion'
import {useDrawerOverlay} from '@dfs/useCases/screen/useDrawerOverlay'
import {useI18nService} from '@dfs/useCases/useService'
import {type ScreenProps, useNavigation} from '@platform/navigation'
import {ScrollView, Text} from '@platform/primitives'
import {useEffect} from 'react'
import {Animated, Pressable, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {MultiLineQuestion} from '../question/MultiLineQuestion'
import {withLine} from '../question/question'
import {OverUnderSectionHeader} from '../section/OverUnderSectionHeader'
import type {PlayerSection} from '../section/sectionRows'
import {styles} from './styles'

/** All lines of one question, in a drawer over the picks. */
export function MultiLineProjectionsOverlay({
  contestId,
  contestRenderType = ContestRenderTypes.multiLine,
  section,
  question: storedQuestion,
  status,
}: ScreenProps & {
  contestId: string
  contestRenderType?: ContestRenderTypes
  section: PlayerSection
  question: MinimalQuestion
  status: QuestionStatus
}) {
  const i18nService = useI18nService()
  const {top} = useSafeAreaInsets()
  const {dismissOverlay} = useNavigation()
  const {dismiss, panResponder, animatedStyle} = useDrawerOverlay({
    dismissOverlay,
  })
  const {question, error} = useGetMultiLineQuestion({
    contestId,
    questionId: storedQuestion._id,
    questionStatus: status,
    storedQuestion,
  })

  const hasGone = !!error || !question
  useEffect(() => {
    if (!hasGone) return
    dismiss()
    showNagAlert({
      type: 'warning',
      i18nKey: 'pickSelection.errors.questionNoLongerAvailable',
      autoDismiss: true,
    })
  }, [hasGone, dismiss])

  const shown = question ?? storedQuestion
  return (
    <Animated.View style={[styles.screen, animatedStyle]}>
      <View style={{height: top}} />
      <Pressable accessible={false} style={styles.above} onPress={dismiss} />
      <FixedShadow style={styles.head} {...panResponder.panHandlers}>
        <View style={styles.titleBar}>
          <View style={styles.side}>
            <PressableOpacity
              accessibilityLabel="Close"
              hitSlop={scaledWidth(12)}
              onPress={dismiss}
            >
              <CloseIcon width={scaledWidth(20)} color={COLORS.PRIMARY_TEXT} />
            </PressableOpacity>
          </View>
          <Text accessibilityRole="header" style={styles.title}>
            {i18nService.t('multiLine.pickSelection.alternateProjections')}
          </Text>
          <View style={styles.side} />
        </View>
        <OverUnderSectionHeader section={section} />
      </FixedShadow>
      <View style={styles.body}>
        <ScrollView contentContainerStyle={styles.lines}>
          {shown.c.map((line, index) => (
            <MultiLineQuestion
              // biome-ignore lint/suspicious/noArrayIndexKey: two lines may have one value
              key={`${index}-${line.l}`}
              section={section}
              question={{
                ...shown,
                qT: withLine(shown.qT, line.l),
                c: [line],
                pci: 0,
              }}
              contestId={contestId}
              contestRenderType={contestRenderType}
              status={status}
              renderSelection={false}
              isLastItem={index === shown.c.length - 1}
              onSelection={dismiss}
            />
          ))}
        </ScrollView>
      </View>
    </Animated.View>
  )
}

MultiLineProjectionsOverlay.screenName =
  NAVIGATION_SCREENS.MULTI_LINE.PROJECTIONS_OVERLAY
MultiLineProjectionsOverlay.options = {
  layout: {componentBackgroundColor: 'transparent'},
}
