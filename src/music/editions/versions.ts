import { refuseOnBreak } from '../../common/career-guard';
import { type Price, pay } from '../../common/price';
import { monthAndYear } from '../../core/calendar';
import { sameId } from '../../core/ids';
import { showToast, updateUI } from '../../core/page';
import { editionTitle, type Recording } from '../../core/record/edition-title';
import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import { makeSong, type Song } from '../../core/record/song';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { songWith } from '../catalog/find';
import { asKnown, asRecorded } from '../catalog/works/as-recorded';
import { releaseSongInternal } from '../release/release-song';

export interface VersionKind {
  type: NonNullable<Song['versionType']>;
  /** Added to the title of the song. */
  name: Recording;
  icon: string;
  tag: string;
  line: string;
  price: Price;
  /** The difference in quality from the original. */
  quality: number;
}

export const VERSIONS: readonly VersionKind[] = [
  {
    type: 'remix',
    name: 'Club Remix',
    icon: 'compact-disc',
    tag: 'High Energy',
    line: 'Great for clubs.',
    price: { cash: 500, bookedAs: 'Song Version', tooPoor: ['Broke', 'Need $500'] },
    quality: -5,
  },
  {
    type: 'acoustic',
    name: 'Acoustic',
    icon: 'guitar',
    tag: 'Emotional',
    line: 'Critical acclaim.',
    price: { energy: 10, tooTired: ['Tired', 'Need 10 Energy'] },
    quality: 5,
  },
  {
    type: 'spedup',
    name: 'Sped Up',
    icon: 'forward',
    tag: 'Viral',
    line: 'Short term viral boost.',
    price: {},
    quality: -10,
  },
];

/** The streams that the original gains from listeners of the new version. */
const CURIOUS = 5_000;

/** The version of this kind that the song already has, found by its mark or by its title. */
export const versionOf = (original: Song, { type, name }: VersionKind): Song | undefined =>
  state.songs.find(
    ({ originalId, versionType, title }) =>
      sameId(originalId, original.id) && (versionType === type || title.endsWith(`(${name})`)),
  );

/** How many weeks a version counts as new. */
const NEW = 8;

/** Refuses a version while another one of this song is new, because people only listen to one at a time. */
export function refuseBesideNewVersion(original: Song): void {
  const last = state.songs.find(
    (song) =>
      song.versionType && sameId(song.originalId, original.id) && state.week - releaseWeekOf(song) < NEW,
  );
  if (!last) return;
  const weeks = NEW - (state.week - releaseWeekOf(last));
  throw new Refusal(
    'Still new',
    `"${last.title}" is still new. Wait ${weeks === 1 ? '1 week' : `${weeks} weeks`}.`,
  );
}

/** Makes a version of a song and releases it at once. */
export function createVersion(songId: number, type: string): Song {
  refuseOnBreak('release');
  const original = songWith(songId);
  const kind = VERSIONS.find((each) => each.type === type);
  if (!original || !kind) throw new Refusal('Unavailable', 'Choose a valid original track and version.');
  if (original.isRemix || (original.originalId ?? null) !== null) {
    throw new Refusal('Original Track Required', 'Versions cannot be remixed again.');
  }
  if (!isReleased(original)) {
    throw new Refusal('Release First', 'Release the original track before creating a version.');
  }
  if (versionOf(original, kind)) {
    throw new Refusal('Version Exists', 'Each original can have one version of each type.');
  }
  refuseBesideNewVersion(original);
  const version = releaseVersion(original, kind);
  showToast('Created', `${version.title} released!`, 'info');
  return version;
}

/** How many weeks people remember the last version. */
const REMEMBERED = 24;

/** The share of listeners who are interested in a version, compared with a new song. Every recent version lowers it. */
function curiousShare(): number {
  const before = state.songs.filter(
    (song) => song.versionType && isReleased(song) && state.week - releaseWeekOf(song) < REMEMBERED,
  );
  return 0.5 / (1 + before.length);
}

/** Pays for a version and releases it at once. The caller must have checked that it is allowed. */
export function releaseVersion(original: Song, kind: VersionKind): Song {
  pay(kind.price);
  const version = recordVersion(original, kind);
  const share = curiousShare();
  state.songs.unshift(version);
  releaseSongInternal(version);
  version.debutStreams = Math.floor(version.debutStreams * share);
  original.streams += CURIOUS;
  updateUI();
  return version;
}

/** The version as a song of its own. */
const recordVersion = (original: Song, { type, name, quality }: VersionKind): Song =>
  makeSong({
    ...asRecorded(original),
    title: editionTitle(original.title, name),
    coverArt: original.coverArt,
    quality: Math.min(100, Math.max(10, (original.quality || 0) + quality)),
    status: 'released',
    releasedWeek: state.week,
    releaseDate: monthAndYear(state.date),
    releaseEvent: 'normal',
    isRemix: true,
    versionType: type,
    originalId: original.id,
    ...asKnown(original),
  });
