import type { ChartArtist } from '../../core/record/chart';
import type { MagazineIssue } from '../../core/record/press';
import { state } from '../../core/state';
import { PUBLICATIONS, type Publication } from './publications.data';

/** An issue on the newsstand: the player's while it is new, otherwise one with another artist. */
export interface Sale {
  publication: Publication;
  issue?: MagazineIssue;
  star?: ChartArtist;
}

/** In weeks. */
const ON_SALE = 4;

/** The player's issue that is still on sale. */
const issueOnSale = ({ name }: Publication): MagazineIssue | undefined =>
  state.magazineIssues.find(({ publication, week }) => publication === name && state.week - week < ON_SALE);

export function newsstand(): Sale[] {
  const stars = (state.chartHistory.artists.at(-1) ?? []).filter(({ isPlayer }) => !isPlayer).slice(0, 24);
  return PUBLICATIONS.map((publication, place) => ({
    publication,
    issue: issueOnSale(publication),
    star: stars[(state.week * PUBLICATIONS.length + place) % stars.length],
  }));
}

/** The cover that represents the artist: their favourite, or else the newest. */
export const shownIssue = (): MagazineIssue | undefined =>
  state.magazineIssues.find(({ featured }) => featured) ?? state.magazineIssues[0];
