import { isReleased } from '../../../core/record/is-it-out';
import type { VinylEntry } from '../../../core/record/merch';
import type { Song } from '../../../core/record/song';
import { songWith } from '../../../music/catalog/find';
import { type VersionKind, versionOf } from '../../../music/editions/versions';

/** Versions of a track that can be recorded for a record, and what the tracklist calls them. */
const TYPES = {
  Acoustic: { type: 'acoustic', mark: 'ACOUSTIC VERSION' },
  Live: { type: 'live', mark: 'LIVE VERSION' },
  Demo: { type: 'demo', mark: 'DEMO VERSION' },
  Remix: { type: 'remix', mark: 'REMIX' },
  Instrumental: { type: 'instrumental', mark: 'INSTRUMENTAL' },
  Extended: { type: 'extended', mark: 'EXTENDED VERSION' },
} as const satisfies Partial<Record<VersionKind['name'], { type: VersionKind['type']; mark: string }>>;

export type Variant = keyof typeof TYPES;
export const VARIANTS = Object.keys(TYPES) as Variant[];

type Track = Omit<VinylEntry, 'side' | 'order'>;

/** Tracks that can have another version. A remix or a live recording is one already. */
export const hasVersions = (song: Song): boolean => isReleased(song) && !song.isRemix && !song.originalId;

const variantOf = ({ variant }: Track): Variant | undefined => VARIANTS.find((each) => each === variant);

/** An alternate version of a track, as a version like any other. It was recorded for the record, so it costs nothing. */
export function versionFor(track: Track): { original: Song; kind: VersionKind } | null {
  const original = track.sourceSongId === undefined ? undefined : songWith(track.sourceSongId);
  const name = variantOf(track);
  if (!original || !name) return null;
  const { type } = TYPES[name];
  return {
    original,
    kind: { type, name, icon: 'record-vinyl', tag: '', line: '', price: {}, quality: 0 },
  };
}

/** The version on streaming, wherever it came from: a song has only one of each kind. */
export function versionMade(track: Track): Song | undefined {
  const version = versionFor(track);
  return version ? versionOf(version.original, version.kind) : undefined;
}

/** What the tracklist says below a title, which may be too long to show the end of it. */
export function markOf(track: Track): string {
  if (track.kind === 'song') return 'DIGITAL ALBUM';
  if (track.kind === 'exclusive') return 'VINYL EXCLUSIVE';
  const variant = variantOf(track);
  return variant ? TYPES[variant].mark : 'ALTERNATE VERSION';
}
