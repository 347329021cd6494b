import {PeltoText} from '@app/ui/PeltoText'
import {View} from 'react-native'
import {H} from '../kit/measures'
import {type Slide, textTopShare} from './slideText'
import {styles} from './styles'

/** One page of the introduction. */
export const FTUESwiperCard = (slide: Slide, index: number) => (
  <View key={index} style={styles.page}>
    {!!slide.title && <PeltoText style={styles.title}>{slide.title}</PeltoText>}
    <PeltoText
      alternateStyle={styles.brand}
      style={[styles.text, {marginTop: textTopShare(slide) * H}]}
    >
      {slide.text}
    </PeltoText>
  </View>
)
