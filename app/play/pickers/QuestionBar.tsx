/*
 * Draws one row with the question's picture, its title and whatever the caller passes as children.
 * Only the title has flex, so it takes the free width and pushes the children to the right end.
 */
import {useConfig} from '@app/config/useConfig'
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {AssetUtil} from '@app/ui/AssetUtil'
import {PeltoFastImage} from '@app/ui/PeltoFastImage'
import {PeltoText} from '@app/ui/PeltoText'
import type {GolfQuestion} from '@services/shared/records'
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

/** What is asked, with its picture. */
export function QuestionBar({
  question,
  children,
}: {
  question: GolfQuestion
  /** At the right end. */
  children?: ReactNode
}) {
  const config = useConfig()
  // A question without extended fields gives an undefined image, and the address is built from
  // that.
  const image = question.extendedFields?.image
  return (
    <View style={styles.bar}>
      <PeltoFastImage
        url={AssetUtil.constructPlayerImageURLFromAdmin({config, image})}
        placeholder={AssetUtil.placeholderPgaAvatar()}
        style={styles.picture}
      />
      <PeltoText style={styles.title}>{question.title}</PeltoText>
      {children}
    </View>
  )
}

/**
 * The radius of 22 is half of the 44 by 44 size, which makes the picture a circle.
 */
const styles = StyleSheet.create({
  bar: {alignItems: 'center', flexDirection: 'row', gap: 12},
  picture: {
    backgroundColor: Colors.white,
    borderRadius: 22,
    height: 44,
    width: 44,
  },
  title: {...text.label, flex: 1},
})
