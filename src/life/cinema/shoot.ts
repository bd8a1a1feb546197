import { addNewest } from '../../core/add-newest';
import { nextId } from '../../core/ids';
import { orZero } from '../../core/numbers';
import { open, showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { WeeklyEventLog } from '../../sim/week/week';
import { keepOffers } from './offers';
import { finalizeCinemaProduction } from './release';

/** One more week on set. After the last one, the film comes out. */
export function advanceCinemaWeek(log: WeeklyEventLog): void {
  const { activeProduction: shoot } = state;
  if (shoot) {
    shoot.weeksDone = orZero(shoot.weeksDone) + 1;
    const { title, weeksDone, weeks } = shoot;
    if (weeksDone >= orZero(weeks)) finalizeCinemaProduction(log);
    else {
      log.push({
        kind: 'info',
        about: 'video',
        parts: sentence`${{ bold: title }}: week ${weeksDone} of ${weeks} on set.`,
        leadsTo: () => open('openActiveCinemaProduction'),
      });
    }
  }
  // The dashboard knows the roles before the player opens the cinema.
  keepOffers();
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
