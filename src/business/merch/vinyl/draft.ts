import { sameId } from '../../../core/ids';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { unfinished } from '../../../core/unfinished';
import { songWith } from '../../../music/catalog/find';
import { waitingSongs } from '../../../music/release/waiting';
import { songsFiledUnder } from '../../../sim/model/album-songs';
import { pressingType } from '../pressing-types.data';
import { balanced, type Entry, onlyTracks, withTrack } from './sides';

export interface VinylDraft {
  /** The step in the studio, from 1. */
  step: number;
  projectId: Project['id'];
  editionName: string;
  editionType: string;
  /** Null until the player picks a colour. Then the type of pressing no longer decides it. */
  discColor: string | null;
  coverArt: string | null;
  quantity: number;
  /** In whole dollars. Null until the player types one: it then follows what fans find fair. */
  price: number | null;
  releaseMode: 'now' | 'preorder';
  weeksOut: number;
  entries: Entry[];
}

const UNNUMBERED = 999;

export function newDraft(album: Project): VinylDraft {
  const tracks = songsFiledUnder(album.id)
    .filter(isReleased)
    .sort((one, other) => (one.trackNumber || UNNUMBERED) - (other.trackNumber || UNNUMBERED));
  return {
    step: 1,
    projectId: album.id,
    editionName: firstName(album),
    editionType: pressingType(undefined).name,
    discColor: null,
    coverArt: null,
    quantity: 0,
    price: null,
    releaseMode: 'now',
    weeksOut: 4,
    entries: balanced(
      tracks.map(({ id, title }) => ({ key: `song:${id}`, kind: 'song', songId: id, title, side: 'A' })),
    ),
  };
}

const firstName = ({ title }: Project): string => `${title || 'Album'} — First Pressing`;

const EMPTY: VinylDraft = {
  step: 1,
  projectId: 0,
  editionName: '',
  editionType: '',
  discColor: null,
  coverArt: null,
  quantity: 0,
  price: null,
  releaseMode: 'now',
  weeksOut: 4,
  entries: [],
};

/** Whether the player would miss this edition. */
function isWorthKeeping(made: VinylDraft): boolean {
  const album = albumFor(made);
  if (!album) return false;
  return (
    made.entries.some(({ kind }) => kind !== 'song') ||
    made.coverArt !== null ||
    made.discColor !== null ||
    made.editionName !== firstName(album)
  );
}

export const albumFor = ({ projectId }: VinylDraft): Project | undefined =>
  state.projects.find(({ id }) => sameId(id, projectId));

export const draft = unfinished<VinylDraft>('vinyl', isWorthKeeping, {
  least: EMPTY,
  lists: { entries: { least: { key: '', kind: 'song', title: '', side: 'A' } } },
});

export const discColour = ({ discColor, editionType }: VinylDraft): string =>
  discColor ?? pressingType(editionType).colour;

/** Songs that could be on a record alone: they lie in the vault, and belong to no album. */
export const bonusSongs = (): Song[] => waitingSongs().filter(({ project }) => !project);

/** Tracks that can have another version. A remix or a live recording is one already. */
export const hasVersions = (song: Song): boolean => isReleased(song) && !song.isRemix && !song.originalId;

/** The edition without songs that came out or were given up since it was begun. */
export function asOfToday<Made extends VinylDraft>(made: Made): Made {
  const bonus = made.entries.some(({ kind }) => kind === 'exclusive') ? bonusSongs() : [];
  const stays = ({ kind, songId, sourceSongId }: Entry): boolean => {
    if (kind === 'exclusive') return bonus.some(({ id }) => sameId(id, songId));
    const song = songWith((kind === 'song' ? songId : sourceSongId)!);
    return song !== undefined && (kind === 'song' ? isReleased(song) : hasVersions(song));
  };
  return made.entries.every(stays) ? made : { ...made, entries: onlyTracks(made.entries, stays) };
}

const MOST_TRACKS = 40;

function add(track: Omit<Entry, 'side'>): void {
  const made = draft.value && asOfToday(draft.value);
  if (!made) return;
  const isThere = made.entries.some(({ key }) => key === track.key);
  if (!isThere && made.entries.length >= MOST_TRACKS) {
    throw new Refusal('Tracklist Full', 'A physical edition can contain up to 40 tracks.');
  }
  draft.change({
    entries: isThere
      ? onlyTracks(made.entries, ({ key }) => key !== track.key)
      : withTrack(made.entries, track),
  });
}

/** Puts a song that is nowhere else on this record, or takes it off again. */
export const vinylToggleExclusive = ({ id, title }: Song): void =>
  add({ key: `exclusive:${id}`, kind: 'exclusive', songId: id, title });

export const VARIANTS = ['Acoustic', 'Live', 'Demo', 'Remix', 'Instrumental', 'Extended'] as const;
export type Variant = (typeof VARIANTS)[number];

export const variantKey = (song: Pick<Song, 'id'>, variant: Variant): string => `alt:${song.id}:${variant}`;

/** The same for another version of a track on the album. */
export const vinylToggleAlternate = (song: Song, variant: Variant): void =>
  add({
    key: variantKey(song, variant),
    kind: 'alternate',
    sourceSongId: song.id,
    variant,
    title: `${song.title} (${variant})`,
  });
