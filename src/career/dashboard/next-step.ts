/**
 * What the player could do now, the most useful first. A step appears only while it can be done and would change
 * something (`isNoticeable` judges streams). `wiring/first-year.test.ts` follows these steps for a year.
 */

import type { Activity } from '../../common/career-breaks.data';
import { cvtCareerActionAllowed } from '../../common/career-guard';
import { bestJob } from '../../common/jobs';
import { canPay } from '../../common/price';
import { WEEKS_A_YEAR } from '../../core/calendar';
import { keepInCareer } from '../../core/keep-in-career';
import { count } from '../../core/numbers';
import type { Career } from '../../core/record/career';
import { wasReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { isDue } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { type ReleaseStep, releaseSteps } from '../../music/album-creator/next-release';
import { albumForCharts } from '../../music/album-creator/suggested-album';
import { ownSongs } from '../../music/catalog/ownership';
import { dancePrice } from '../../music/promotion/campaigns/dance';
import { canGiveInterview } from '../../music/promotion/interview/interview';
import { bestPressRun, isPressWorthIt } from '../../music/promotion/rollout/before-release';
import { hasSinglesOut } from '../../music/release/saved-for-ep';
import {
  albumAtLabel,
  isNew,
  isOnItsWay,
  recordedSongs,
  songsAtLabel,
  turnedDownSong,
  unheardSong,
  waitingSongs,
} from '../../music/release/waiting';
import { missingSessionMoney } from '../../music/studio/session-money';
import { isTimeToRecord } from '../../music/studio/suggested-session';
import { appOf, type Invitation, type View, viewOf } from '../../shell/features';
import type { AwardShow } from '../awards/award-shows.data';
import { nightOfNominee } from '../awards/night/ceremony';
import { type AwaitedLead, awaitedLead } from '../evolution/comeback/awaited';
import { nextMarket, offerIn } from '../evolution/fans/offers';
import { type HitAhead, hitAhead } from '../levels/hit-ahead';
import { rankAhead } from '../levels/level-up';
import { fansInReach } from '../reach/fans-in-reach';
import { type SingleStep, singleBeside, starSingle, withStar } from './big-singles';

/** Before the first release, interviews don't matter. */
const NO_CALLS: Pick<Career['interviews'], 'scheduled' | 'requests'> = { scheduled: [], requests: [] };
/** While the label is listening to this many songs, no further one is suggested. A full vault would never end. */
const MOST_AT_LABEL = 4;
/** With this many fans, two known songs are enough for an EP or album. More interviews in a row would be a chore. */
const WELL_KNOWN = 100_000;
const SUNG_AHEAD = 2;
/** How many weeks promotion of a song lasts. */
const WEEKS_HEARD = 3;

/** What views and apps suggest in their own words, each with its icon. */
export const OFFERS = {
  apply: 'guitar',
  gig: 'guitar',
  playlist: 'headphones',
  clip: 'clapperboard',
  'plan tour': 'ticket',
  'film contract': 'film',
  role: 'film',
  'first product': 'shirt',
  restock: 'shirt',
  video: 'clapperboard',
  invitation: 'champagne-glasses',
  'press vinyl': 'record-vinyl',
  invest: 'arrow-trend-up',
  train: 'graduation-cap',
  'share photo': 'camera',
  'own label': 'building',
  label: 'handshake',
  chirp: 'bullhorn',
  deal: 'handshake',
  manager: 'user-tie',
  bank: 'building-columns',
} as const;

/** Places that only need to be pointed out. Each is suggested for one week, when it first helps. */
const NAMED_ONCE: readonly NextStep['what'][] = ['chirp', 'deal', 'manager', 'bank'];

interface PlaceFields {
  /** The places that have been suggested and won't be again. */
  placesNamed: Partial<Record<NextStep['what'], true>>;
}

declare module '../../core/record/career' {
  interface Career extends PlaceFields {}
}

keepInCareer<PlaceFields>({}, () => ({ placesNamed: {} }));

/** Call this when the player has seen a suggestion. If it's one of these places, it isn't made again. */
export function notePlace({ what }: NextStep): boolean {
  if (!NAMED_ONCE.includes(what)) return false;
  state.placesNamed[what] = true;
  return true;
}

export type NextStep =
  | { what: 'festival' }
  | { what: 'award night'; show: AwardShow }
  /** `date` tells two nights apart that wait in the same week. */
  | { what: 'tour'; date?: string }
  | { what: 'comeback' }
  | ({ what: 'lead record' } & AwaitedLead)
  | { what: 'interview' | 'interview request'; outlet: string }
  | ReleaseStep
  | { what: 'pitch album' | 'press run'; album: Project }
  | { what: 'pitch'; song: Song }
  | { what: 'answer label'; song: Song }
  | { what: 'promote'; song: Song }
  | { what: 'dance'; song: Song; hit: HitAhead }
  | SingleStep
  | { what: 'award'; show: AwardShow }
  | { what: 'work' }
  | { what: 'record'; waiting: number }
  | { what: 'win fans'; missing: number }
  | { what: keyof typeof OFFERS; advice: NonNullable<Invitation['advice']> };

/** Suggestions that a career break can pause. */
const ACTIVITIES: Partial<Record<NextStep['what'], Activity>> = {
  interview: 'promotion',
  'interview request': 'promotion',
  'release album': 'release',
  'make album': 'studio',
  release: 'release',
  'lead record': 'release',
  award: 'awards',
  'award night': 'awards',
  apply: 'performance',
  gig: 'performance',
  'plan tour': 'tour',
  'film contract': 'cinema',
  role: 'cinema',
  promote: 'promotion',
  'press run': 'promotion',
  video: 'video',
  playlist: 'promotion',
  clip: 'social',
  dance: 'promotion',
  record: 'studio',
  star: 'studio',
  single: 'release',
  invitation: 'social',
  'win fans': 'promotion',
  'share photo': 'social',
  chirp: 'social',
  manager: 'promotion',
};

/**
 * Everything useful that the player can do this week, the best first. Finished music comes before new recordings, and
 * free steps before paid ones.
 */
export function* nextSteps(): Generator<NextStep> {
  for (const step of allSteps()) {
    const activity = ACTIVITIES[step.what];
    if (!activity || cvtCareerActionAllowed(activity, true)) yield step;
  }
}

function* allSteps(): Generator<NextStep> {
  if (viewOf('festivals')?.calls?.()) yield { what: 'festival' };
  const show = nightOfNominee();
  if (show) yield { what: 'award night', show };
  if (viewOf('touring')?.calls?.()) {
    const date = state.tour.schedule?.find((stop) => isDue(stop, state.week))?.id;
    yield { what: 'tour', ...(date && { date }) };
  }
  // A part that the player has won is lost at the end of the week. Auditions can wait.
  const cinema = viewOf('cinema-hub');
  const isPartWon = Boolean(cinema?.calls?.());
  if (isPartWon) yield* offered('film contract', cinema);
  if (state.careerEvolution?.comebackReady) yield { what: 'comeback' };
  const lead = awaitedLead();
  if (lead) yield { what: 'lead record', ...lead };
  const { scheduled, requests } = state.songs.some(wasReleased) ? state.interviews : NO_CALLS;
  if (scheduled[0]) yield { what: 'interview', outlet: scheduled[0].outlet.name };
  yield* starSingle();
  yield* withStar('charts');
  yield* makeKnown();
  yield* releases();
  yield* withStar('fans');
  yield* singleBeside();
  const album = albumAtLabel();
  if (album && album.approvalStatus !== 'pending') yield { what: 'pitch album', album };
  const unheard = songsAtLabel() < MOST_AT_LABEL && unheardSong();
  if (unheard) yield { what: 'pitch', song: unheard };
  const turnedDown = turnedDownSong();
  if (turnedDown) yield { what: 'answer label', song: turnedDown };
  if (state.label.signed) yield* offered('label', viewOf('label'));
  yield* offered('own label', viewOf('label-empire'));
  if (ownSongs().length === 0) return yield* firstSong();
  if (needsWork()) yield { what: 'work' };
  yield* offered('chirp', appOf('Chirp'));
  if (!state.label.signed) yield* offered('deal', viewOf('label'));
  yield* offered('manager', viewOf('management'));
  yield* offered('bank', viewOf('bank'));
  // An evening on local radio changes nothing for a star. Who asks is still listed under Interviews.
  if (requests[0] && state.fans < WELL_KNOWN)
    yield { what: 'interview request', outlet: requests[0].outlet.name };
  yield* offered('invitation', viewOf('events'));
  yield* offered('apply', viewOf('festivals'));
  yield* offered('gig', viewOf('concert'));
  yield* offered('plan tour', viewOf('touring'));
  if (!isPartWon) yield* offered('role', cinema);
  yield* offered(state.merch.length > 0 ? 'restock' : 'first product', viewOf('merch'));
  yield* offered('press vinyl', viewOf('vinyl-studio'));
  const unknown = unknownSong();
  if (unknown && canGiveInterview(unknown)) yield { what: 'promote', song: unknown };
  yield* offered('playlist', appOf('Pulse'));
  yield* offered('video', appOf('VidTube'));
  yield* offered('clip', appOf('ClipTok'));
  if (isTimeToRecord()) yield { what: 'record', waiting: recordedSongs().length };
  const missing = fansInReach();
  if (missing > 0) yield winFans(missing);
  yield* offered('invest', viewOf('investments'));
  yield* offered('train', viewOf('skills'));
  yield* offered('share photo', appOf('Instapic'));
}

/** Suggests a campaign, or the press as long as it wins new fans for less money. */
function winFans(missing: number): NextStep {
  const { price, wins } = offerIn(nextMarket());
  const press = bestPressRun();
  return press && press.priceOfFan < price.cash / wins[0]
    ? { what: 'press run', album: press.album }
    : { what: 'win fans', missing };
}

function* offered(
  what: keyof typeof OFFERS,
  by: Pick<View<object>, 'invites'> | undefined,
): Generator<NextStep> {
  if (state.placesNamed[what]) return;
  const advice = by?.invites?.()?.advice;
  if (advice) yield { what, advice };
}

/** Whoever has no song yet should spend their money on nothing else. Gigs and parts in films bring some. */
function* firstSong(): Generator<NextStep> {
  if (isTimeToRecord()) yield { what: 'record', waiting: 0 };
  if (needsWork()) yield { what: 'work' };
  yield* offered('gig', viewOf('concert'));
  yield* offered('role', viewOf('cinema-hub'));
}

/** If a song should chart, it gets most of an EP's attention. The press hears of an album before everybody else. */
function* releases(): Generator<NextStep> {
  for (const step of releaseSteps()) {
    if (step.what === 'release album' && isPressWorthIt(step.album))
      yield { what: 'press run', album: step.album };
    const album = step.what === 'make album' && rankAhead() ? albumForCharts(step.album) : null;
    yield album ? { what: 'make album', album } : step;
  }
}

/** With this many fans, an interview about each song of an album changes nothing, and takes a player's whole evening. */
const STAR = 1_000_000;

/**
 * Suggests promotion for unreleased songs: an interview brings fans, a dance challenge listeners. If the player still
 * needs a hit, only the latter is suggested, because more fans also raise the streams that a hit needs.
 */
function* makeKnown(): Generator<NextStep> {
  // Before the first releases, other steps are more useful.
  const waiting = hasSinglesOut() ? waitingSongs() : [];
  const unsung = waiting.filter(({ promotionBudget }) => promotionBudget <= 0);
  const [song] = unsung;
  const isEnough = state.fans >= WELL_KNOWN && waiting.length - unsung.length >= SUNG_AHEAD;
  if (!song || isEnough) return;
  const hit = hitAhead();
  if (hit && canPay(dancePrice('Organic'))) yield { what: 'dance', song, hit };
  if (!hit && state.fans < STAR && canGiveInterview(song)) yield { what: 'promote', song };
}

/** A planned song without hype, or the newest released one that isn't being promoted. */
function unknownSong(): Song | undefined {
  const songs = ownSongs();
  const planned = songs.find((song) => isOnItsWay(song) && !song.project && song.promotionBudget <= 0);
  const fresh = songs.filter((song) => isNew(song) && !song.originalId);
  const isHeardOf = ({ postReleaseCampaigns: pushes }: Song) =>
    pushes.some(({ startWeek }) => state.week - startWeek < WEEKS_HEARD);
  return planned ?? (fresh.some(isHeardOf) ? undefined : fresh[0]);
}

/** Suggests a job if it pays more than the player earns with music, and if their savings wouldn't last a year. */
function needsWork(): boolean {
  const job = state.job ? undefined : bestJob();
  if (!job) return false;
  // Stars don't fold clothes.
  if (state.fans >= WELL_KNOWN && !missingSessionMoney()) return false;
  return job.wage > Math.max(count(state.weeklyFinancials?.netIncome), state.cash / WEEKS_A_YEAR);
}
