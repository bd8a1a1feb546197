import { inWork } from '../../../core/in-work';
import { canComeOut, isScheduled } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { drawn } from '../../../i18n/sentence';
import { projectWith } from '../../../music/catalog/find';
import { playingOrder } from '../../../music/catalog/tracks';
import { pressingType } from './pressing-types.data';
import { balanced, type Entry, withoutTrack, withTrack } from './sides';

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
  price: number;
  releaseMode: 'now' | 'preorder';
  weeksOut: number;
  entries: Entry[];
}

/** A record holds what listeners find on the album. Tracks of other artists aren't songs of the career. */
export const tracksOf = (album: Project): Entry[] =>
  balanced(
    playingOrder(album).map(({ song, title, trackNumber }) => ({
      key: song ? `song:${song.id}` : `track:${trackNumber}`,
      kind: 'song',
      ...(song && { songId: song.id }),
      title,
      side: 'A',
    })),
  );

export const newDraft = (album: Project): VinylDraft => ({
  step: 1,
  projectId: album.id,
  editionName: drawn`${album.title || 'Album'} — First Pressing`,
  editionType: pressingType(undefined).name,
  discColor: null,
  coverArt: album.coverArt ?? playingOrder(album)[0]?.song?.coverArt ?? null,
  quantity: 500,
  price: 45,
  releaseMode: 'now',
  weeksOut: 4,
  entries: tracksOf(album),
});

export const albumFor = ({ projectId }: VinylDraft): Project | undefined => projectWith(projectId);

export const draft = inWork<VinylDraft>();

export const discColour = ({ discColor, editionType }: VinylDraft): string =>
  discColor ?? pressingType(editionType).colour;

/** Songs that could be on a record alone: they lie in the vault, and belong to no album. */
export const bonusSongs = (): Song[] =>
  state.songs.filter((song) => canComeOut(song) && !isScheduled(song) && !song.project && !song.physicalOnly);

const MOST_TRACKS = 40;

/** Adds a track, or takes it off again. */
function toggle(track: Omit<Entry, 'side'>): void {
  const entries = draft.value?.entries;
  if (!entries) return;
  if (entries.some(({ key }) => key === track.key)) {
    draft.change({ entries: withoutTrack(entries, track.key) });
    return;
  }
  if (entries.length >= MOST_TRACKS) {
    throw new Refusal('Tracklist Full', 'A physical edition can contain up to 40 tracks.');
  }
  draft.change({ entries: withTrack(entries, track) });
}

/** A song that is nowhere else. */
export const vinylToggleExclusive = ({ id, title }: Song): void =>
  toggle({ key: `exclusive:${id}`, kind: 'exclusive', songId: id, title });

export const VARIANTS = ['Acoustic', 'Live', 'Demo', 'Remix', 'Instrumental', 'Extended'] as const;

export const alternateKey = ({ id }: Song, variant: string): string => `alt:${id}:${variant}`;

/** Another version of a track on the album. */
export const vinylToggleAlternate = (song: Song, variant: (typeof VARIANTS)[number]): void =>
  toggle({
    key: alternateKey(song, variant),
    kind: 'alternate',
    sourceSongId: song.id,
    variant,
    title: `${song.title} (${variant})`,
  });
