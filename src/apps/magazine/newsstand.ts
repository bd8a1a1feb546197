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

export function newsstand(): Sale[] {
  const stars = (state.chartHistory.artists.at(-1) ?? []).filter(({ isPlayer }) => !isPlayer).slice(0, 24);
  return PUBLICATIONS.map((publication, place) => ({
    publication,
    issue: state.magazineIssues.find(
      (issue) => issue.publication === publication.name && state.week - issue.week < ON_SALE,
    ),
    star: stars[(state.week * PUBLICATIONS.length + place) % stars.length],
  }));
}

/** The cover that stands for the artist: the one they chose, else their newest. */
export const shownIssue = (): MagazineIssue | undefined =>
  state.magazineIssues.find(({ featured }) => featured) ?? state.magazineIssues[0];
