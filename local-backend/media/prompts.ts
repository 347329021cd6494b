/**
 * Holds ready-made SVG for two permission prompts, keyed by name. onDisc lays the given shapes
 * over two faint discs in a viewBox of 200 by 200, so new shapes must be drawn to those
 * coordinates, with 100, 100 as the centre.
 */
const onDisc = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 200 200"><circle cx="100" cy="100" r="96" fill="#90F5F7" opacity="0.14"/><circle cx="100" cy="100" r="72" fill="#90F5F7" opacity="0.16"/>${content}</svg>`

/** What stands above the question for a permission. */
export const prompts: Record<string, string> = {
  notifications: onDisc(
    '<path d="M100 46c-24 0-38 18-38 42v22l-12 18h100l-12-18V88c0-24-14-42-38-42z" fill="#90F5F7"/><path d="M84 136a16 16 0 0 0 32 0z" fill="#90F5F7"/><circle cx="136" cy="60" r="16" fill="#FF5BEE"/>',
  ),
  location: onDisc(
    '<ellipse cx="100" cy="152" rx="34" ry="8" fill="none" stroke="#90F5F7" stroke-width="6"/><path d="M100 150C76 118 62 102 62 82a38 38 0 0 1 76 0c0 20-14 36-38 68z" fill="#FF5BEE"/><circle cx="100" cy="82" r="15" fill="#fff"/>',
  ),
}
