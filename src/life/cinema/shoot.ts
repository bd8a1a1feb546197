import { addNewest } from '../../core/add-newest';
import { nextId } from '../../core/ids';
import { orZero } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { finalizeCinemaProduction } from './release';

/** One more week on set. After the last one, the film comes out. */
export function advanceCinemaWeek(): void {
  const { activeProduction: shoot } = state;
  if (!shoot) return;
  shoot.weeksDone = orZero(shoot.weeksDone) + 1;
  if (shoot.weeksDone >= orZero(shoot.weeks)) finalizeCinemaProduction();
}

/** Gives the production up. The film never comes out, and nothing is paid back. */
export function cinemaLeaveProductionNow(): void {
  const { activeProduction: shoot } = state;
  if (!shoot) return;
  addNewest('cinemaCareer.contracts', {
    id: `exit-${nextId()}`,
    title: shoot.title,
    status: 'exited',
    week: state.week,
  });
  state.activeProduction = null;
  showToast('Production left', 'Your schedule is clear. Existing buzz was preserved.', 'warning');
  updateUI();
}

/** A song that was scrapped can't be in the film. */
export function loseSoundtrack({ ids }: { ids: ReadonlySet<string> }): void {
  const { activeProduction: shoot } = state;
  if (shoot && ids.has(String(shoot.soundtrackSongId))) shoot.soundtrackSongId = null;
}

/** The weeks that the artist still has to film, this one included. 0 if they aren't filming. */
export function weeksOnSet(): number {
  const { activeProduction: shoot } = state;
  return shoot ? Math.max(1, shoot.weeks - shoot.weeksDone) : 0;
}
