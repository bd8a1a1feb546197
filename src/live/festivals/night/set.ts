import { changeEnergy } from '../../../core/energy';
import { formatNumber } from '../../../core/format';
import { updateUI } from '../../../core/page';
import { hurrySave } from '../../../core/saving/changes';
import { state } from '../../../core/state';
import { fesBill } from '../bill';
import { _fesRnd, _fesSeed } from '../seeds';
import { type NightHere, nightAt, writeDown } from './night';
import { rewardsOf } from './outcome';
import { meanPower, projectOfSet, STAGE_TIME, songsOfSet, tracksOnStage } from './setlist';
import { told } from './told';

/** One aspect of the show: its points, and a comment. */
type Part = readonly [worth: number, says?: string];

export type SetStyle = 'straight' | 'crowd' | 'guest' | 'new';

/** Works out the show from the songs, the style, the player's condition and their place on the poster. */
export function fesNightPlay(style: SetStyle): void {
  const here = nightAt('set');
  if (!here) return;
  const { night } = here;
  const parts = [material(here), STYLES[style](here), condition()];
  const worth = parts.reduce((sum, [points]) => sum + points, 0);
  writeDown(here, 'The set', parts.flatMap(([, says]) => says ?? []).join(' '), forSlot(night.slot, worth));
  changeEnergy(-35);
  night.rewards = rewardsOf(here);
  night.step = 'result';
  updateUI();
  // Store this at once, so that closing the game can't undo a bad show.
  hurrySave();
}

/** Good and bad choices count more for headliners, and less for small acts. */
function forSlot(slot: string, worth: number): number {
  if (slot === 'Headline') return Math.round(worth * 1.15);
  return slot === 'Undercard' ? worth + 3 : worth;
}

function material(here: NightHere): Part {
  const { night } = here;
  const project = projectOfSet(night);
  if (project) {
    const power = meanPower(tracksOnStage(project)) ?? 2;
    return [
      Math.round(power * 1.6) - 3,
      `Played ${project.title} front to back. ${
        power >= 6
          ? 'The field knew every word of it.'
          : 'A brave call for a festival: some of it landed, and plenty did not.'
      }`,
    ];
  }
  const songs = songsOfSet(night);
  const power = meanPower(songs);
  if (power === null) return [-10, 'No setlist, no plan. It showed from the first bar.'];
  const isShort = songs.length < STAGE_TIME[night.slot];
  return [
    Math.round(power * 1.7) - 4 - (isShort ? 3 : 0),
    `${isShort ? 'A short set — you left stage time on the table. ' : ''}${told(receptionOf(power))}`,
  ];
}

function receptionOf(power: number): 'known' | 'halfKnown' | 'unknown' {
  if (power >= 7) return 'known';
  return power >= 4 ? 'halfKnown' : 'unknown';
}

const STYLES: Record<SetStyle, (here: NightHere) => Part> = {
  straight: () => [4, 'Straight through, no gimmicks.'],
  crowd(here) {
    state.buzz += 5;
    return [7, told('crowd', { people: formatNumber(here.festival.cap) })];
  },
  guest(here) {
    const { festival, night } = here;
    const others = fesBill(festival, night.year).filter(({ isPlayer }) => !isPlayer);
    const guest = others[Math.floor(_fesRnd(_fesSeed(night.fid) + 9) * others.length)]?.name ?? null;
    night.guest = guest;
    return guest
      ? [10, told('guest', { artist: guest })]
      : [2, 'No one was free to come out, so you carried it alone.'];
  },
  new: (here) => (newSongLands(here.night.fid) ? [12, told('newGood')] : [-9, told('newBad')]),
};

/** Whether the audience likes an unreleased song. The answer stays the same all week. */
const newSongLands = (fid: string): boolean => _fesRnd(_fesSeed(fid) + state.week + 5) > 0.5;

/** The effect of the player's energy after the day. */
function condition(): Part {
  const { energy } = state;
  if (energy < 25)
    return [-22, 'You went on with nothing in the tank, and by the third song you could hear it.'];
  if (energy < 50) return [-10, 'You were tired, and the back half sagged.'];
  return [energy > 85 ? 4 : 0];
}
