/*
 * Lists the picks, one row for each step, with the submit button and terms underneath. Pressing a
 * row hands its index back to the parent, which opens that question's page. While the entry is
 * being submitted, rows and button are both disabled, so nothing can be changed or sent twice in
 * the meantime.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {MultiSportSummaryChoice} from '@dfs/icons/multiSport'
import {scaledWidth, wp} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {ScrollView, Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import Animated from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {Step} from './steps'
import {styles} from './styles'

/**
 * Keyframes that bring the page in from one full window width to the right. The `forwards` fill
 * mode holds the last frame once the 500 ms are over.
 */
const slideIn = {
  from: {transform: [{translateX: wp(100)}]},
  to: {transform: [{translateX: 0}]},
}

/** All answers on one page, each a way back to its question. */
export function MultiSportSummary({
  options,
  scheduled,
  isSubmitting,
  isEditing,
  submitMultiSportEntry,
  hideSummaryAndScroll,
}: {
  /**
   * Must be in the order of the questions, as a row's position is used as its page index. Labels
   * serve as keys and so have to differ.
   */
  options: readonly Step[]
  scheduled?: string
  isSubmitting: boolean
  /**
   * Changes only the button's text: saving an existing entry or submitting a new one.
   */
  isEditing: boolean
  submitMultiSportEntry: () => void
  hideSummaryAndScroll: (index: number) => void
}) {
  // A row shows the choice's summary, else its title, else the typed value. An unanswered step
  // ends in "title: " with nothing after it.
  const i18nService = useI18nService()
  const {bottom} = useSafeAreaInsets()
  return (
    <ScrollView style={styles.page}>
      <Animated.View
        style={[
          styles.summary,
          {
            animationName: slideIn,
            animationDuration: 500,
            animationFillMode: 'forwards',
          },
        ]}
      >
        <Text accessibilityRole="header" style={styles.summaryTitle}>
          {i18nService.t('multiSport.myPicks')}
        </Text>
        {options.map(({label, title, choice, value}, index) => (
          <PressableOpacity
            key={label}
            disabled={isSubmitting}
            visualDisable={false}
            onPress={() => hideSummaryAndScroll(index)}
          >
            <MultiSportSummaryChoice width={scaledWidth(340)} label={label} />
            <View style={styles.pick}>
              <Text numberOfLines={2} style={styles.pickText}>
                {`${title}: ${choice?.summary || choice?.title || value || ''}`}
              </Text>
            </View>
          </PressableOpacity>
        ))}
        <MultiSportContestFooter
          scheduled={scheduled}
          isSubmitting={isSubmitting}
          buttonText={i18nService.t(
            isEditing ? 'multiSport.savePicks' : 'multiSport.submit',
          )}
          onPress={submitMultiSportEntry}
        />
        <View style={{height: bottom}} />
      </Animated.View>
    </ScrollView>
  )
}

/**
 * The terms need a date to name, so they are left out when the contest has no `scheduled`. The
 * spinner shares the footer with the button and appears only during submission.
 */
function MultiSportContestFooter({
  scheduled,
  isSubmitting,
  buttonText,
  onPress,
}: {
  scheduled?: string
  isSubmitting: boolean
  buttonText: string
  onPress: () => void
}) {
  const i18nService = useI18nService()
  return (
    <View style={styles.footer}>
      {!!scheduled && (
        <Text style={styles.terms}>
          {i18nService.t('multiSport.termsAndConditions', {date: scheduled})}
        </Text>
      )}
      <PrimaryButton
        text={buttonText}
        disabled={isSubmitting}
        style={styles.submit}
        onPress={onPress}
      />
      <LoadingSpinner loading={isSubmitting} container={styles.saving} />
    </View>
  )
}
