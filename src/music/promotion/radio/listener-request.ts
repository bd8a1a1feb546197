import { type Price, pay } from '../../../common/price';
import { uniform } from '../../../core/chance';
import { showToast, updateUI } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { type RadioStation, ROTATIONS } from '../../../data/radio-stations';
import { inCash } from './hosts';

export const requestPrice = ({ cost }: RadioStation): Price & { cash: number } => inCash(cost * 2);

/** How many streams the callers bring at once. */
export const requestStreams = ({ impact }: RadioStation): number => impact * 3;

/** Refuses if the station's listeners have asked for the song before. It only works once. */
export function checkListeners({ listenerBoostUsed }: Song, { id }: RadioStation): void {
  if (listenerBoostUsed?.[id]) {
    throw new Refusal('Already Used', 'Listener request campaign can only be run once per station.');
  }
}

/** Whether a request also adds a week. No song is on air for longer than the heaviest rotation lasts. */
export const addsWeek = ({ radioRotation }: Song): boolean =>
  (radioRotation?.weeksLeft ?? ROTATIONS.Heavy.weeks) < ROTATIONS.Heavy.weeks;

/** Pays people to call the station and ask for the song. */
export function executeListenerBoost(song: Song, station: RadioStation): void {
  checkListeners(song, station);
  pay(requestPrice(station));
  const { radioRotation } = song;
  const isLonger = addsWeek(song);
  if (radioRotation) {
    const streams = Math.floor(requestStreams(station) * uniform(0.8, 1.2));
    song.streams += streams;
    song.weeklyStreams += streams;
    if (isLonger) radioRotation.weeksLeft += 1;
  }
  song.listenerBoostUsed = { ...song.listenerBoostUsed, [station.id]: true };
  showToast(
    'Phone Lines Busy',
    isLonger ? 'Campaign live. Rotation extended by 1 week.' : 'Campaign live. More people hear the song.',
  );
  updateUI();
}
