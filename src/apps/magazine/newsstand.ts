import type { ChartArtist } from '../../core/record/chart';
import type { MagazineIssue } from '../../core/record/press';
import { state } from '../../core/state';
import { PUBLICATIONS, type Publication } from './publications.data';

/** What lies on the newsstand: the player's cover as long as it is new, somebody else's otherwise. */
export interface Sale {
  publication: Publication;
  issue?: MagazineIssue;
  star?: ChartArtist;
}

/** In weeks. */
const ON_SALE = 4;

/** The player's issue that is still new. The magazine prints nobody twice while one lies there. */
export const issueOnSale = ({ name }: Publication): MagazineIssue | undefined =>
  state.magazineIssues.find(({ publication, week }) => publication === name && state.week - week < ON_SALE);

/** "Next cover in 3 weeks", for whoever asks too early. */
export function nextCover({ week }: MagazineIssue): string {
  const weeks = week + ON_SALE - state.week;
  return weeks === 1 ? 'Next cover next week' : `Next cover in ${weeks} weeks`;
}

export function newsstand(): Sale[] {
  const stars = (state.chartHistory.artists.at(-1) ?? []).filter(({ isPlayer }) => !isPlayer).slice(0, 24);
  return PUBLICATIONS.map((publication, place) => ({
    publication,
    issue: issueOnSale(publication),
    star: stars[(state.week * PUBLICATIONS.length + place) % stars.length],
  }));
}

/** The cover that stands for the artist: the one they chose, else their newest. */
export const shownIssue = (): MagazineIssue | undefined =>
  state.magazineIssues.find(({ featured }) => featured) ?? state.magazineIssues[0];
