/*
 * Puts a title and a subtitle into the folding header and hands the other props on, so the
 * defaults of `HeroHeader` hold unless a caller sets them.
 */
import type {ComponentProps} from 'react'
import {HeroComponent, HeroComponentTypes} from './HeroComponent'
import {HeroHeader} from './HeroHeader'

/** The top of a form: what it is for. */
export const TitleHeader = ({
  title,
  subtitle,
  ...header
}: Omit<ComponentProps<typeof HeroHeader>, 'children'> & {
  title: string
  subtitle: string
}) => (
  <HeroHeader {...header}>
    <HeroComponent
      type={HeroComponentTypes.TITLE_SUBTITLE}
      title={title}
      subtitle={subtitle}
    />
  </HeroHeader>
)
