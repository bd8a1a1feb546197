import { type Price, pay } from '../../common/price';
import { monthAndYear } from '../../core/calendar';
import { sameId } from '../../core/ids';
import { showToast, updateUI } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import { makeSong, type Song } from '../../core/record/song';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { songWith } from '../catalog/find';
import { asRecorded } from '../catalog/works/as-recorded';
import { releaseSongInternal } from '../release/release-song';

export interface VersionKind {
  type: NonNullable<Song['versionType']>;
  /** Added to the title of the song. */
  name: string;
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

/** Makes a version of a song and releases it at once. */
export function createVersion(songId: number, type: string): Song {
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
  const version = releaseVersion(original, kind);
  showToast('Created', `${version.title} released!`, 'info');
  return version;
}

/** Pays for a version and releases it at once. The caller must have checked that it is allowed. */
export function releaseVersion(original: Song, kind: VersionKind): Song {
  pay(kind.price);
  const version = recordVersion(original, kind);
  state.songs.unshift(version);
  releaseSongInternal(version);
  original.streams += CURIOUS;
  updateUI();
  return version;
}

/** The version as a song of its own. */
const recordVersion = (original: Song, { type, name, quality }: VersionKind): Song =>
  makeSong({
    ...asRecorded(original),
    // Whoever shares the original has no share in its versions.
    royaltySplit: undefined,
    title: `${original.title} (${name})`,
    coverArt: original.coverArt,
    quality: Math.min(100, Math.max(10, (original.quality || 0) + quality)),
    status: 'released',
    releasedWeek: state.week,
    releaseDate: monthAndYear(state.date),
    releaseEvent: 'normal',
    isRemix: true,
    versionType: type,
    originalId: original.id,
  });
