import { type Price, pay } from '../../../common/price';
import { uniform } from '../../../core/chance';
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { underWay } from '../../../core/under-way';
import { sentence } from '../../../i18n/sentence';
import { songWith } from '../../../music/catalog/find';
import { STREAMS_FROM_PULSE } from '../../../music/release/streams-before';
import { tellForSure } from '../../../shell/overlays/tell-for-sure';
import { isIn } from '../../../shell/phone/open-app';
import type { PulsePlaylist } from '../playlists.data';
import { way } from '../way';

export const PITCH = {
  energy: 15,
  tooTired: ['Tired', 'Need 15 Energy to pitch.'],
} satisfies Price;

const REVIEW_MS = 2_000;
const GAIN = { fans: 2_500, buzz: 12 };

export type PulseVerdict = { songId: Song['id']; playlistId: string } & (
  | { accepted: true }
  | { accepted: false; reason: string }
);

/** One place on a list counts once, so a song that the curators are listening to isn't offered to them again. */
const reviews = underWay();
const keyOf = (playlist: PulsePlaylist, song: Song): string => `${playlist.id} ${song.id}`;

/** From this many weeks after its release on, a song is too old for the curators. */
const TOO_OLD = 4;

/** The songs that can be offered to a playlist: all that are to come, and those that are new. */
export const pitchableSongs = (playlist: PulsePlaylist): Song[] =>
  state.songs.filter(
    (song) =>
      !song.pulsePlaylists.includes(playlist.id) &&
      !reviews.has(keyOf(playlist, song)) &&
      (!isReleased(song) || state.week - releaseWeekOf(song) < TOO_OLD),
  );

/** Offers a song to the curators of a playlist. They answer a moment later. */
export function submitPulsePitch(playlist: PulsePlaylist, songId: Song['id']): void {
  const song = pitchableSongs(playlist).find(({ id }) => id === songId);
  if (!song) return;
  pay(PITCH);
  updateUI();
  showToast('Pitch Sent', 'Pulse Curators are reviewing...', 'info');
  reviews.answer(keyOf(playlist, song), REVIEW_MS, () => {
    const heard = songWith(songId);
    if (!heard) return;
    const verdict = judge(playlist, heard);
    // From what Pulse recommends, a pitch leads to the list.
    if (isIn(way) && way.pages.value.at(-1)?.name === 'forYou') way.visit('playlist', { id: playlist.id });
    tellForSure('pulseVerdict', verdict);
  });
}

function judge(playlist: PulsePlaylist, song: Song): PulseVerdict {
  const about = { songId: song.id, playlistId: playlist.id };
  const buzz = count(state.buzz);
  const score = song.quality + Math.min(25, buzz / 20) + uniform(-10, 15);
  if (score < playlist.difficulty || buzz < playlist.buzzReq) {
    return { ...about, accepted: false, reason: reasonAgainst(playlist, song) };
  }
  song.pulsePlaylists = [...song.pulsePlaylists, playlist.id];
  song.streams += STREAMS_FROM_PULSE;
  state.fans += GAIN.fans;
  state.buzz += GAIN.buzz;
  updateUI();
  return { ...about, accepted: true };
}

function reasonAgainst({ difficulty, buzzReq }: PulsePlaylist, { quality }: Song): string {
  if (quality < difficulty - 15) return "Production quality isn't high enough for this list.";
  return count(state.buzz) < buzzReq
    ? sentence`We need artists with more global presence (Requires ${formatCompact(buzzReq)} Buzz).`
    : "It doesn't fit our current editorial vibe.";
}
