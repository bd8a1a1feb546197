import { pick } from '../../core/chance';
import { sameId } from '../../core/ids';
import { showToast } from '../../core/page';
import { careerMemory } from '../../core/this-career';
import { sentence } from '../../i18n/sentence';
import { showApp } from '../../shell/phone/open-app';
import { own, type Track } from './catalogue';
import { visit, way } from './way';

/** Nothing is heard: the queue only shows what would play. */
interface Queue {
  tracks: readonly Track[];
  place: number;
  isPlaying: boolean;
}

export const queue = careerMemory<Queue>(() => ({ tracks: [], place: 0, isPlaying: false }));

/** The songs of the last list that was open or played. */
const collection = careerMemory<readonly Track[]>(() => []);

export const current = (): Track | undefined => whatPlays()?.track;

/** The song that plays, as it is called today. Songs that were taken down meanwhile are left out. */
function whatPlays(): { track: Track; place: number } | undefined {
  const { tracks, place: start } = queue.value;
  for (let step = 0; step < tracks.length; step++) {
    const place = (start + step) % tracks.length;
    const queued = tracks[place]!;
    const track = queued.isMine ? own().find(({ id }) => sameId(id, queued.id)) : queued;
    if (track) return { track, place };
  }
}

export const browse = (tracks: readonly Track[]): void => collection.set(tracks);

/** Plays a list from its first song, or from another one. */
export function play(tracks: readonly Track[], place = 0): void {
  collection.set(tracks);
  if (tracks.length === 0) showToast('Tunix', 'No released tracks in this collection yet.');
  else queue.set({ tracks, place, isPlaying: true });
}

/** Begins with any song. The order stays as it is. */
export function shuffle(tracks: readonly Track[]): void {
  play(tracks, pick([...tracks.keys()]) ?? 0);
}

/** Plays a song and opens its page. If it stands in the list that was open last, that list goes on after it. */
export function playSong(track: Track): void {
  const list = collection.value;
  const place = list.findIndex((each) => isSame(each, track));
  if (place >= 0) play(list, place);
  else play([track]);
  const { id, onlyOn } = track;
  visit('collection', { of: `song:${id}`, ...(onlyOn && { onlyOn }) });
}

const isSame = (one: Track, other: Track): boolean =>
  one.id === other.id && one.isMine === other.isMine && one.onlyOn === other.onlyOn;

/** Pauses or goes on. If nothing has been played yet, the player's own songs begin. */
export function toggle(): void {
  if (!current()) play(own());
  else queue.set({ ...queue.value, isPlaying: !queue.value.isPlaying });
}

/** After the last song comes the first one. */
export function next(): void {
  const playing = whatPlays();
  if (playing) queue.set({ ...queue.value, place: (playing.place + 1) % queue.value.tracks.length });
}

/** Opens the song that plays in full size, if it is one of the player's. */
export function openPlayer(): void {
  const track = current();
  if (track?.isMine) visit('song', { id: Number(track.id) });
  else if (track) showToast('Tunix', sentence`${track.title} · ${track.artist} — simulated preview`);
}

/** Plays a song of the player alone and shows it in full size. Does nothing if it isn't out. */
export function openSong(id: number): void {
  const song = own().find((track) => sameId(track.id, id));
  if (!song) return;
  queue.set({ tracks: [song], place: 0, isPlaying: true });
  showApp(way, 'song', { id: Number(song.id) });
}
