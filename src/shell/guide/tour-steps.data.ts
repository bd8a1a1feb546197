import type { ViewName } from '../router/views';

export interface TourStep {
  view: Extract<ViewName, 'dashboard' | 'songs' | 'discography' | 'world' | 'social' | 'options'>;
  title: string;
  body: string;
  /** The id of the element to explain. Without one, the card stands in the middle of the screen. */
  highlight?: string;
  /** Where the card should stand, if there is room. */
  pos: 'bottom' | 'top' | 'center';
  isLast?: boolean;
}

/** The steps of the tour for new players. */
export const cvtTourSteps: readonly TourStep[] = [
  {
    view: 'dashboard',
    highlight: 'level-card-container',
    pos: 'bottom',
    title: 'Home — Your Career HQ',
    body: 'Here you see how far you have come. Tap your level to find out what the next one asks for.',
  },
  {
    view: 'dashboard',
    highlight: 'buzz-circle-val',
    pos: 'bottom',
    title: 'Buzz — Your Hype Meter',
    body: 'How much people talk about you. It lifts every song; new music keeps it up, silence lets it fade.',
  },
  {
    view: 'dashboard',
    highlight: 'fans-display',
    pos: 'top',
    title: 'Money & Fans',
    body: 'Streams bring both. Until they do, a job pays for the studio. Tap your fans to see where they live.',
  },
  {
    view: 'songs',
    pos: 'center',
    title: 'Studio — Make Music',
    body: 'Record a song here. It waits in your vault until you release it as a single or put it on an EP or an album.',
  },
  {
    view: 'songs',
    pos: 'center',
    title: 'Song Quality Matters',
    body: 'Your skills, the people you hire, the number of takes and a mastering that suits the genre make the score. You see what to expect before you pay.',
  },
  {
    view: 'discography',
    pos: 'center',
    title: 'Discography — Your Catalog',
    body: 'Everything you have released is collected here. Tap a work for its streams, its first week and its place in the charts.',
  },
  {
    view: 'world',
    pos: 'center',
    title: 'World — The Industry',
    body: "Jobs, charts, radio, interviews and your manager are here. If you don't know what to do next, look around in World.",
  },
  {
    view: 'world',
    pos: 'center',
    title: 'Gigs & Touring',
    body: 'Artists start on small stages and end in arenas. People come for songs they know, so let yours travel first: Global Fans shows how far they are.',
  },
  {
    view: 'social',
    pos: 'center',
    title: 'Social Hub — Build Your Presence',
    body: 'Instapic, Chirp, ClipTok, VidTube and Soundify: this is everyone you reach. Start with Chirp, and post every few weeks so that people keep finding you.',
  },
  {
    view: 'social',
    pos: 'center',
    title: 'Platform Strategy',
    body: 'Chirp is for words, ClipTok for snippets and dances, Soundify for playlists. Share a snippet before a song is out and more people wait for it.',
  },
  {
    view: 'options',
    pos: 'center',
    title: 'Settings & Save Slots',
    body: 'You can play ten careers side by side; Main Menu lists them all. The game saves by itself, and a backup keeps a copy in your own hands.',
  },
  {
    view: 'options',
    pos: 'center',
    title: 'Career Progression',
    body: 'There are 15 levels, from Bedroom Artist to Retired Mogul. Each lets your songs travel further, to more fans in more countries.',
  },
  {
    view: 'dashboard',
    pos: 'center',
    title: 'You Are Ready',
    body: 'Record your first song, release it and tap Next Week. The world will answer.',
    isLast: true,
  },
];
