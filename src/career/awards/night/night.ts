import type { AwardSeasonResult } from '../../../core/record/stage';
import { state } from '../../../core/state';
import { steps } from '../../../core/steps';
import { AWARD_SHOWS, type AwardCategory, type AwardShow } from '../award-shows.data';
import type { AwardNight } from '../record';
import { seasonOf, winnerOf } from '../season-lists';

/**
 * An award night goes from category to category. Its nominees and winners stand in the record of the season from the
 * moment they are known: whoever is interrupted finds the night told to its end.
 */
export interface NightHere {
  night: AwardNight;
  show: AwardShow;
  /** Those on the programme tonight, and who is nominated in them. */
  season: AwardSeasonResult;
}

/** The player has taken their seat, and the first award is near. */
export const onSeated = steps<[AwardShow]>('the player is seated at an award show');

export function nightHere(): NightHere | null {
  const night = state.awardNight;
  const show = night && AWARD_SHOWS.find(({ id }) => id === night.showId);
  return show ? { night, show, season: seasonOf(show, night.year) } : null;
}

export const categoryHere = ({ night, show }: NightHere): AwardCategory | undefined =>
  show.categories[night.currentIdx];

const isUpFor = (season: AwardSeasonResult, { id }: AwardCategory): boolean =>
  season[id]?.some(({ isPlayer }) => isPlayer) ?? false;

/** The player is among those who wait for this envelope. */
export const isOwn = (here: NightHere): boolean => isUpFor(here.season, categoryHere(here)!);

/** The place of the next award that the player is nominated for; -1 when there is none. */
export const nextOwn = ({ show, season, night }: NightHere): number =>
  show.categories.findIndex((category, place) => place > night.currentIdx && isUpFor(season, category));

/** How often the player is nominated tonight, and how often they have won. */
export function playersNight({ season }: NightHere): { nominated: number; won: number } {
  const lists = Object.values(season);
  return {
    nominated: lists.filter((list) => list.some(({ isPlayer }) => isPlayer)).length,
    won: lists.filter((list) => winnerOf(list)?.isPlayer).length,
  };
}
