import { awardSeasonYear, isLongOver } from '../../core/award-year';
import { nextId } from '../../core/ids';
import { orZero } from '../../core/numbers';
import { saveGame } from '../../core/page';
import { getPlayerPlatformAvatar } from '../../core/player-profile';
import type { AwardHistoryEntry, AwardSeasonResult, SeasonNominee } from '../../core/record/stage';
import { state } from '../../core/state';
import { steps } from '../../core/steps';
import { AWARD_SHOWS, type AwardCategory, type AwardShow } from './award-shows.data';
import { hasAttended } from './record';

/** The player's result in one category of one season. */
export type AwardRow = Omit<AwardHistoryEntry, 'uid'>;

/** The player's total wins and nominations. Use these numbers everywhere. */
export interface AwardTotals {
  wins: number;
  /** Includes wins. */
  nominations: number;
  log: AwardRow[];
}

type Sighting = Pick<AwardRow, 'showId' | 'category' | 'result'> & {
  year: unknown;
  title?: string | null;
  img?: string | null;
};

/**
 * Records a nomination or a win. Each category of a season has one row, which can change from nominated to won but not
 * back.
 */
export function _logAwardHistory(row: Omit<Sighting, 'year'> & { year?: number }): AwardHistoryEntry {
  const { showId, category, result, title, img } = row;
  const year = row.year || awardSeasonYear();
  const place = state.awardHistory.findIndex(
    (each) => Number(each.year) === year && each.showId === showId && each.category === category,
  );
  const known = state.awardHistory[place];
  if (known) {
    const changed = {
      ...known,
      result: result === 'won' ? result : known.result,
      title: title || known.title,
      img: img || known.img,
    };
    state.awardHistory[place] = changed;
    return changed;
  }
  const written: AwardHistoryEntry = {
    uid: nextId(),
    year,
    showId,
    category,
    title: title ?? '',
    result,
    img: img || getPlayerPlatformAvatar(),
  };
  state.awardHistory.unshift(written);
  return written;
}

/**
 * Counts all awards. Older careers store them in several places, so each one is only counted where it is found first.
 */
export function getAwardTotals(): AwardTotals {
  const rows = new Map<string, AwardRow>();
  for (const { year, showId, category, result, title, img } of sightings()) {
    if (!category) continue;
    const key = `${showId}|${year}|${category}`;
    const known = rows.get(key);
    if (!known) {
      rows.set(key, { year: orZero(year), showId, category, result, title: title ?? '', img: img ?? '' });
    } else if (result === 'won' && known.result !== 'won') {
      Object.assign(known, { result, title: title || known.title, img: img || known.img });
    }
  }
  const log = [...rows.values()];
  return { wins: log.filter(({ result }) => result === 'won').length, nominations: log.length, log };
}

/** The same as `wins` of the totals, for rules that need nothing else in every week. */
export function getPlayerAwardWinCount(): number {
  const won = new Set<string>();
  for (const { year, showId, category, result } of sightings()) {
    if (category && result === 'won') won.add(`${showId}|${year}|${category}`);
  }
  return won.size;
}

function* sightings(): Generator<Sighting> {
  for (const row of state.awardHistory)
    yield row.result === 'won' || row.result === 'nominated' ? row : { ...row, result: 'nominated' };
  for (const { id, year, category, title, img } of state.myAwards) {
    yield { showId: id, year, category, result: 'won', title, img };
  }
  for (const { awardId, year, catName, catId, status, isPlayer, title, img } of state.activeNominations) {
    if (status !== 'nominated' || isPlayer === false) continue;
    yield { showId: awardId, year, category: catName || catId, result: 'nominated', title, img };
  }
  for (const { show, year, category, nominee, hasWon } of seasonNominations()) {
    const result = hasWon ? 'won' : 'nominated';
    yield { showId: show.id, year, category: category.name, result, title: nominee.title, img: nominee.img };
  }
}

interface SeasonNomination {
  show: AwardShow;
  year: number;
  category: AwardCategory;
  nominee: SeasonNominee;
  /** True only after the ceremony, and if the player attended. */
  hasWon: boolean;
}

/** After decades, most of hundreds of seasons are long over. These are only read once. */
const readBefore = new WeakMap<AwardSeasonResult, readonly SeasonNomination[]>();

/** The player's nominations in the lists of past seasons. */
export function* seasonNominations(): Generator<SeasonNomination> {
  for (const [key, season] of Object.entries<AwardSeasonResult | null>(state.awardSeason)) {
    if (!season) continue;
    let nominations = readBefore.get(season);
    if (!nominations) {
      nominations = nominationsIn(key, season);
      if (isLongOver(key)) readBefore.set(season, nominations);
    }
    yield* nominations;
  }
}

function nominationsIn(key: string, season: AwardSeasonResult): readonly SeasonNomination[] {
  const cut = key.lastIndexOf('_');
  const show = cut > 0 && AWARD_SHOWS.find(({ id }) => id === key.slice(0, cut));
  const year = Number(key.slice(cut + 1));
  if (!show || !year) return [];
  return show.categories.flatMap((category) => {
    const nominees = season[category.id];
    const nominee = Array.isArray(nominees) && nominees.find((each) => each?.isPlayer);
    if (!nominee) return [];
    return { show, year, category, nominee, hasWon: nominee.winner && hasAttended(show.id, year) };
  });
}

/** Runs after the player has won an award. */
export const onAwardWon = steps('an award is won');

/** Records a win. The caller must have added the trophy to `myAwards`. */
export function recordPlayerAwardWin(win: Omit<AwardRow, 'result'>): AwardTotals {
  _logAwardHistory({ ...win, result: 'won' });
  onAwardWon.run();
  const totals = getAwardTotals();
  state.nominationsCount = totals.nominations;
  saveGame();
  return totals;
}
