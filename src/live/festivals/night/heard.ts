import { formatNumber } from '../../../core/format';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { type Pose, poseAt } from '../../scene/poses';
import { type BillRow, fesBill } from '../bill';
import { newSongLands } from './new-song';
import type { NightHere } from './night';
import type { SetStyle } from './set';
import { knownSongs, projectOfSet, songsOfSet, tracksOnStage } from './setlist';

/** A song of the show, or something that happens between two songs. */
export interface Moment {
  song?: Song;
  guest?: BillRow;
  title: string;
  /** The reaction of the audience, in words and as a number from 0 to 1. */
  says: string;
  mood: number;
  pose: Pose;
}

/** Reactions by how well the audience knows a song, from 1 to 10. Two songs in a row never get the same words. */
const HEARD: readonly [from: number, mood: number, says: readonly [string, string, string]][] = [
  [8, 1, ['They sing every word.', 'The field jumps as one.', 'They sing it for you.']],
  [5, 0.72, ['They know the chorus.', 'Hands go up all the way to the bar.', 'The front half sings along.']],
  [3, 0.5, ['A few know it. The rest nod.', 'Someone shouts the title.', 'Heads begin to move.']],
  [0, 0.32, ["It's new to them. They listen.", 'A few phones come out.', 'Some drift off to the bar.']],
];

const asHeard = ({ song, power }: { song: Song; power: number }, place: number): Moment => {
  const [, mood, says] = HEARD.find(([from]) => power >= from)!;
  return {
    song,
    title: song.title,
    says: says[(place + state.week) % says.length]!,
    mood,
    pose: poseAt(place),
  };
};

const MOST_HEARD = 7;

/** The player's show as a list of moments. The special part that they chose comes in the middle. */
export function momentsOfSet(here: NightHere, style: SetStyle): Moment[] {
  const project = projectOfSet(here.night);
  const songs = project ? tracksOnStage(project).slice(0, MOST_HEARD) : songsOfSet(here.night);
  const moments = knownSongs(songs).map(asHeard);
  if (moments.length === 0) {
    moments.push({
      title: 'Whatever comes',
      says: 'You look at the band.',
      mood: 0.2,
      pose: 'stands',
    });
  }
  const special = specialOf(here, style);
  if (special) moments.splice(Math.ceil(moments.length / 2), 0, special);
  return moments;
}

function specialOf({ festival, night }: NightHere, style: SetStyle): Moment | undefined {
  if (style === 'crowd') {
    const says = `You talk, and ${formatNumber(festival.cap)} people hold their breath.`;
    return { title: 'A word to the field', says, mood: 0.9, pose: 'reaches' };
  }
  if (style === 'guest') {
    const guest = fesBill(festival, night.year).find(
      ({ name, isPlayer }) => !isPlayer && name === night.guest,
    );
    return guest
      ? { guest, title: guest.name, says: 'The loudest noise of the day.', mood: 1, pose: 'reaches' }
      : { title: 'No guest', says: 'No one was free. You carry it alone.', mood: 0.4, pose: 'stands' };
  }
  if (style === 'new') {
    return newSongLands(night.fid)
      ? { title: 'A song nobody has heard', says: 'It goes off like a bomb.', mood: 1, pose: 'shouts' }
      : { title: 'A song no one has heard', says: 'The field goes quiet.', mood: 0.1, pose: 'stands' };
  }
  return undefined;
}
