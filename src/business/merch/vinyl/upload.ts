import { isBuzzFrozen, refuseOnBreak } from '../../../common/career-guard';
import { addPostToFeed } from '../../../common/posts';
import { monthAndYear } from '../../../core/calendar';
import { sameId } from '../../../core/ids';
import { count } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { VinylEntry } from '../../../core/record/merch';
import { makeProject, type Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { songWith } from '../../../music/catalog/find';
import { deluxeStateOf } from '../../../music/editions/deluxe-state';
import {
  refuseBesideNewVersion,
  releaseVersion,
  type VersionKind,
  versionOf,
} from '../../../music/editions/versions';
import { refuseUncleared } from '../../../music/release/clearance';
import { onWorkReleased } from '../../../music/release/moments';
import { releaseSongInternal } from '../../../music/release/release-song';
import { albumOf, type Edition } from './editions';

export type Strategy = 'standalone' | 'deluxe' | 'ep' | 'anniversary';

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
];

/** Only bonus tracks and other versions can be uploaded: the rest of the record is out already. */
export const isWaiting = ({ kind, digitalRelease }: VinylEntry): boolean =>
  kind !== 'song' && !digitalRelease;

const VERSION_TYPES: Partial<Record<string, VersionKind['type']>> = {
  Acoustic: 'acoustic',
  Live: 'live',
  Demo: 'demo',
  Remix: 'remix',
  Instrumental: 'instrumental',
  Extended: 'extended',
};

/** An alternate version of a track, as a version like any other. It was recorded for the record, so it costs nothing. */
export function versionFor({
  sourceSongId,
  variant = '',
}: VinylEntry): { original: Song; kind: VersionKind } | null {
  const original = sourceSongId === undefined ? undefined : songWith(sourceSongId);
  const type = VERSION_TYPES[variant];
  if (!original || !type) return null;
  const name = variant as VersionKind['name'];
  return {
    original,
    kind: { type, name, icon: 'record-vinyl', tag: '', line: '', price: {}, quality: 0 },
  };
}

export function checkUpload(entry: VinylEntry): void {
  refuseOnBreak('release');
  if (!isWaiting(entry)) throw new Refusal('Already Out', 'This track is already on streaming.');
  if (entry.kind === 'alternate') {
    const version = versionFor(entry);
    if (!version || !isReleased(version.original)) {
      throw new Refusal('Unavailable', 'The original song is gone.');
    }
    if (versionOf(version.original, version.kind)) {
      throw new Refusal('Version Exists', 'Each original can have one version of each type.');
    }
    refuseBesideNewVersion(version.original);
    return;
  }
  const song = songWith(entry.songId!);
  if (!song) throw new Refusal('Unavailable', 'This song is gone.');
  refuseUncleared(song);
}

/** Puts a track that was only on vinyl on all streaming services. Its streams start from nothing. */
export function vinylReleaseExclusive(item: Edition, key: string, strategy: Strategy): void {
  const entry = item.vinylData.entries?.find((each) => each.key === key);
  if (!entry) return;
  checkUpload(entry);
  const album = albumOf(item);
  const isSingle = !album || strategy === 'standalone';
  const known = isSingle ? undefined : gathered(album, strategy);
  const target = isSingle ? null : (known ?? newRelease(album, strategy));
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

type Gathering = Exclude<Strategy, 'standalone'>;

/** The release that gathers what was only on the album's records. Each album has one of each kind at most. */
function gathered(album: Project, strategy: Gathering): Project | undefined {
  if (strategy === 'deluxe') {
    const deluxe = deluxeStateOf(album);
    return deluxe.kind === 'exists' ? deluxe.deluxe : album.isDeluxe ? album : undefined;
  }
  return state.projects.find(
    ({ vinylDigitalParentId, vinylDigitalStrategy, anniversaryParentId }) =>
      (sameId(vinylDigitalParentId, album.id) && vinylDigitalStrategy === strategy) ||
      (strategy === 'anniversary' && sameId(anniversaryParentId, album.id)),
  );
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
    originalSongIds: state.songs.filter(({ project }) => sameId(project, album.id)).map(({ id }) => id),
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
