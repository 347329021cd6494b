/*
 * Serves what the app shows around the game over HTTP: a studio page, the header image, the
 * players' portraits and the waiting film. The page and the header are fixed strings sent as they
 * are, a portrait is drawn for the name in the path, and the film is read from disk on each
 * request. contestRecord and leaderboardRecord build links to the header and the portraits, so
 * these paths have to change together with them. The film can be asked for in parts, which needs
 * the range arithmetic at the end.
 */
import {readFile} from 'node:fs/promises'
import {join} from 'node:path'
import {portrait} from '../accounts/portrait'
import type {Area} from '../Backend'

/**
 * The path starts from this directory, so the film is found whatever directory the backend was
 * started in.
 */
const WAITING = join(__dirname, 'waiting.mp4')

/**
 * The text is stretched or squeezed to a width of 160 within the 167 of the view box, so it fits
 * with whichever of the listed fonts the device has.
 */
const header = `<svg xmlns="http://www.w3.org/2000/svg" width="334" height="76" viewBox="0 0 167 38"><defs><linearGradient id="gold" x2="0" y2="1"><stop stop-color="#FFF3C4"/><stop offset="1" stop-color="#F29A0B"/></linearGradient></defs><text x="83.5" y="29" font-family="Teko, Roboto Condensed, Arial Narrow, Arial, sans-serif" font-size="27" font-weight="700" text-anchor="middle" textLength="160" lengthAdjust="spacingAndGlyphs" fill="url(#gold)">MIRELL LIVE</text></svg>`

/** A studio in the place of a real one: the host talks, the lights move. */
const show = `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Mirell Live</title>
<style>
  html, body {margin: 0; height: 100%; overflow: hidden; background: #100667}
  svg {display: block; width: 100%; height: 100%}
  .light {transform-origin: 200px -40px; animation: sweep 5s ease-in-out infinite alternate}
  .light + .light {animation-duration: 7s; animation-direction: alternate-reverse}
  .host {animation: talk 1.6s ease-in-out infinite alternate}
  .arm {transform-origin: 232px 196px; animation: wave 1.1s ease-in-out infinite alternate}
  .mouth {transform-origin: 200px 141px; animation: speak .35s ease-in-out infinite alternate}
  .live {animation: blink 2s step-end infinite}
  @keyframes sweep {from {transform: rotate(-24deg)} to {transform: rotate(24deg)}}
  @keyframes talk {from {transform: translateY(0)} to {transform: translateY(-5px)}}
  @keyframes wave {from {transform: rotate(-4deg)} to {transform: rotate(9deg)}}
  @keyframes speak {from {transform: scaleY(.35)} to {transform: scaleY(1)}}
  @keyframes blink {50% {opacity: .35}}
</style>
</head>
<body>
<svg viewBox="0 0 400 330" preserveAspectRatio="xMidYMid slice">
  <defs>
    <radialGradient id="stage" cy=".35" r=".8"><stop stop-color="#7a3fe0"/><stop offset="1" stop-color="#100667"/></radialGradient>
    <linearGradient id="beam" x2="0" y2="1"><stop stop-color="#fff" stop-opacity=".45"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient>
  </defs>
  <rect width="400" height="330" fill="url(#stage)"/>
  <path class="light" d="M200-40 130 330h140z" fill="url(#beam)"/>
  <path class="light" d="M200-40 150 330h100z" fill="url(#beam)"/>
  <ellipse cx="200" cy="318" rx="190" ry="34" fill="#2a14a0"/>
  <g class="host">
    <path d="M128 330c0-92 18-140 72-140s72 48 72 140z" fill="#c237f1"/>
    <path d="m184 190 16 26 16-26z" fill="#fff"/><path d="m200 206 8 12-8 46-8-46z" fill="#ffd864"/>
    <path class="arm" d="M236 206c30 6 46-10 52-48" fill="none" stroke="#c237f1" stroke-width="24" stroke-linecap="round"/>
    <circle class="arm" cx="289" cy="150" r="13" fill="#e0a97f"/>
    <rect x="186" y="158" width="28" height="38" rx="13" fill="#d0966c"/>
    <ellipse cx="200" cy="118" rx="38" ry="46" fill="#e0a97f"/>
    <path d="M160 116c-6-42 16-62 42-62 28 0 46 22 38 62-4-20-12-30-24-34-18 8-42 6-50 2-4 8-5 18-6 32z" fill="#2b1d14"/>
    <circle cx="186" cy="118" r="4"/><circle cx="214" cy="118" r="4"/>
    <ellipse class="mouth" cx="200" cy="141" rx="11" ry="7" fill="#7a1f2b"/>
  </g>
  <g class="live"><rect x="274" y="262" width="62" height="24" rx="12" fill="#e0203a"/><text x="305" y="279" font-family="Arial, sans-serif" font-size="14" font-weight="700" fill="#fff" text-anchor="middle">LIVE</text></g>
</svg>
</body>
</html>`

export const eliminationPages: Area = app => {
  app.get('/elimination/', async (_, reply) =>
    reply.type('text/html').send(show),
  )

  app.get('/elimination/header.svg', async (_, reply) =>
    reply.type('image/svg+xml').send(header),
  )

  // The suffix is part of the route and not of the name: /elimination/players/CoinQueen.svg asks
  // for the portrait of CoinQueen.
  app.get<{Params: {name: string}}>(
    '/elimination/players/:name.svg',
    async ({params}, reply) =>
      reply.type('image/svg+xml').send(portrait(params.name)),
  )

  /** iPhones play only what they can ask for piece by piece. */
  app.get('/elimination/waiting.mp4', async ({headers}, reply) => {
    const film = await readFile(WAITING)
    // Both headers are set before the range is looked at, so an answer with the whole film also
    // tells the player that it may ask for parts.
    reply.type('video/mp4').header('accept-ranges', 'bytes')
    // This accepts one range with a start, such as bytes=0-1 or bytes=900-. A missing header,
    // several ranges or a form without a start, such as bytes=-500, does not match and gets the
    // whole film with status 200.
    const range = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? '')
    if (!range) return reply.send(film)
    const first = Number(range[1])
    // The last byte is inclusive and is kept within the film. With 1000 bytes, bytes=900- has an
    // empty second group, takes 1000 and is cut to 999; bytes=900-5000 ends at 999 too.
    const last = Math.min(Number(range[2] || film.length), film.length - 1)
    // The header names the last byte itself, while subarray stops before its end, hence last + 1.
    // For bytes=0-1 of 1000 the header says 0-1/1000 and two bytes are sent.
    return reply
      .code(206)
      .header('content-range', `bytes ${first}-${last}/${film.length}`)
      .send(film.subarray(first, last + 1))
  })
}
