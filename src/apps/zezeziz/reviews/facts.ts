import { isAlbumReview } from '../../../common/critics';
import { readDateText } from '../../../common/date-text';
import { MONTHS_IN_FULL } from '../../../core/calendar';
import { sameId } from '../../../core/ids';
import type { Review } from '../../../core/record/press';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { releaseLabelOf } from '../../../music/catalog/release-label';

/** The player's song or album that the review is about. */
export function workOf(review: Review): Song | Project | undefined {
  if (!review.isPlayer) return undefined;
  const works: readonly (Song | Project)[] = isAlbumReview(review) ? state.projects : state.songs;
  return works.find(({ id, title }) =>
    review.workId === undefined ? title === review.title : sameId(id, review.workId),
  );
}

/** The cover on the day of the review. Until pictures were read, there was none to keep. */
export const coverOf = (review: Review): string | null => review.cover || workOf(review)?.coverArt || null;

/** The label on the day of the release. Other artists' labels are not known. */
export function labelOf(review: Review): string | undefined {
  const work = workOf(review);
  return work && releaseLabelOf(work);
}

export function releaseYearOf(review: Review): number | undefined {
  const work = workOf(review);
  return work?.releaseYear ?? (readDateText(work?.releaseDate) ?? readDateText(review.date))?.getFullYear();
}

/** "January 8, 2024". If only the month is known, it is the first day of it. Other texts stay as they are. */
export function reviewDay({ date }: Review): string {
  if (!date) return 'Review date unavailable';
  const day = readDateText(date);
  return day ? `${MONTHS_IN_FULL[day.getMonth()]} ${day.getDate()}, ${day.getFullYear()}` : date;
}
