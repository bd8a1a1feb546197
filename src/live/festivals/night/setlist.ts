import { sameId } from '../../../core/ids';
import { updateUI } from '../../../core/page';
import { bestPlaceOf } from '../../../core/record/chart-run';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import type { FestivalNight, FestivalSlot } from '../record';
import { nightAt } from './night';

/** The number of songs by place on the poster. */
export const STAGE_TIME: Readonly<Record<FestivalSlot, number>> = {
  Headline: 7,
  'Main Stage': 5,
  Undercard: 4,
};

const OFFERED = 24;
const PROJECTS_OFFERED = 12;

/** The songs that the player can choose, the most streamed first. */
export const fesNightCatalogue = (): Song[] =>
  releasedSongs()
    .sort((one, other) => other.streams - one.streams)
    .slice(0, OFFERED);

export const fesNightProjects = (): Project[] => state.projects.filter(isReleased).slice(0, PROJECTS_OFFERED);

/** How well the audience knows a song, by its best place on the charts. */
const POWERS = [
  [3, 10],
  [10, 8],
  [40, 5],
  [100, 3],
] as const;

/** From 1 to 10. */
const powerAt = (peak: number | null): number =>
  POWERS.find(([rank]) => (peak ?? Number.POSITIVE_INFINITY) <= rank)?.[1] ?? 1;

/** Songs with their best place on the charts, and how well the audience knows them. */
export function knownSongs(songs: readonly Song[]): { song: Song; peak: number | null; power: number }[] {
  return songs.map((song) => {
    const peak = bestPlaceOf(song);
    return { song, peak, power: powerAt(peak) };
  });
}

/** Null if there are no songs. */
export function meanPower(songs: readonly Song[]): number | null {
  const powers = knownSongs(songs).map(({ power }) => power);
  return powers.length > 0 ? powers.reduce((sum, power) => sum + power, 0) / powers.length : null;
}

/** In the order of the catalog, not in which the player chose them. */
export const songsOfSet = ({ setlist }: FestivalNight): Song[] =>
  state.songs.filter((song) => setlist.some((id) => sameId(id, song.id)) && isReleased(song));

export const projectOfSet = ({ project }: FestivalNight): Project | undefined =>
  project === null ? undefined : state.projects.find(({ id }) => sameId(id, project));

export const tracksOnStage = ({ id }: Project): Song[] =>
  state.songs.filter((song) => sameId(song.project, id) && isReleased(song));

/** Adds a song to the show, or removes it. */
export function fesNightToggleSong(id: number): void {
  const here = nightAt('setlist');
  if (!here) return;
  const { night } = here;
  const others = night.setlist.filter((each) => each !== id);
  const time = STAGE_TIME[night.slot];
  if (others.length === night.setlist.length) {
    if (others.length >= time) {
      throw new Refusal('Set is full', `You only have ${time} songs of stage time.`, 'info');
    }
    others.push(id);
  }
  Object.assign(night, { setlist: others, project: null });
  updateUI();
}

/** Plays a whole album instead of single songs. If it is chosen already, removes it. */
export function fesNightPickProject(id: number | string): void {
  const here = nightAt('setlist');
  if (!here) return;
  const { night } = here;
  if (night.project !== null && sameId(night.project, id)) night.project = null;
  else Object.assign(night, { project: String(id), setlist: [] });
  updateUI();
}

/** Confirms the songs. After this, the player has to play. */
export function fesNightConfirmSet(): void {
  const here = nightAt('setlist');
  if (!here) return;
  here.night.step = 'set';
  updateUI();
}
