import { count } from '../../core/numbers';
import { isScheduled } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { inLanguage } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import type { CastingOffer } from './record';

type Shoot = Pick<CastingOffer, 'weeks'>;

const plannedWeek = (song: Song): number => count(song.scheduledReleaseWeek) || releaseWeekOf(song);

/** Singles need their artist, so none may come out while they're filming. The shoot begins next week. */
const releasesDuring = (weeks: number): Song | undefined =>
  state.songs.find((song) => {
    const away = isScheduled(song) ? plannedWeek(song) - state.week : 0;
    return away >= 1 && away <= weeks;
  });

/** The reasons why the player can't take part in this shoot. Empty if they have time. */
export function productionConflicts({ weeks }: Shoot): string[] {
  const song = releasesDuring(weeks);
  return [
    state.activeProduction ? 'Another production is already filming' : '',
    state.tour.active ? 'Active tour overlaps the shoot' : '',
    song ? sentence`“${song.title || inLanguage('Scheduled release')}” releases during filming` : '',
  ].filter(Boolean);
}

export function refuseIfBusy(shoot: Shoot): void {
  if (productionConflicts(shoot).length === 0) return;
  throw new Refusal('Schedule conflict', 'Clear your current commitment first.');
}
