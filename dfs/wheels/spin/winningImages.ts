import bolt from '@dfs/assets/wheels/celebration/bolt.png'
import coins from '@dfs/assets/wheels/celebration/coins.png'
import crown from '@dfs/assets/wheels/celebration/crown.png'
import flame from '@dfs/assets/wheels/celebration/flame.png'
import mascot from '@dfs/assets/wheels/celebration/mascot.png'
import medal from '@dfs/assets/wheels/celebration/medal.png'
import rocket from '@dfs/assets/wheels/celebration/rocket.png'
import star from '@dfs/assets/wheels/celebration/star.png'
import trophy from '@dfs/assets/wheels/celebration/trophy.png'

/** What may celebrate a big win; the configuration names some of them or all. */
export const winningImagePaths = [
  {id: 'bolt', image: bolt},
  {id: 'coins', image: coins},
  {id: 'crown', image: crown},
  {id: 'flame', image: flame},
  {id: 'mascot', image: mascot},
  {id: 'medal', image: medal},
  {id: 'rocket', image: rocket},
  {id: 'star', image: star},
  {id: 'trophy', image: trophy},
] as const
