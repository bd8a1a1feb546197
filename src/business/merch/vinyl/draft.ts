import { sameId } from '../../../core/ids';
import { inWork } from '../../../core/in-work';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { songWith } from '../../../music/catalog/find';
import { isCleared } from '../../../music/release/clearance';
import { recordedSongs, waitingSongs } from '../../../music/release/waiting';
import { pressingType } from '../pressing-types.data';
import { wholeAlbum } from '../whole-album';
import { hasVersions, VARIANTS, type Variant, versionMade } from './alternates';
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
  /** In whole dollars. Null until the player types one. */
  price: number | null;
  releaseMode: 'now' | 'preorder';
  weeksOut: number;
  entries: Entry[];
}

/** A record holds what listeners find on the album. Tracks of other artists aren't songs of the career. */
export const tracksOf = (album: Project): Entry[] =>
  balanced(
    wholeAlbum(album).map(({ song, title, trackNumber }) => ({
      key: song ? `song:${song.id}` : `track:${trackNumber}`,
      kind: 'song',
      ...(song && { songId: song.id }),
      title,
      side: 'A',
    })),
  );

export function newDraft(album: Project): VinylDraft {
  return {
    step: 1,
    projectId: album.id,
    editionName: firstName(album),
    editionType: pressingType(undefined).name,
    discColor: null,
    coverArt: null,
    quantity: 500,
    price: null,
    releaseMode: 'now',
    weeksOut: 4,
    entries: tracksOf(album),
  };
}

const firstName = ({ title }: Project): string => `${title || 'Album'} — First Pressing`;

export const albumFor = ({ projectId }: VinylDraft): Project | undefined =>
  state.projects.find(({ id }) => sameId(id, projectId));

export const draft = inWork<VinylDraft>();

export const discColour = ({ discColor, editionType }: VinylDraft): string =>
  discColor ?? pressingType(editionType).colour;

/** Songs that could be on a record alone: they lie in the vault, and belong to no album. */
export const bonusSongs = (): Song[] => waitingSongs().filter(({ project }) => !project);

/** How many more there would be if the player's label had approved them. */
export const bonusSongsAtLabel = (): number =>
  recordedSongs().filter((song) => !song.project && !isCleared(song)).length;

/** The edition without what came out or was given up since it was begun. */
export function asOfToday<Made extends VinylDraft>(made: Made): Made {
  const bonus = made.entries.some(({ kind }) => kind === 'exclusive') ? bonusSongs() : [];
  const stays = (entry: Entry): boolean => {
    const { kind, songId, sourceSongId } = entry;
    if (kind === 'exclusive') return bonus.some(({ id }) => sameId(id, songId));
    if (kind === 'song' && songId === undefined) return true;
    const song = songWith((kind === 'song' ? songId : sourceSongId)!);
    if (!song) return false;
    return kind === 'song' ? isReleased(song) : hasVersions(song) && !versionMade(entry);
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

/** Another version of a track on the album. */
const alternate = ({ id, title }: Song, variant: Variant): Omit<Entry, 'side'> => ({
  key: `alt:${id}:${variant}`,
  kind: 'alternate',
  sourceSongId: id,
  variant,
  title: `${title} (${variant})`,
});

/** The versions that the track could have on this record: those that aren't out yet. */
export const alternatesOf = (song: Song): { variant: Variant; key: string }[] =>
  VARIANTS.map((variant) => ({ ...alternate(song, variant), variant })).filter((each) => !versionMade(each));

export const vinylToggleAlternate = (song: Song, variant: Variant): void => add(alternate(song, variant));
