import { communityPicture } from '../../../data/pictures';

/** The communities that come with the app. */
export const FAKE_COMMUNITIES = [
  { id: 'popheads', name: 'Pop Parliament', members: 150_000, img: communityPicture('popheads') },
  { id: 'hiphopheads', name: 'Sixteen Bars', members: 200_000, img: communityPicture('hiphopheads') },
  { id: 'indie', name: 'Indie Basement', members: 80_000, img: communityPicture('indie') },
  { id: 'producers', name: 'Bedroom Producers', members: 50_000, img: communityPicture('producers') },
  { id: 'kpop', name: 'K-Pop Stans', members: 500_000, img: communityPicture('kpop') },
] as const;

/** What members of a community write. */
export const memberTexts = (artist: string, community: string) =>
  [
    'This community is undefeated 🔥',
    `Who else is streaming ${artist} right now?`,
    'Does anyone have the presale code?',
    'Unpopular opinion: The new album is a classic.',
    'We need more mods in here tbh.',
    `Can we talk about ${community}?`,
    'Listening to this on repeat 🎧',
    'Vibes are immaculate today.',
    'Anyone going to the tour?',
    'Just dropped a cover, check it out!',
  ] as const;
