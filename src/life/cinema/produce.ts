import { type Price, pay } from '../../common/price';
import { formatMoney } from '../../core/format';
import { nextId, sameId } from '../../core/ids';
import { inWork } from '../../core/in-work';
import { count, within } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import type { Distribution, FilmProduction } from '../../core/record/film';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { chartCover } from '../../data/pictures';
import { sentence } from '../../i18n/sentence';
import { soundtrackSongs } from './audition';
import { FULL_BUDGET } from './results';

/** A film that the player is about to produce. */
export interface FilmDraft {
  title: string;
  type: 'Film' | 'Series';
  genre: string;
  logline: string;
  /** In dollars. */
  budget: number;
  marketing: number | null;
  distribution: Distribution;
  soundtrackSongId: string | number | null;
  /** Empty for the artwork that comes with the genre. */
  poster: string;
}

export const newFilm = (fields: Partial<FilmDraft> = {}): FilmDraft => ({
  title: '',
  type: 'Film',
  genre: 'Drama',
  logline: '',
  budget: 0,
  marketing: null,
  distribution: 'hybrid',
  soundtrackSongId: null,
  poster: '',
  ...fields,
});

export const filmDraft = inWork<FilmDraft>();

/** Begins a film, or goes on with an unfinished one. */
export function planFilm(): void {
  if (!filmDraft.value) filmDraft.set(newFilm());
}

export const LEAST = 10_000;
/** As much as the greatest studios spend. */
const MOST = 80_000_000;
/** Everyone finds a theater for a film this small. */
const SMALL = 100_000;

/**
 * The highest budget of the player's own film: a dollar for each fan. Without this limit, anyone could grow rich on
 * films within a few years, and music would no longer matter.
 */
export const mostBudget = (): number => within(SMALL, Number(count(state.fans).toPrecision(2)), MOST);
const SHORTEST_LOGLINE = 20;
const WEEKS = { Film: 8, Series: 12 };

/** Stock pictures for posters, by genre. */
const ART: Readonly<Record<string, number>> = {
  Drama: 127,
  Comedy: 50,
  Action: 3,
  Thriller: 78,
  Romance: 51,
  'Science Fiction': 130,
  Animation: 131,
  Musical: 110,
};
export const posterOf = ({ poster, genre }: FilmDraft): string => poster || chartCover(ART[genre] ?? 127);

export const marketingOf = ({ marketing }: FilmDraft): number => Math.floor(count(marketing));

/** The part of the film that the player pays, and so owns. A backer pays the rest of a cheap one. */
export const ownPart = (budget: number): number => Math.min(1, count(budget) / FULL_BUDGET);

export function filmPrice(draft: FilmDraft): Price & { cash: number } {
  const cash = Math.floor(count(draft.budget)) + marketingOf(draft);
  return {
    cash,
    energy: 40,
    activity: 'cinema',
    bookedAs: 'Film Production',
    of: draft.title.trim(),
    tooPoor: ['Not enough cash', sentence`Budget and marketing cost ${formatMoney(cash)}.`],
    tooTired: ['Not enough energy', 'Production needs 40 energy.'],
  };
}

/** The production that this draft would become. */
export function productionOf(draft: FilmDraft): FilmProduction {
  const { title, type, genre, distribution, soundtrackSongId: chosen } = draft;
  const { actingSkill, cinemaCareer, name, week } = state;
  const logline = draft.logline.trim();
  const budget = Math.floor(count(draft.budget));
  const sequel = cinemaCareer.pendingSequel;
  const picture = posterOf(draft);
  // Another film may have used the song since it was chosen.
  const song = chosen === null ? undefined : soundtrackSongs().find(({ id }) => sameId(id, chosen));
  return {
    productionId: 'own',
    title: title.trim(),
    type,
    genre,
    role: 'Producer / Lead',
    roleName: 'Producer / Lead',
    roleType: 'lead',
    cover: picture,
    poster: picture,
    scriptQuality: within(35, 45 + Math.round(logline.length / 12) + Math.round(actingSkill * 0.12), 96),
    productionQuality: within(35, Math.round(35 + Math.log10(budget + 10) * 8.5), 98),
    directorQuality: within(50, Math.round(55 + cinemaCareer.reputation * 0.2), 90),
    scriptSummary: logline,
    budget,
    marketingBudget: marketingOf(draft),
    distribution,
    soundtrackSongId: song?.id ?? null,
    weeks: WEEKS[type] ?? WEEKS.Film,
    weeksDone: 0,
    startedWeek: week,
    studio: 'Independent',
    director: name || 'Artist',
    isOwnProduction: true,
    salary: 0,
    backend: 100 * ownPart(budget),
    billing: 'Top Billing',
    sequelOption: true,
    sequelOf: sequel?.sourceMovieId ?? null,
    franchiseId: sequel?.franchiseId ?? null,
    sequelNumber: sequel?.sequelNumber ?? 1,
  };
}

export function checkFilm({ title, logline, budget }: FilmDraft): void {
  if (state.activeProduction) throw new Refusal('Already filming', 'Finish your current production first.');
  if (state.tour.active) throw new Refusal('Schedule conflict', "You're on tour, so films have to wait.");
  if (!title.trim()) throw new Refusal('Missing title', 'Name the production.');
  if (logline.trim().length < SHORTEST_LOGLINE) {
    throw new Refusal('Script too short', 'Write a clear logline of at least 20 characters.');
  }
  if (!(budget >= LEAST)) throw new Refusal('Budget too low', 'The minimum production budget is $10,000.');
  const most = mostBudget();
  if (budget <= most) return;
  throw new Refusal(
    'Budget too high',
    most < MOST
      ? sentence`You have the fans for a film of up to ${formatMoney(most)}.`
      : 'No one spends more than $80 million on a film.',
  );
}

/** Pays for the drafted film. Filming begins next week. */
export function startAdvancedProduction(): void {
  const draft = filmDraft.value;
  if (!draft) return;
  checkFilm(draft);
  const production = { ...productionOf(draft), productionId: `own-${nextId()}` };
  pay(filmPrice(draft));
  state.activeProduction = production;
  state.cinemaCareer.pendingSequel = null;
  filmDraft.set(null);
  showToast('Production started', sentence`${production.title} is now filming.`, 'success');
  updateUI();
}
