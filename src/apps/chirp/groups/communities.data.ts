import { lines } from '../../../data/names';
import { chartCover } from '../../../data/pictures';

/** The communities that come with the app. */
export const FAKE_COMMUNITIES = [
  { id: 'popheads', name: 'Pop Parliament', members: 150_000, img: chartCover(2) },
  { id: 'hiphopheads', name: 'Sixteen Bars', members: 200_000, img: chartCover(3) },
  { id: 'indie', name: 'Indie Basement', members: 80_000, img: chartCover(4) },
  { id: 'producers', name: 'Bedroom Producers', members: 50_000, img: chartCover(5) },
  { id: 'kpop', name: 'K-Pop Stans', members: 500_000, img: chartCover(6) },
] as const;

/** What members write in every community. `{artist}` is the player. */
export const MEMBERS_TEXTS = lines`
  This community is undefeated 🔥
  Who else is streaming {artist} right now?
  Does anyone have the presale code?
  Unpopular opinion: The new album is a classic.
  We need more mods in here tbh.
  Can we talk about {community}?
  Listening to this on repeat 🎧
  Vibes are immaculate today.
  Anyone going to the tour?
  Just dropped a cover, check it out!`;
