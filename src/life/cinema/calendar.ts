import { inWeeks } from '../../common/distance';
import { count } from '../../core/numbers';
import { isScheduled } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { CastingOffer } from './record';

type Shoot = Pick<CastingOffer, 'weeks'>;

const plannedWeek = (song: Song): number => count(song.scheduledReleaseWeek) || releaseWeekOf(song);

/** Singles need their artist, so none may come out while they're filming. The shoot begins next week. */
const releasesDuring = (weeks: number, wait = 0): Song | undefined =>
  state.songs.find((song) => {
    const away = isScheduled(song) ? plannedWeek(song) - state.week - wait : 0;
    return away >= 1 && away <= weeks;
  });

/** The reasons why the player can't take part in this shoot. Empty if they have time. */
export function productionConflicts({ weeks }: Shoot): string[] {
  const song = releasesDuring(weeks);
  return [
    state.activeProduction ? 'Another production is already filming' : '',
    state.tour.active ? 'Active tour overlaps the shoot' : '',
    song ? sentence`“${song.title || 'Scheduled release'}” releases during filming` : '',
  ].filter(Boolean);
}

/** Whether the player has time for this shoot. */
export const fits = ({ weeks }: Shoot): boolean =>
  !state.activeProduction && !state.tour.active && !releasesDuring(weeks);

export function refuseIfBusy(shoot: Shoot): void {
  if (!fits(shoot)) throw new Refusal('Schedule conflict', 'Clear your current commitment first.');
}

/** How many weeks the player has to wait until no single comes out during such a shoot. */
function freeIn({ weeks }: Shoot): number {
  let wait = 0;
  for (let song = releasesDuring(weeks); song; song = releasesDuring(weeks, wait)) {
    wait = plannedWeek(song) - state.week;
  }
  return wait;
}

/** The first reason in a few words, with the week from which the calendar is free. Null if the player has time. */
export function obstacleOf(shoot: Shoot): string | null {
  const song = releasesDuring(shoot.weeks);
  if (!song || state.activeProduction || state.tour.active) return productionConflicts(shoot)[0] ?? null;
  return sentence`“${song.title || 'Scheduled release'}” releases during filming. You're free ${inWeeks(freeIn(shoot))}`;
}

/** Why the player has no time for any of these roles. Null if they have, or if they are filming already. */
export function whyNone(shoots: readonly Shoot[]): string | null {
  if (state.activeProduction || shoots.some(fits)) return null;
  if (state.tour.active) return "You're on tour, so films have to wait.";
  const weeks = Math.min(...shoots.map((shoot) => shoot.weeks));
  const title = releasesDuring(weeks)?.title ?? '';
  return sentence`You're releasing “${title}” soon, so you have no time for these roles. You're free ${inWeeks(freeIn({ weeks }))}.`;
}
