import { addNewest } from '../../core/add-newest';
import { nextId } from '../../core/ids';
import { orZero } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { WeeklyEventLog } from '../../sim/week/week';
import { isOpen } from './contract';
import { finalizeCinemaProduction } from './release';

/** One more week on set. After the last one, the film comes out. */
export function advanceCinemaWeek(log: WeeklyEventLog): void {
  const { activeProduction: shoot } = state;
  if (!shoot) {
    loseContract(log);
    return;
  }
  shoot.weeksDone = orZero(shoot.weeksDone) + 1;
  if (shoot.weeksDone >= orZero(shoot.weeks)) finalizeCinemaProduction();
}

/** The studio doesn't wait any longer for a player who hasn't signed. */
function loseContract(log: WeeklyEventLog): void {
  const { offers, lastOfferWeek } = state.cinemaCareer;
  const lost = offers.find(isOpen);
  if (!lost || lastOfferWeek !== state.week - 1) return;
  log.push({
    kind: 'caution',
    parts: sentence`You didn't sign on for ${{ bold: lost.title }}, so someone else got the part.`,
  });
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
