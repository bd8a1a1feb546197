import type { Song } from '../../core/record/song';

/** What a place on a playlist of Pulse brings a song, at once. */
export const STREAMS_FROM_PULSE = 60_000;

/**
 * Streams are counted from the day of the release on. Only those from playlists that have taken the song before it stay,
 * because the player was promised them.
 */
export const streamsBeforeRelease = ({ pulsePlaylists }: Song): number =>
  pulsePlaylists.length * STREAMS_FROM_PULSE;
