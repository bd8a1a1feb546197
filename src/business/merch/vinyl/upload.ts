import { addPostToFeed } from '../../../common/posts';
import { dateText } from '../../../core/calendar';
import { sameId } from '../../../core/ids';
import { count } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { isGone, wasReleased } from '../../../core/record/is-it-out';
import type { VinylEntry } from '../../../core/record/merch';
import { makeProject, type Project } from '../../../core/record/project';
import { makeSong, type Song } from '../../../core/record/song';
import { refuseUnread } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { songWith } from '../../../music/catalog/find';
import { albumOf as albumOfSong } from '../../../music/catalog/song-facts';
import { takeOffAlbum } from '../../../music/catalog/track-order';
import { songsToPlay } from '../../../music/catalog/tracks';
import { asRecorded, CREDITS, copyOf } from '../../../music/catalog/works/as-recorded';
import { OF_ITS_LABEL } from '../../../music/editions/out-again';
import { onWorkReleased } from '../../../music/release/moments';
import { albumOf, type Edition } from './editions';

type Gathering = 'deluxe' | 'ep' | 'anniversary';
export type Strategy = 'standalone' | 'streaming' | Gathering;

interface Way {
  id: Strategy;
  name: string;
  line: string;
}

const STRATEGIES: readonly Way[] = [
  { id: 'standalone', name: 'Standalone single', line: 'A normal single release' },
  { id: 'deluxe', name: 'Deluxe album addition', line: 'Creates or updates a deluxe edition' },
  { id: 'ep', name: 'Bonus-track EP', line: 'Adds it to a physical-exclusives EP' },
  { id: 'anniversary', name: 'Anniversary edition', line: 'Creates an anniversary reissue' },
  { id: 'streaming', name: 'Streaming-only release', line: 'No physical project attachment' },
];

const gathers = (strategy: Strategy): strategy is Gathering =>
  strategy !== 'standalone' && strategy !== 'streaming';

/** How tracks of this record can be uploaded. Nothing can be added to an album that was deleted. */
export const waysOf = (item: Edition): readonly Way[] =>
  albumOf(item) ? STRATEGIES : STRATEGIES.filter(({ id }) => !gathers(id));

/** The song behind a bonus track, or the album track behind another version of it. */
const sourceOf = ({ kind, songId, sourceSongId }: VinylEntry): Song | undefined =>
  songWith((kind === 'alternate' ? sourceSongId : songId) ?? '');

/** Whether the track is on no streaming service, and can still be uploaded. */
export function isWaiting(entry: VinylEntry): boolean {
  if (entry.kind === 'song' || entry.digitalRelease) return false;
  const source = sourceOf(entry);
  // A song that has come out in another way keeps its streams.
  return source !== undefined && (entry.kind === 'alternate' || !wasReleased(source));
}

/** Puts a track that was only on vinyl on all streaming services. Its streams start from nothing. */
export function vinylReleaseExclusive(item: Edition, key: string, strategy: Strategy): void {
  const entry = item.vinylData.entries?.find((each) => each.key === key);
  const album = albumOf(item);
  if (!entry || !isWaiting(entry) || (gathers(strategy) && !album)) return;
  refuseUnread();
  const song = entry.kind === 'alternate' ? recordVersion(entry, item) : sourceOf(entry)!;
  const target = album && gathers(strategy) ? digitalProject(album, strategy) : null;
  bringOut(song, item, target);
  const { name } = STRATEGIES.find(({ id }) => id === strategy)!;
  const release = { week: state.week, strategy: name, songId: song.id };
  entry.digitalRelease = { ...release, projectId: target?.id ?? null };
  item.vinylData.digitalReleaseHistory = [
    ...(item.vinylData.digitalReleaseHistory ?? []),
    { ...release, key, title: entry.title },
  ];
  state.buzz += Math.min(1_200, 100 + Math.floor(8 * Math.sqrt(count(item.vinylData.totalUnits))));
  addPostToFeed(
    state.name,
    sentence`${entry.title}, originally exclusive to ${item.name}, is now available on streaming. 🎧`,
  );
  showToast('Now Streaming', sentence`${entry.title} released as ${name}.`, 'success');
  updateUI();
}

/** A version becomes a song of its own. What the album track has achieved stays with that. */
function recordVersion(entry: VinylEntry, item: Edition): Song {
  const original = sourceOf(entry)!;
  const version = makeSong({
    ...asRecorded(original),
    ...copyOf(original, [...CREDITS, ...OF_ITS_LABEL, 'masterStyle']),
    title: entry.title,
    quality: original.quality,
    coverArt: original.coverArt,
    vinylExclusiveOf: item.id,
    alternateOf: original.id,
    alternateType: entry.variant,
  });
  state.songs.unshift(version);
  entry.songId = version.id;
  return version;
}

/** Fields that are the same for everything that is uploaded today. */
const today = () => ({
  status: 'released' as const,
  releasedWeek: state.week,
  releaseWeek: state.week,
  releaseDate: dateText(state.date),
  releaseYear: state.date.getFullYear(),
});

function bringOut(song: Song, item: Edition, target: Project | null): void {
  const coming = albumOfSong(song);
  if (coming) takeOffAlbum(coming, new Set([String(song.id)]));
  Object.assign(song, {
    ...today(),
    physicalOnly: false,
    vinylExclusiveReleased: true,
    vinylExclusiveReleasedFrom: item.id,
    weeklyStreams: 0,
    project: target?.id ?? null,
    // Without a debut, nobody would ever hear it.
    hasDigital: true,
    pendingDebut: true,
  });
  delete song.physicalReleaseStatus;
  if (target) song.trackNumber = state.songs.filter(({ project }) => sameId(project, target.id)).length;
  onWorkReleased.run(song);
}

const DIGITAL = {
  deluxe: { suffix: ' (Deluxe)', type: 'Deluxe Album' },
  ep: { suffix: ' — Vinyl Exclusives', type: 'Bonus Track EP' },
  anniversary: { suffix: ' (Anniversary Edition)', type: 'Anniversary Edition' },
} as const;

/** The release that gathers what was only on the album's records. Each album has one of each kind. */
function digitalProject(album: Project, strategy: Gathering): Project {
  const known = state.projects.find(
    (each) =>
      sameId(each.vinylDigitalParentId, album.id) && each.vinylDigitalStrategy === strategy && !isGone(each),
  );
  if (known) return known;
  const { suffix, type } = DIGITAL[strategy];
  const made = makeProject({
    ...today(),
    title: `${album.title}${suffix}`,
    type,
    coverArt: album.coverArt,
    genre: album.genre,
    parentId: album.id,
    isDeluxe: strategy === 'deluxe',
    isReissue: strategy === 'anniversary',
    originalSongIds: songsToPlay(album).map(({ id }) => id),
    vinylDigitalParentId: album.id,
    vinylDigitalStrategy: strategy,
    albumMeta: { ...album.albumMeta, albumType: type },
  });
  state.projects.unshift(made);
  onWorkReleased.run(made);
  return made;
}
