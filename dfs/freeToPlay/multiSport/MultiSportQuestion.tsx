/*
 * Shows one question: a picture header with its titles, then either a list of choice cards or a
 * number field, depending on the question's type. It keeps no state. The current answer comes in
 * from the parent, and each press or accepted number goes back out together with the question's id
 * and index. A type other than these two shows the header alone.
 */
import headerBackground from '@dfs/assets/multisportQuestionHeaderBackground.png'
import {ImageWrapper} from '@dfs/components/ImageWrapper/ImageWrapper'
import {QuestionTypes} from '@dfs/enums/questions'
import type {MultiSportQuestion as Question} from '@dfs/services/clientBackend/documents/freeContests'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {ScrollView, Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import {MultiSportChoice} from './MultiSportChoice'
import {MultiSportExactStat} from './MultiSportExactStat'
import type {Answer} from './steps'
import {styles} from './styles'

/**
 * The upper limit when a question's range gives no end: a range with only a start of 10 allows 10
 * to 999.
 */
const LARGEST = 999

/** A prompt with the cards or the field that answer it. */
export function MultiSportQuestion({
  question,
  selections: answer,
  index,
  setMultiSportAnswer,
  onBlur,
}: {
  question: Question
  /**
   * Undefined until the question is answered; then no card is marked and the number field starts
   * empty.
   */
  selections?: Answer
  index: number
  setMultiSportAnswer: (
    questionId: string,
    answer: Answer,
    index: number,
  ) => void
  /**
   * Called for the number field only. Choice cards have no blur, since a press is already a full
   * answer.
   */
  onBlur: (index: number) => void
}) {
  const {_id, type, title = '', titleLine2, subTitle, theme} = question
  // Undefined without a theme colour, so the titles keep the colour of their own style. The cards
  // likewise fall back to their default white.
  const color = theme?.fontColor ? {color: theme.fontColor} : undefined
  // Each call hands over a whole new answer, holding either `choiceId` or `choiceValue`, not a
  // change to the old one. An emptied number field arrives here as an empty `choiceValue`.
  const setAnswer = (next: Answer) => setMultiSportAnswer(_id, next, index)
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.question}>
      <View style={styles.questionHeader}>
        <View style={styles.questionPicture}>
          <ImageWrapper
            {...theme?.image}
            width={scaledWidth(343)}
            height={scaledWidth(156)}
            resizeMode="cover"
            fallback={headerBackground}
          />
        </View>
        <Text
          accessibilityRole="header"
          numberOfLines={3}
          adjustsFontSizeToFit
          style={[styles.questionTitle, color]}
        >
          {titleLine2 ? `${title}\n${titleLine2}` : title}
        </Text>
        {!!subTitle && (
          <Text numberOfLines={1} style={[styles.questionSubTitle, color]}>
            {subTitle}
          </Text>
        )}
      </View>
      {type === QuestionTypes.genericMultipleChoice &&
        question.choices?.map(choice => (
          <PressableOpacity
            key={choice._id}
            accessibilityRole="radio"
            aria-checked={choice._id === answer?.choiceId}
            accessibilityLabel={[choice.title, choice.subtitle]
              .filter(Boolean)
              .join(', ')}
            style={styles.choice}
            onPress={() => setAnswer({choiceId: choice._id})}
          >
            <MultiSportChoice
              width={scaledWidth(327)}
              color={theme?.choiceColor ?? COLORS.DARK_GREY}
              fontColor={theme?.fontColor}
              title={choice.title}
              subTitle={choice.subtitle}
              selected={choice._id === answer?.choiceId}
            />
          </PressableOpacity>
        ))}
      {type === QuestionTypes.exactStat && (
        <MultiSportExactStat
          label={title}
          minValue={question.range?.start || 0}
          maxValue={question.range?.end || LARGEST}
          currentValue={answer?.choiceValue}
          onSubmitEditing={choiceValue => setAnswer({choiceValue})}
          onBlur={() => onBlur(index)}
        />
      )}
    </ScrollView>
  )
}
