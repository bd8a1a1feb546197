import { canPay } from '../../common/price';
import { awardSeasonYear } from '../../core/award-year';
import { formatCompact } from '../../core/format';
import { streamsOf } from '../../music/catalog/by-album';
import type { AwardShow } from './award-shows.data';
import { contendersOf, worksOf } from './contender';
import { entryFee, isEntered } from './entries';
import { isSubmissionOpen } from './phase';
import { bestEntryAt, type GoodEntry } from './worth-entering';

/** What the season consists of so far. */
export function seasonSoFar(): { songs: number; streams: number } {
  const { songs } = worksOf(awardSeasonYear());
  return { songs: songs.length, streams: streamsOf(songs) };
}

export interface Standing {
  isOpen: boolean;
  isSubmitted: boolean;
  /** What would do best there. */
  best: GoodEntry | undefined;
  /** Why the player can't enter, the first thing first. How good a work has to be, its chance says. */
  reasons: readonly string[];
}

/** Where the player stands with a show, at whichever door they ask. */
export function standingAt(show: AwardShow, contenders = contendersOf(awardSeasonYear())): Standing {
  const best = bestEntryAt(show, contenders);
  const reasons = [
    !best && 'Nothing of yours fits yet',
    !canPay(entryFee(show)) && `Need $${formatCompact(show.cost)} fee`,
  ];
  return {
    isOpen: isSubmissionOpen(show),
    isSubmitted: isEntered(show),
    best,
    reasons: reasons.filter((reason) => reason !== false),
  };
}
