import {start} from '@platform/async/start'
import {type ComponentLayout, Navigation} from '@platform/navigation'

/** Takes all touches at once: a second tap must not open another while the first slides in. */
export function showDrawer(drawer: ComponentLayout): void {
  start(
    Navigation.showOverlay({
      ...drawer,
      options: {
        layout: {componentBackgroundColor: 'transparent'},
        overlay: {interceptTouchOutside: true},
      },
    }),
  )
}
