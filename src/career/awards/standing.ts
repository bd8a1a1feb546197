import { canPay } from '../../common/price';
import { awardSeasonYear } from '../../core/award-year';
import { formatBeside } from '../../core/format';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { AwardShow } from './award-shows.data';
import { type Contender, contendersOf } from './contender';
import { canEnter } from './eligibility';
import { entryFee, isEntered } from './entries';
import { isSubmissionOpen } from './phase';

/** The player's releases of the season so far. */
export function seasonSoFar(contenders: readonly Contender[]): { songs: number; streams: number } {
  const songs = contenders.filter(({ type }) => type === 'song');
  return { songs: songs.length, streams: songs.reduce((sum, { reach }) => sum + reach, 0) };
}

export interface Standing {
  isOpen: boolean;
  isSubmitted: boolean;
  /** Why the player can't enter, the most important reason first. */
  reasons: readonly string[];
}

/** The state of the player's entries at a show. All screens use this. */
export function standingAt(show: AwardShow, contenders = contendersOf(awardSeasonYear())): Standing {
  const year = awardSeasonYear();
  const hasWork = contenders.some((work) =>
    show.categories.some((category) => canEnter(category, work, year)),
  );
  const reasons = [
    !hasWork && 'Nothing to enter yet',
    !canPay(entryFee(show)) && sentence`Need ${formatBeside(show.cost, state.cash)} fee`,
  ];
  return {
    isOpen: isSubmissionOpen(show),
    isSubmitted: isEntered(show),
    reasons: reasons.filter((reason) => reason !== false),
  };
}
