import { refuseOnBreak } from '../../common/career-guard';
import { refuseWhileFilming } from '../../common/filming';
import { incomingOffers } from '../../common/label-offers';
import { managerQuestions } from '../../common/manager-questions';
import { open, showToast } from '../../core/page';
import { isPending } from '../../core/record/tour-stop';
import { answerThrown, whyNot } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { viewOf } from '../features';
import { openApp } from '../phone/open-app';
import { hallPicture, numberOneCover, scoutPictures } from './pictures';

export interface Destination {
  key: string;
  label: string;
  open: () => unknown;
}

export interface Row extends Destination {
  icon: string;
  /** How many things there wait for an answer from the player. */
  waiting?: () => number;
  /** Something urgent there, if any. */
  calls?: () => string | false | undefined;
}

export interface Card extends Destination {
  line: () => string;
  /** The first picture fills the card, the others stand in front of it. */
  pictures: () => readonly string[];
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

function nextCity(): string {
  const toCome = (state.tour.schedule ?? []).filter(isPending);
  const [next] = toCome.sort((one, other) => one.scheduledWeek - other.scheduledWeek);
  return next ? ` · ${next.city}` : '';
}

function touringLine(): string {
  const { active, phase, cooldown = 0 } = state.tour;
  const call = viewOf('touring')?.calls?.();
  if (call) return call;
  if (active) return phase === 'selling' ? 'Tickets on sale' : sentence`On the road${nextCity()}`;
  const busy = whyNot(() => {
    refuseOnBreak('tour');
    refuseWhileFilming();
  });
  if (busy) return busy;
  if (cooldown === 1) return 'Your crew needs 1 week off';
  return cooldown > 1 ? sentence`Your crew needs ${cooldown} weeks off` : 'Plan your next tour';
}

function labelsCalling(): string {
  const { length } = incomingOffers();
  if (length === 0) return 'Independent artist';
  return length === 1 ? '1 label wants you' : sentence`${length} labels want you`;
}

function workLine(): string {
  const { job } = state;
  if (!job) return 'Find career work';
  return job.weeksLeft === 1 ? '1 week left' : sentence`${job.weeksLeft} weeks left`;
}

/** The large cards at the top. */
export const WORLD_CARDS: readonly Card[] = [
  {
    key: 'tour',
    label: 'Touring',
    line: touringLine,
    pictures: () => [hallPicture()],
    open: () => open('touring'),
  },
  {
    key: 'label',
    label: 'Label',
    line: () =>
      state.label.signed
        ? viewOf('label')?.invites?.()?.call || state.label.name || 'Signed Label'
        : viewOf('label-empire')?.invites?.()?.call || labelsCalling(),
    pictures: scoutPictures,
    open: () => open('openLabelHub'),
  },
  {
    key: 'awards',
    label: 'Awards',
    line: () => 'Trophies & honors',
    pictures: () => ['assets/trophies/gramophones.jpg'],
    open: () => openApp('Awards'),
  },
  {
    key: 'billboard',
    label: 'Tally',
    line: () => sentence`Official rankings\u00a0· Week ${state.week || 1}`,
    pictures: () => [numberOneCover()],
    open: () => open('billboard'),
  },
  {
    key: 'jobs',
    label: 'Jobs',
    line: workLine,
    pictures: () => ['assets/events/coffee-bar.jpg'],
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
      {
        ...row('festival', 'Festivals', 'music', () => open('fesOpenHub')),
        calls: () => viewOf('festivals')?.calls?.() || viewOf('festivals')?.invites?.()?.call,
      },
      row('concerts', 'Concerts', 'guitar', () => open('openConcertHub')),
      row('gigs', 'Local Gigs', 'microphone-lines', () => open('showLocalGigs')),
      {
        ...row('interviews', 'Interviews', 'microphone', () => open('openInterviewHub')),
        waiting: () => state.interviews.requests.length,
      },
    ],
  },
  {
    title: 'Your music',
    rows: [
      row('catalog', 'Catalog', 'compact-disc', () => open('openDiscographyBar', { tab: 'song' })),
      row('radio', 'Radio', 'tower-broadcast', () => open('openRadioHub')),
      row('analytics', 'Analytics', 'chart-pie', () => open('analysis-hub')),
      row('certification', 'Certifications', 'certificate', () => open('openCertification')),
      row('evolution', 'Career Evolution', 'compass', () => open('openCareerEvolutionHub', {})),
      row('records', 'Records', 'medal', () => open('openAchievements')),
    ],
  },
  {
    title: 'Business',
    rows: [
      {
        ...row('management', 'Management', 'user-tie', () => open('openManagement')),
        waiting: managerQuestions,
      },
      {
        ...row('merch', 'Merch', 'shirt', () => open('merch')),
        calls: () => viewOf('merch')?.invites?.()?.call,
      },
      row('luxury', 'Luxury', 'gem', () => open('openLifestyleShop')),
      {
        ...row('investments', 'Investments', 'arrow-trend-up', () => open('openInvestmentHub')),
        calls: () => viewOf('investments')?.invites?.()?.call,
      },
      row('bank', 'Bank', 'building-columns', () => open('bank')),
    ],
  },
  {
    title: 'The industry',
    rows: [
      row('artists', 'Industry Artists', 'users', () => open('openNPCEditor')),
      row('packs', 'Artist Packs', 'layer-group', () => open('openArtistPacks')),
      {
        ...row('cinema', 'Cinema', 'film', () => open('openCinematographyHub', {})),
        calls: () => viewOf('cinema-hub')?.calls?.(),
      },
      {
        ...row('calendar', 'Social Calendar', 'calendar-days', () => open('events')),
        calls: () => viewOf('events')?.invites?.()?.call,
      },
    ],
  },
];
