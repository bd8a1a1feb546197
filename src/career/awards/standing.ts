import { awardSeasonYear } from '../../core/award-year';
import { formatCompact, formatMoney } from '../../core/format';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { AwardShow } from './award-shows.data';
import { type Contender, contendersOf } from './contender';
import { isEntered } from './entries';
import { isSubmissionOpen } from './phase';

/** The player's songs of the season so far. */
export function seasonSoFar(contenders: readonly Contender[]): { songs: number; streams: number } {
  const songs = contenders.filter(({ type }) => type === 'song');
  return { songs: songs.length, streams: songs.reduce((sum, { reach }) => sum + reach, 0) };
}

/** The songs of the season that an important show asks for, and their streams together. */
const ASKED: readonly [prestige: number, songs: number, streams: number][] = [
  [90, 3, 500_000],
  [75, 2, 100_000],
  [0, 1, 20_000],
];

export interface Standing {
  isOpen: boolean;
  isSubmitted: boolean;
  /** Why the player can't enter, the most important reason first. */
  reasons: readonly string[];
}

/** Whether the player can enter a whole list of works at a show. */
export function standingAt(show: AwardShow, contenders = contendersOf(awardSeasonYear())): Standing {
  const season = seasonSoFar(contenders);
  const [, songs, streams] = ASKED.find(([prestige]) => show.prestige >= prestige)!;
  const reasons = [
    season.songs < songs && sentence`Need ${songs}+ released songs`,
    season.streams < streams && sentence`Need ${formatCompact(streams)} streams`,
    state.cash < show.cost && sentence`Need ${formatMoney(show.cost)} fee`,
  ];
  return {
    isOpen: isSubmissionOpen(show),
    isSubmitted: isEntered(show),
    reasons: reasons.filter((reason) => reason !== false),
  };
}
