import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {useI18nService} from '@dfs/useCases/useService'
import {Picker} from '@platform/picker'
import {Text} from '@platform/primitives'
import {useState} from 'react'
import {View} from 'react-native'
import type {Choice} from './choices'
import {styles} from './styles'

/** One limit of a few, which is sent only with the button below. */
export function ResponsibleGamingLimitSelector<Value extends number>({
  title,
  description,
  limitTitle,
  limits,
  value,
  onPress,
  isLoading = false,
}: {
  title: string
  description: string
  limitTitle: string
  limits: readonly Choice<Value>[]
  /** What the server holds. */
  value: Value | null
  onPress: (picked: {limit: Value | null}) => void
  isLoading?: boolean
}) {
  const i18nService = useI18nService()
  // A freshly loaded limit takes the place of what was picked before.
  const [picked, setPicked] = useState({of: value, limit: value})
  if (picked.of !== value) setPicked({of: value, limit: value})
  const {limit} = picked

  return (
    <View style={styles.section}>
      <View style={styles.column}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.description}>{description}</Text>
        <Text style={styles.limitTitle}>{limitTitle}</Text>
        <Picker
          label={`${title}: ${limitTitle}`}
          // Systems give back texts, so a row's place stands for its value.
          options={limits.map(({label}, index) => ({
            label,
            value: String(index),
          }))}
          value={String(limits.findIndex(choice => choice.value === limit))}
          style={styles.picker}
          onChange={index => {
            const choice = limits[Number(index)]
            if (choice) setPicked({of: value, limit: choice.value})
          }}
        />
        <SecondaryButton
          text={i18nService.t('profile.responsibleGaming.save')}
          accessibilityLabel={`${i18nService.t('profile.responsibleGaming.save')}: ${title}`}
          disabled={isLoading || limit === value}
          style={styles.save}
          onPress={() => onPress({limit})}
        />
      </View>
    </View>
  )
}
