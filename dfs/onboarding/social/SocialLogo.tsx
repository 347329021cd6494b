/*
 * Draws the logos of three sign-in providers and picks one by authentication method. Apple's and
 * Facebook's are a single path, drawn in white here, while Google's is a badge of four paths with
 * a colour each. All three take just a width, which lets SocialLogo treat them alike.
 */
import {AuthenticationMethods} from '@dfs/enums/users'
import {badge, glyph} from '@dfs/icons/drawing'

/**
 * drawApple is a const defined further down. That works because it is read only when the logo
 * renders, after the module has loaded.
 */
export const AppleLogo = ({width}: {width: number}) =>
  drawApple({width, color: '#fff'})
export const FacebookLogo = ({width}: {width: number}) =>
  drawFacebook({width, color: '#fff'})

const drawApple = glyph(
  'M15.5 0c.2 1.5-.4 2.9-1.2 4-.9 1.1-2.3 1.9-3.7 1.8-.2-1.4.5-2.9 1.3-3.8C12.8.9 14.3.1 15.5 0ZM19.8 7.9c-1.5.9-2.4 2.3-2.4 4.1 0 2.1 1.2 3.8 3.1 4.5-.4 1.2-1 2.4-1.7 3.5-1.1 1.6-2.2 3-3.9 3-1.6 0-2.1-1-4-1s-2.5 1-4 1c-1.7 0-2.9-1.5-4-3.1C.7 16.7-.4 11.5 2.2 8.3c1.2-1.6 3-2.5 4.9-2.5 1.7 0 2.9 1.1 4.3 1.1 1.3 0 2.3-1.1 4.3-1.1 1.6 0 3.1.8 4.1 2.1Z',
  {box: [21, 23]},
)
const drawFacebook = glyph(
  'M24 11.5C24 5.1 18.6 0 12 0S0 5.1 0 11.5C0 17.2 4.4 22 10.1 22.9v-8.1H7.1v-3.3h3V9c0-2.9 1.8-4.5 4.5-4.5 1.3 0 2.7.2 2.7.2v2.9h-1.5c-1.5 0-2 .9-2 1.8v2.1h3.4l-.5 3.3h-2.9v8.1C19.6 22 24 17.2 24 11.5Z',
  {box: [24, 23]},
)

export const GoogleLogo = badge(
  [24, 23],
  [
    [
      'M23.5 11.8c0-.9-.1-1.6-.2-2.3H12v4.3h6.5c-.3 1.5-1.1 2.7-2.4 3.5v2.9h3.9c2.2-2 3.5-4.9 3.5-8.4Z',
      '#4285F4',
    ],
    [
      'M12 23c3.2 0 5.9-1 7.9-2.8l-3.9-2.9c-1.1.7-2.4 1.1-4 1.1-3.1 0-5.7-2-6.6-4.8H1.3v3C3.3 20.4 7.3 23 12 23Z',
      '#34A853',
    ],
    [
      'M5.4 13.6c-.2-.7-.4-1.4-.4-2.1s.1-1.4.4-2.1v-3H1.3C.5 7.9 0 9.6 0 11.5s.5 3.6 1.3 5.1l4.1-3Z',
      '#FBBC05',
    ],
    [
      'M12 4.6c1.7 0 3.3.6 4.5 1.7l3.4-3.3C17.9 1.1 15.2 0 12 0 7.3 0 3.3 2.6 1.3 6.4l4.1 3C6.3 6.6 8.9 4.6 12 4.6Z',
      '#EA4335',
    ],
  ],
)

/**
 * The undefined in the type makes the compiler insist on a check after each lookup, since any
 * string may be asked for.
 */
const LOGOS: Record<string, typeof AppleLogo | undefined> = {
  [AuthenticationMethods.APPLE]: AppleLogo,
  [AuthenticationMethods.FACEBOOK]: FacebookLogo,
  [AuthenticationMethods.GOOGLE]: GoogleLogo,
}

/** The provider's mark. */
export function SocialLogo({method, width}: {method: string; width: number}) {
  // A method without an entry, such as EMAIL_PASSWORD, renders nothing.
  const Logo = LOGOS[method]
  return Logo ? <Logo width={width} /> : null
}
