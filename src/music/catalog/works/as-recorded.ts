import { isGuestVerse } from '../../../common/credits';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { guestsOf } from './song-guests';

/** Who made a recording, and from which sample. Whoever owns the sample can also find it in a later recording of the song. */
export const CREDITS = [
  'producerCredits',
  'writerCredits',
  'composerCredits',
  'mixerCredits',
  'sampleData',
  'hasUncleared',
  'sampleSuiteFired',
] as const satisfies (keyof Song)[];

/** The fields that a new version of a song takes over: its sound and its artists, but none of its results. */
export function asRecorded(original: Song) {
  const { artist, genre, genres, theme, themes, explicit, producer, lyrics } = original;
  const { mainArtist, collabArtist, royaltySplit } = original;
  return {
    artist: artist || state.name,
    genre,
    genres: [...genres],
    theme,
    themes: [...themes],
    explicit,
    producer,
    lyrics,
    collabs: guestsOf(original).map((guest) => ({ ...guest })),
    // A song by another artist stays theirs in every version.
    ...(isGuestVerse(original) && {
      guestFeature: true,
      isFeature: true,
      mainArtist,
      collabArtist,
    }),
    // Agreed shares also apply to new versions.
    ...(royaltySplit !== undefined && { royaltySplit }),
  };
}

/** Copies these fields with their lists, so that changes to the new release don't change the old one. */
export const copyOf = <Work extends object, Field extends keyof Work>(
  work: Work,
  fields: readonly Field[],
): Pick<Work, Field> =>
  structuredClone(
    Object.fromEntries(fields.filter((field) => field in work).map((field) => [field, work[field]])),
  ) as Pick<Work, Field>;
