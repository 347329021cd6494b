const SHOWN_MS = 8000

/**
 * Stands in for the system's share sheet, over every screen and in words of its own, as that
 * does. It goes with the next press, except one that marks its text.
 */
export function showNote(heading: string, text: string): void {
  const note = document.createElement('div')
  // A reader tells what comes into it, not what it came with.
  note.setAttribute('role', 'status')
  Object.assign(note.style, {
    position: 'absolute',
    zIndex: '10',
    left: '16px',
    right: '16px',
    bottom: '72px',
    padding: '14px 16px',
    borderRadius: '12px',
    background: '#0A2034',
    color: 'white',
    font: '16px/22px FoundersGrotesk-Regular, sans-serif',
    overflowWrap: 'anywhere',
    whiteSpace: 'pre-line',
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.4)',
    userSelect: 'text',
  })
  const close = () => {
    document.removeEventListener('pointerdown', closeOutside, true)
    note.remove()
  }
  const closeOutside = ({target}: Event) => {
    if (!note.contains(target as Node)) close()
  }
  document.addEventListener('pointerdown', closeOutside, true)
  note.addEventListener('click', () => {
    if (getSelection()?.isCollapsed !== false) close()
  })
  document.body.append(note)
  const said = document.createElement('strong')
  said.append(heading)
  note.append(said, `\n${text}`)
  setTimeout(close, SHOWN_MS)
}
