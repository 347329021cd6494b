/*
 * Draws the hero with the logo, for the log-in page and as the sign-up's fallback.
 */
import {
  HeroComponent,
  HeroComponentTypes,
} from '@dfs/components/Hero/HeroComponent'
import {HeroHeader} from '@dfs/components/Hero/HeroHeader'

export function LoginHeroHeader() {
  return (
    <HeroHeader>
      <HeroComponent type={HeroComponentTypes.LOGO} />
    </HeroHeader>
  )
}
