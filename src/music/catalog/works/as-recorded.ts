import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { guestsOf } from './song-guests';

/** What a new recording of a song takes over: how it sounds and who is on it, and nothing of what became of the first. */
export function asRecorded(original: Song) {
  const { artist, genre, genres, theme, themes, explicit, producer } = original;
  const { guestFeature, isFeature, jointAlbum, mainArtist, collabArtist, royaltySplit } = original;
  return {
    artist: artist || state.name,
    genre,
    genres: [...genres],
    theme,
    themes: [...themes],
    explicit,
    producer,
    collabs: guestsOf(original).map((guest) => ({ ...guest })),
    // However it is played, another artist's song stays theirs.
    ...((guestFeature || (jointAlbum && isFeature)) && {
      guestFeature: true,
      isFeature: true,
      mainArtist,
      collabArtist,
    }),
    // Whoever shares a song shares every recording of it.
    ...(royaltySplit !== undefined && { royaltySplit }),
  };
}

const WELL_KNOWN = 5_000_000;

/** Whoever knows the song plays a new recording as they play the song. That makes it no flop, and no hit of its own. */
export const asKnown = (original: Song): Pick<Song, 'knownFor' | 'knownStreams'> => ({
  knownFor: state.week - releaseWeekOf(original) + (original.knownFor ?? 0),
  knownStreams: Math.min(original.streams, WELL_KNOWN),
});
