/*
 * Takes a film of the player's own from draft to running shoot. The draft lives in `filmDraft`,
 * where `planFilm` puts it, and `filmPrice` and `productionOf` derive its cost and its production
 * without changing anything. `startAdvancedProduction` checks the draft, pays, moves the
 * production into `state.activeProduction` and empties the draft. A refusal is thrown before any
 * of that state changes, so the player can correct the same draft and try again.
 */
import { refuseOnBreak } from '../../common/career-guard';
import { type Price, pay } from '../../common/price';
import { isBlank, typedOr } from '../../core/blank';
import { formatMoney } from '../../core/format';
import { nextId } from '../../core/ids';
import { inWork } from '../../core/in-work';
import { count, within } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import type { Distribution, FilmProduction } from '../../core/record/film';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';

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
  poster: string;
}

/**
 * Given fields are spread last and win over the defaults. The empty title, logline and poster and
 * the budget of 0 all fail `checkFilm`, so an untouched draft can't start.
 */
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
  // Throws, so no draft is opened during a shoot.
  refuseWhileFilming();
  if (!filmDraft.value) filmDraft.set(newFilm());
}

/**
 * Inclusive: a budget of exactly 10,000 passes. The refusal text spells the number out, so change
 * both together.
 */
export const LEAST = 10_000;
const SHORTEST_LOGLINE = 20;
const WEEKS = { Film: 8, Series: 12 };

export function filmPrice({ budget, marketing }: FilmDraft): Price & { cash: number } {
  // Each amount is floored by itself, just as `productionOf` does, so the cash paid equals the
  // budget and marketing that the production stores.
  const cash = Math.floor(count(budget)) + Math.floor(count(marketing));
  return {
    cash,
    energy: 40,
    activity: 'cinema',
    bookedAs: 'nowhere',
    tooPoor: ['Not enough cash', sentence`Budget and marketing cost ${formatMoney(cash)}.`],
    tooTired: ['Not enough energy', 'Production needs 40 energy.'],
  };
}

/** The production that this draft would become. */
export function productionOf(draft: FilmDraft): FilmProduction {
  const { title, type, genre, distribution, soundtrackSongId, poster } = draft;
  const { actingSkill, cinemaCareer, name, week } = state;
  // Its length feeds `scriptQuality`: 120 characters with an acting skill of 50 give 45 + 10 + 6 =
  // 61.
  const logline = typedOr(draft.logline);
  const budget = Math.floor(count(draft.budget));
  const sequel = cinemaCareer.pendingSequel;
  // Ten times the budget adds about 8.5 points: 10,000 gives 69 and 1,000,000 gives 86. The added
  // 10 keeps the logarithm finite for a budget of 0.
  const quality = within(35, Math.round(35 + Math.log10(budget + 10) * 8.5), 98);
  return {
    productionId: 'own',
    title: title.trim(),
    type,
    genre,
    role: 'Producer / Lead',
    roleName: 'Producer / Lead',
    roleType: 'lead',
    cover: poster,
    poster,
    scriptQuality: within(35, 45 + Math.round(logline.length / 12) + Math.round(actingSkill * 0.12), 96),
    productionQuality: quality,
    productionValue: quality,
    directorQuality: within(50, Math.round(55 + cinemaCareer.reputation * 0.2), 90),
    scriptSummary: logline,
    budget,
    marketingBudget: Math.floor(count(draft.marketing)),
    distribution,
    soundtrackSongId,
    soundtrack: soundtrackSongId ? [soundtrackSongId] : [],
    weeks: WEEKS[type] ?? WEEKS.Film,
    weeksDone: 0,
    startedWeek: week,
    studio: 'Independent',
    director: name || 'Artist',
    isOwnProduction: true,
    salary: 0,
    backend: 100,
    billing: 'Top Billing',
    sequelOption: true,
    sequelOf: sequel?.sourceMovieId ?? null,
    franchiseId: sequel?.franchiseId ?? null,
    sequelNumber: sequel?.sequelNumber ?? 1,
  };
}

function refuseWhileFilming(): void {
  if (state.activeProduction) throw new Refusal('Already filming', 'Finish your current production first.');
}

/**
 * The first failed check is the one the player sees, so the order of the checks matters.
 */
function checkFilm({ title, logline, poster, budget }: FilmDraft): void {
  refuseOnBreak('cinema');
  refuseWhileFilming();
  if (isBlank(title)) throw new Refusal('Missing title', 'Name the production.').at('prod-title');
  if (typedOr(logline).length < SHORTEST_LOGLINE) {
    const message = 'Write a clear logline of at least 20 characters.';
    throw new Refusal('Script too short', message).at('prod-script');
  }
  if (!poster) {
    throw new Refusal('Missing film art', 'Add and crop the film artwork first.').at('prod-poster');
  }
  // Written as a negated comparison so that NaN is refused too; `budget < LEAST` would let it
  // through.
  if (!(budget >= LEAST)) {
    throw new Refusal('Budget too low', 'The minimum production budget is $10,000.').at('prod-custom-budget');
  }
}

/** Pays for the drafted film. Filming begins next week. */
export function startAdvancedProduction(): void {
  const draft = filmDraft.value;
  if (!draft) return;
  checkFilm(draft);
  // The fresh id replaces the placeholder 'own'. `filmFrom` falls back to it as the franchise id,
  // so a shared one would put unrelated films into one series.
  const production = { ...productionOf(draft), productionId: `own-${nextId()}` };
  pay(filmPrice(draft));
  state.activeProduction = production;
  // Cleared only now, because `productionOf` had to read the sequel's ids and number first.
  state.cinemaCareer.pendingSequel = null;
  filmDraft.set(null);
  showToast('Production started', sentence`${production.title} is now filming.`, 'success');
  updateUI();
}
