import { AWARD_SHOWS } from '../../career/awards/award-shows.data';
import { sameId } from '../../core/ids';
import type { AwardWin } from '../../core/record/stage';
import { state } from '../../core/state';

const keyOf = (title: string | null | undefined): string => (title ?? '').trim().toLowerCase();

/**
 * The awards that a song or album has won, such as "THE GRAMOPHONES: Song of the Year". Wins of older careers only know
 * the title of the work, not its id.
 */
export function awardsWon(
  { id, title }: { id: number; title: string },
  type: 'song' | 'project',
): readonly string[] {
  const isOfWork = (win: AwardWin) =>
    (win.workId != null && sameId(win.workId, id)) ||
    (keyOf(title) !== '' && keyOf(win.title) === keyOf(title));
  const lines = state.myAwards.filter(isOfWork).flatMap((win) => {
    const show = AWARD_SHOWS.find((each) => each.id === win.id);
    const honoured = win.workType || show?.categories.find(({ name }) => name === win.category)?.type;
    if (honoured && honoured !== type) return [];
    return `${(show?.name ?? 'Award').toUpperCase()}: ${win.category}`;
  });
  return [...new Set(lines)];
}
