import type { AwardSeasonResult } from '../../../core/record/stage';
import { state } from '../../../core/state';
import { AWARD_SHOWS, type AwardCategory, type AwardShow } from '../award-shows.data';
import type { AwardNight } from '../record';
import { seasonOf, winnerOf } from '../season-lists';

/**
 * A ceremony goes through its categories one by one. Nominees and winners are stored at once, so an interrupted
 * ceremony can be shown to its end.
 */
export interface NightHere {
  night: AwardNight;
  show: AwardShow;
  /** The nominees of tonight's categories. */
  season: AwardSeasonResult;
}

export function nightHere(): NightHere | null {
  const night = state.awardNight;
  const show = night && AWARD_SHOWS.find(({ id }) => id === night.showId);
  return show ? { night, show, season: seasonOf(show, night.year) } : null;
}

export const categoryHere = ({ night, show }: NightHere): AwardCategory | undefined =>
  show.categories[night.currentIdx];

const isUpFor = (season: AwardSeasonResult, { id }: AwardCategory): boolean =>
  season[id]?.some(({ isPlayer }) => isPlayer) ?? false;

/** The player is nominated in the current category. */
export const isOwn = (here: NightHere): boolean => isUpFor(here.season, categoryHere(here)!);

/** The index of the next category with the player, or -1. */
export const nextOwn = ({ show, season, night }: NightHere): number =>
  show.categories.findIndex((category, place) => place > night.currentIdx && isUpFor(season, category));

/** The player's nominations and wins tonight. */
export function playersNight({ season }: NightHere): { nominated: number; won: number } {
  const lists = Object.values(season);
  return {
    nominated: lists.filter((list) => list.some(({ isPlayer }) => isPlayer)).length,
    won: lists.filter((list) => winnerOf(list)?.isPlayer).length,
  };
}
