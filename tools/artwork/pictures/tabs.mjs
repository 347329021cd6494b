import {svg} from './kit.mjs'

export default {
  // The tab bar tints it.
  'dfs/assets/VaskIcon.png': svg(
    32,
    32,
    '<path d="M18 3.5 6.5 18.2h8.300l-1.300 10.300 12-14.900h-8.700z" fill="none" stroke="#000" stroke-width="2.7" stroke-linejoin="round"/>',
  ),
}
