import {players, routes} from '@dfs/icons/artwork/backgrounds'
import Svg, {G, Path} from 'react-native-svg'

/** A coach's drawing of a play, to lay over a coloured ground. */
export const Background_Routes = () => (
  <Svg width="100%" height="100%" viewBox="0 0 375 656" fill="none">
    <G fill="#fff" opacity={0.2}>
      <Path d={players} />
      <Path d={routes} />
    </G>
  </Svg>
)
