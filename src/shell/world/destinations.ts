/*
 * Lists where World leads and opens what the player picks. Cards and rows are plain data: each has
 * an `open` function that runs only on a tap, mostly by passing a name to the page's `open`. The
 * screen hands the chosen entry to `enter`, which marks the way back if the entry asks for it,
 * waits for the opening and deals with failures.
 */
import { open, showToast } from '../../core/page';
import { answerThrown } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { openApp } from '../phone/open-app';
import { isFromWorld } from '../router/path';

export interface Destination {
  /**
   * Has to be unique within its list, because the screen uses it as the key of the drawn element.
   * It also names the destination in the error log.
   */
  key: string;
  label: string;
  icon: string;
  /**
   * May return a promise; `enter` waits for it, so a late failure is caught too.
   */
  open: () => unknown;
  /** Leads to World where it would lead to the dashboard. */
  returns?: boolean;
}

export interface Card extends Destination {
  /**
   * A function, so the text is worked out from the career at each drawing and not once when the
   * module loads.
   */
  line: () => string;
  /** The picture behind the words. */
  picture: string;
}

/** If the way there fails, the player is told, because otherwise the tap would seem to do nothing. */
export async function enter({ key, open, returns = false }: Destination): Promise<void> {
  // Set before the opening starts, so it already holds while the next screen comes up. Entries
  // without `returns` leave the flag as it is.
  if (returns) isFromWorld.set(true);
  try {
    // This is the destination's own `open`, which hides the imported one here. The await brings
    // both a direct throw and a rejected promise to the catch below.
    await open();
  } catch (fault) {
    // If the fault has been answered already, it is neither logged nor followed by a second
    // message.
    if (answerThrown(fault)) return;
    // The way failed, so the flag is cleared, whether or not this destination had set it.
    isFromWorld.set(false);
    console.error('[WORLD]', key, fault);
    showToast('Could not open', 'Please try again.', 'error');
  }
}

/** The large cards at the top. */
export const WORLD_CARDS: readonly Card[] = [
  {
    key: 'tour',
    label: 'Touring',
    line: () => 'Plan your next tour',
    icon: 'plane',
    picture: 'assets/concertstype/stadium.png',
    open: () => open('touring'),
  },
  {
    key: 'label',
    label: 'Label',
    // A signed label with a missing or empty name reads "Signed Label".
    line: () => (state.label.signed ? state.label.name || 'Signed Label' : 'Independent artist'),
    icon: 'building',
    picture: 'assets/executives/office/5.webp',
    open: () => open('openLabelHub'),
  },
  {
    key: 'awards',
    label: 'Awards',
    line: () => 'Trophies & honors',
    icon: 'trophy',
    picture: 'assets/trophies/gramophones.jpg',
    // Awards is a phone app, so it goes through `openApp` and not through the page's `open`.
    open: () => openApp('Awards'),
  },
  {
    key: 'billboard',
    label: 'Tally',
    // Week 0 or a missing week reads as week 1. The no-break space keeps the dot on the same line
    // as "rankings".
    line: () => sentence`Official rankings\u00a0· Week ${state.week || 1}`,
    icon: 'chart-line',
    picture: 'assets/trophies/charts.jpg',
    open: () => open('billboard'),
  },
  {
    key: 'jobs',
    label: 'Jobs',
    line: () => 'Find career work',
    icon: 'briefcase',
    picture: 'assets/events/coffee-bar.jpg',
    open: () => open('renderJobCenter', {}),
  },
];

/** A service of World. */
const service = (key: string, label: string, icon: string, open: () => unknown): Destination => ({
  key,
  label,
  icon,
  open,
  returns: true,
});

/** The list below the cards. */
export const WORLD_ROWS: readonly Destination[] = [
  service('festival', 'Festivals', 'music', () => open('fesOpenHub')),
  service('management', 'Management', 'user-tie', () => open('openManagement')),
  {
    key: 'evolution',
    label: 'Career Evolution',
    icon: 'compass',
    // Written out instead of made with `service`, which would set `returns`.
    open: () => open('openCareerEvolutionHub', {}),
  },
  service('certification', 'Certifications', 'certificate', () =>
    open('openCertification', { origin: 'world' }),
  ),
  service('interviews', 'Interviews', 'microphone', () => open('openInterviewHub')),
  service('luxury', 'Luxury', 'gem', () => open('openLifestyleShop')),
  service('cinema', 'Cinema', 'film', () => open('openCinematographyHub', {})),
  service('calendar', 'Social Calendar', 'calendar-days', () => open('openEventsMenu')),
  service('investments', 'Investments', 'chart-line', () => open('openInvestmentHub')),
  service('concerts', 'Concerts', 'music', () => open('openConcertHub')),
  service('radio', 'Radio', 'tower-broadcast', () => open('openRadioHub')),
  service('catalog', 'Catalog', 'compact-disc', () => open('openDiscographyBar', { tab: 'song' })),
  service('analytics', 'Analytics', 'chart-pie', () => open('analysis-hub')),
  { key: 'records', label: 'Records', icon: 'medal', open: () => open('openAchievements') },
  { key: 'gigs', label: 'Local Gigs', icon: 'microphone-lines', open: () => open('showLocalGigs') },
  {
    key: 'regional-promo',
    label: 'Regional Promotion',
    icon: 'bullhorn',
    open: () => open('promoteInCountry'),
  },
  { key: 'merch', label: 'Merch', icon: 'shirt', open: () => open('merch') },
  { key: 'bank', label: 'Bank', icon: 'building-columns', open: () => open('bank') },
  { key: 'artists', label: 'Industry Artists', icon: 'users', open: () => open('openNPCEditor') },
  { key: 'packs', label: 'Artist Packs', icon: 'layer-group', open: () => open('openArtistPacks') },
];
