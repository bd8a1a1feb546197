/*
 * Lists the thirteen steps of the tour in playing order. For each one, the tour switches to
 * `view`, waits for the layout and then shows a card with the texts. The first three steps point
 * at an element of the dashboard, while the others have a centred card. The progress dots and the
 * "1 / 13" counter come from the length of this list, so a new step needs no change there.
 */
import type { ViewName } from '../router/views';

/**
 * The position in the list is the step number that the tour stores, so reordering entries reorders
 * the tour.
 */
export interface TourStep {
  /**
   * `Extract` keeps just the names that `ViewName` also has. If a view is renamed there, the steps
   * that use the old name stop compiling. Neighbouring steps may share a view.
   */
  view: Extract<ViewName, 'dashboard' | 'songs' | 'discography' | 'world' | 'social' | 'options'>;
  /**
   * Heading of the card, its name for screen readers and the key of its progress dot, so no two
   * steps may have the same title.
   */
  title: string;
  /**
   * Shown as a single paragraph. The card is measured with this text in it, so a longer one makes
   * it taller and can change where it stands.
   */
  body: string;
  /** The id of the element to explain. Without one, the card stands in the middle of the screen. */
  highlight?: string;
  /** Where the card should stand, if there is room. */
  pos: 'bottom' | 'top' | 'center';
  /**
   * Turns "Next" into "Finish" and makes that button end the tour, so it belongs on the final
   * entry alone.
   */
  isLast?: boolean;
}

/** The steps of the tour for new players. */
export const cvtTourSteps: readonly TourStep[] = [
  {
    view: 'dashboard',
    highlight: 'level-card-container',
    pos: 'bottom',
    title: 'Home — Your Career HQ',
    body: 'Your level, your buzz, your money and your fans are all here. Tap your level or your fans to see the figures behind them.',
  },
  {
    view: 'dashboard',
    highlight: 'buzz-circle-val',
    pos: 'bottom',
    title: 'Buzz — Your Hype Meter',
    body: 'This is how much people talk about you. It brings more streams to every song and fades a little every week. Releases, gigs and posts keep it up.',
  },
  {
    view: 'dashboard',
    highlight: 'fans-display',
    pos: 'top',
    title: 'Money & Fans',
    body: 'Streams bring you both. Until they do, a job can pay for the studio. Tap your fans to see where they live.',
  },
  {
    view: 'songs',
    pos: 'center',
    title: 'Studio — Make Music',
    body: 'Record a song here. It stays in your vault until you release it as a single or put it on an EP or album.',
  },
  {
    view: 'songs',
    pos: 'center',
    title: 'Song Quality Matters',
    body: 'It depends on your skills, the people you hire, the number of takes and a mastering style that suits the genre. The receipt adds up the costs before you record.',
  },
  {
    view: 'discography',
    pos: 'center',
    title: 'Discography — Your Catalog',
    body: "Everything you've released is here. Tap a song or album to see its streams, its chart history and its certifications.",
  },
  {
    view: 'world',
    pos: 'center',
    title: 'World — The Industry',
    body: 'Gigs, tours, label deals, collaborations, investments and radio all start here. Take a look around when you wonder what to do next.',
  },
  {
    view: 'world',
    pos: 'center',
    title: 'Gigs & Touring',
    body: 'Start with small gigs, then play bigger venues and tour through several cities. Global fans shows which countries already listen to you.',
  },
  {
    view: 'social',
    pos: 'center',
    title: 'Social Hub — Build Your Presence',
    body: 'This is everyone you reach on Instapic, Chirp, ClipTok, VidTube and Soundify. Start with Chirp, and post every few weeks so people keep finding you.',
  },
  {
    view: 'social',
    pos: 'center',
    title: 'Platform Strategy',
    body: 'Chirp is for words, Instapic for photos, ClipTok for snippets and dances, VidTube for music videos and Soundify for playlists. Share a snippet before a song is out.',
  },
  {
    view: 'options',
    pos: 'center',
    title: 'Settings & Save Slots',
    body: 'You can have ten careers at once, each in its own slot, and Main Menu lists them all. Past careers shows the artists whose story is over.',
  },
  {
    view: 'options',
    pos: 'center',
    title: 'Career Progression',
    body: 'There are 15 levels, from Bedroom Artist to Retired Mogul. With each one, your songs reach more fans in more countries.',
  },
  {
    view: 'dashboard',
    pos: 'center',
    title: 'You Are Ready',
    body: 'Record your first song, release it and tap Next Week. Then see what the world says.',
    isLast: true,
  },
];
