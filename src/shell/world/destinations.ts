import { open, showToast } from '../../core/page';
import { answerThrown } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { openApp } from '../phone/open-app';

export interface Destination {
  key: string;
  label: string;
  open: () => unknown;
}

export interface Row extends Destination {
  icon: string;
}

export interface Card extends Destination {
  line: () => string;
  /** The picture behind the words. */
  picture: string;
}

/** If the way there fails, the player is told, because otherwise the tap would seem to do nothing. */
export async function enter({ key, open }: Destination): Promise<void> {
  try {
    await open();
  } catch (fault) {
    if (answerThrown(fault)) return;
    console.error('[WORLD]', key, fault);
    showToast('Could not open', 'Please try again.', 'error');
  }
}

/** A smaller button. */
const row = (key: string, label: string, icon: string, open: () => unknown): Row => ({
  key,
  label,
  icon,
  open,
});

/** The large cards at the top. */
export const WORLD_CARDS: readonly Card[] = [
  {
    key: 'tour',
    label: 'Touring',
    line: () => 'Plan your next tour',
    picture: 'assets/concertstype/stadium.png',
    open: () => open('touring'),
  },
  {
    key: 'label',
    label: 'Label',
    line: () => (state.label.signed ? state.label.name || 'Signed Label' : 'Independent artist'),
    picture: 'assets/executives/office/5.webp',
    open: () => open('openLabelHub'),
  },
  {
    key: 'awards',
    label: 'Awards',
    line: () => 'Trophies & honors',
    picture: 'assets/trophies/gramophones.jpg',
    open: () => openApp('Awards'),
  },
  {
    key: 'billboard',
    label: 'Tally',
    line: () => sentence`Official rankings\u00a0· Week ${state.week || 1}`,
    picture: 'assets/trophies/charts.jpg',
    open: () => open('billboard'),
  },
  {
    key: 'jobs',
    label: 'Jobs',
    line: () => 'Find career work',
    picture: 'assets/events/coffee-bar.jpg',
    open: () => open('renderJobCenter', {}),
  },
];

interface Group {
  title: string;
  rows: readonly Row[];
}

/** The other places, by what the player does there. */
export const WORLD_GROUPS: readonly Group[] = [
  {
    title: 'On stage',
    rows: [
      row('festival', 'Festivals', 'music', () => open('fesOpenHub')),
      row('concerts', 'Concerts', 'guitar', () => open('openConcertHub')),
      row('gigs', 'Local Gigs', 'microphone-lines', () => open('showLocalGigs')),
      row('interviews', 'Interviews', 'microphone', () => open('openInterviewHub')),
    ],
  },
  {
    title: 'Your music',
    rows: [
      row('catalog', 'Catalog', 'compact-disc', () => open('openDiscographyBar', { tab: 'song' })),
      row('radio', 'Radio', 'tower-broadcast', () => open('openRadioHub')),
      row('regional-promo', 'Regional Promotion', 'bullhorn', () => open('promoteInCountry')),
      row('analytics', 'Analytics', 'chart-pie', () => open('analysis-hub')),
      row('certification', 'Certifications', 'certificate', () => open('openCertification')),
      row('evolution', 'Career Evolution', 'compass', () => open('openCareerEvolutionHub', {})),
      row('records', 'Records', 'medal', () => open('openAchievements')),
    ],
  },
  {
    title: 'Business',
    rows: [
      row('management', 'Management', 'user-tie', () => open('openManagement')),
      row('merch', 'Merch', 'shirt', () => open('merch')),
      row('luxury', 'Luxury', 'gem', () => open('openLifestyleShop')),
      row('investments', 'Investments', 'arrow-trend-up', () => open('openInvestmentHub')),
      row('bank', 'Bank', 'building-columns', () => open('bank')),
    ],
  },
  {
    title: 'The industry',
    rows: [
      row('artists', 'Industry Artists', 'users', () => open('openNPCEditor')),
      row('packs', 'Artist Packs', 'layer-group', () => open('openArtistPacks')),
      row('cinema', 'Cinema', 'film', () => open('openCinematographyHub', {})),
      row('calendar', 'Social Calendar', 'calendar-days', () => open('events')),
    ],
  },
];
