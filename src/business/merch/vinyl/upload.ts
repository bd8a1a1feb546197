import { isBuzzFrozen, refuseOnBreak } from '../../../common/career-guard';
import { addPostToFeed } from '../../../common/posts';
import { monthAndYear } from '../../../core/calendar';
import { sameId } from '../../../core/ids';
import { count } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { isGone, isReleased } from '../../../core/record/is-it-out';
import type { VinylEntry } from '../../../core/record/merch';
import { makeProject, type Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { songWith } from '../../../music/catalog/find';
import { songsToPlay } from '../../../music/catalog/tracks';
import { deluxeStateOf } from '../../../music/editions/deluxe-state';
import { releaseVersion } from '../../../music/editions/versions';
import { refuseUncleared } from '../../../music/release/clearance';
import { onWorkReleased } from '../../../music/release/moments';
import { releaseSongInternal } from '../../../music/release/release-song';
import { versionFor, versionMade } from './alternates';
import { albumOf, type Edition } from './editions';

type Gathering = 'deluxe' | 'ep' | 'anniversary';
export type Strategy = 'standalone' | 'streaming' | Gathering;

interface Way {
  id: Strategy;
  name: string;
  line: string;
}

export const STRATEGIES: readonly Way[] = [
  { id: 'standalone', name: 'Standalone single', line: 'A normal single release' },
  { id: 'deluxe', name: 'Deluxe album addition', line: 'Creates or updates a deluxe edition' },
  { id: 'ep', name: 'Bonus-track EP', line: 'Adds it to a physical-exclusives EP' },
  { id: 'anniversary', name: 'Anniversary edition', line: 'Creates an anniversary reissue' },
  { id: 'streaming', name: 'Streaming-only release', line: 'No physical project attachment' },
];

/** The bonus track or other version as a song. A version becomes one when it's uploaded, from whichever record. */
const songOf = (entry: VinylEntry): Song | undefined =>
  entry.kind === 'alternate' ? versionMade(entry) : songWith(entry.songId!);

export function isUploaded(entry: VinylEntry): boolean {
  const song = entry.kind === 'song' ? undefined : songOf(entry);
  return Boolean(entry.digitalRelease) || (song !== undefined && isReleased(song));
}

/** Whether the track is on no streaming service, and can still be uploaded. */
export function isWaiting(entry: VinylEntry): boolean {
  if (entry.kind === 'song' || isUploaded(entry)) return false;
  const song = songOf(entry);
  if (entry.kind === 'exclusive') return song !== undefined && !isGone(song);
  const original = versionFor(entry)?.original;
  return !song && original !== undefined && isReleased(original);
}

export function checkUpload(entry: VinylEntry): void {
  refuseOnBreak('release');
  if (isUploaded(entry)) throw new Refusal('Already Out', 'This track is already on streaming.');
  if (!isWaiting(entry)) throw new Refusal('Unavailable', 'This song is gone.');
  if (entry.kind !== 'alternate') refuseUncleared(songOf(entry)!);
}

/** Puts a track that was only on vinyl on all streaming services. Its streams start from nothing. */
export function vinylReleaseExclusive(item: Edition, key: string, strategy: Strategy): void {
  const entry = item.vinylData.entries?.find((each) => each.key === key);
  if (!entry) return;
  checkUpload(entry);
  const album = albumOf(item);
  const gathers = album && gathering(strategy);
  const known = gathers && gathered(album, gathers);
  const target = known ?? (gathers ? newRelease(album, gathers) : null);
  const song = entry.kind === 'alternate' ? uploadVersion(entry, target) : uploadBonusTrack(entry, target);
  // Critics hear the new release with its song.
  if (target && !known) onWorkReleased.run(target);
  const { name } = STRATEGIES.find(({ id }) => id === strategy)!;
  praise(item);
  const release = { week: state.week, strategy: name, songId: song.id };
  entry.digitalRelease = { ...release, projectId: target?.id ?? null };
  item.vinylData.digitalReleaseHistory = [
    ...(item.vinylData.digitalReleaseHistory ?? []),
    { ...release, key, title: entry.title },
  ];
  addPostToFeed(
    state.name,
    sentence`${entry.title}, originally exclusive to ${item.name}, is now available on streaming. 🎧`,
  );
  showToast('Now Streaming', sentence`${entry.title} released as ${name}.`, 'success');
  updateUI();
}

function uploadVersion(entry: VinylEntry, target: Project | null): Song {
  const { original, kind } = versionFor(entry)!;
  const version = releaseVersion(original, kind);
  entry.songId = version.id;
  addTo(target, version);
  return version;
}

function uploadBonusTrack({ songId }: VinylEntry, target: Project | null): Song {
  const song = songWith(songId!)!;
  song.physicalOnly = false;
  delete song.physicalReleaseStatus;
  song.status = 'unreleased';
  // As a track of an album, it's no further single that people could get tired of.
  addTo(target, song);
  releaseSongInternal(song);
  return song;
}

function addTo(target: Project | null, song: Song): void {
  if (!target) return;
  song.trackNumber = state.songs.filter(({ project }) => sameId(project, target.id)).length + 1;
  song.project = target.id;
}

/** The first upload of an edition makes people talk, the more the better the record has sold. */
function praise({ vinylData }: Edition): void {
  if (vinylData.digitalReleaseHistory?.length || isBuzzFrozen()) return;
  state.buzz += Math.min(1_200, 100 + Math.floor(8 * Math.sqrt(count(vinylData.totalUnits))));
}

const DIGITAL = {
  deluxe: { suffix: ' (Deluxe)', type: 'Deluxe Album' },
  ep: { suffix: ' — Vinyl Exclusives', type: 'Bonus Track EP' },
  anniversary: { suffix: ' (Anniversary Edition)', type: 'Anniversary Edition' },
} as const;

const gathering = (strategy: Strategy): Gathering | undefined =>
  strategy === 'standalone' || strategy === 'streaming' ? undefined : strategy;

/** The releases of this kind that the album has, or will have. */
function releasesOf(album: Project, strategy: Gathering): Project[] {
  const own = state.projects.filter(
    ({ vinylDigitalParentId, vinylDigitalStrategy, anniversaryParentId }) =>
      (sameId(vinylDigitalParentId, album.id) && vinylDigitalStrategy === strategy) ||
      (strategy === 'anniversary' && sameId(anniversaryParentId, album.id)),
  );
  if (strategy === 'deluxe') {
    const known = deluxeStateOf(album);
    if (known.kind === 'exists') own.push(known.deluxe);
    if (album.isDeluxe) own.push(album);
  }
  return own.filter((release) => !isGone(release));
}

/** The release that gathers what was only on the album's records. Each album has one of each kind at most. */
function gathered(album: Project, strategy: Gathering): Project | undefined {
  const releases = releasesOf(album, strategy);
  const out = releases.find(isReleased);
  const ahead = releases[0];
  if (ahead && !out)
    throw new Refusal('Not Out Yet', sentence`“${ahead.title}” isn't out yet. Release it first.`);
  return out;
}

/** Refuses a way to upload something from this record. */
export function checkStrategy(item: Edition, strategy: Strategy): void {
  const gathers = gathering(strategy);
  if (!gathers) return;
  const album = albumOf(item);
  if (!album) throw new Refusal('Unavailable', 'The album of this record is gone.');
  gathered(album, gathers);
}

function newRelease(album: Project, strategy: Gathering): Project {
  const { suffix, type } = DIGITAL[strategy];
  const made = makeProject({
    title: `${album.title}${suffix}`,
    type,
    coverArt: album.coverArt,
    status: 'released',
    genre: album.genre,
    parentId: album.id,
    isDeluxe: strategy === 'deluxe',
    isReissue: strategy === 'anniversary',
    originalSongIds: songsToPlay(album).map(({ id }) => id),
    releasedWeek: state.week,
    releaseWeek: state.week,
    releaseDate: monthAndYear(state.date),
    releaseYear: state.date.getFullYear(),
    vinylDigitalParentId: album.id,
    vinylDigitalStrategy: strategy,
    albumMeta: { ...album.albumMeta, albumType: type },
  });
  state.projects.unshift(made);
  return made;
}
