/*
 * Finds the song, project or video behind each stored award by its title and writes the id and
 * type into the award in `state`. Entries without a title or already linked are passed over.
 */
import { AWARD_SHOWS } from '../../career/awards/award-shows.data';
import type { AwardWin } from '../../core/record/stage';
import { state } from '../../core/state';

const WORKS = [
  ['song', 'songs'],
  ['project', 'projects'],
  ['video', 'videos'],
] as const;

/** Adds ids to awards, which older versions stored with just the title of the work. */
export function linkAwardedWorks(): void {
  for (const win of state.myAwards) {
    if (!win?.title || win.workId) continue;
    const kind = kindOfAward(win);
    // Without a matching kind this is empty, and all three lists are searched, songs first.
    const named = WORKS.filter(([type]) => type === kind);
    for (const [type, list] of named.length > 0 ? named : WORKS) {
      const work = state[list].find(({ title }) => title === win.title);
      if (!work) continue;
      win.workId = work.id;
      win.workType = type;
      break;
    }
  }
}

function kindOfAward(win: AwardWin) {
  const show = AWARD_SHOWS.find(({ id }) => id === win.id);
  return show?.categories.find(({ name }) => name === win.category)?.type;
}
