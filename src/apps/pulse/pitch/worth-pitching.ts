/*
 * Looks for a pitch that is likely to succeed and turns it into a hint or an invitation.
 * `goodPitch` does the search, and the other two functions only word its result, so both speak of
 * the same song as long as the state doesn't change.
 */
import { chanceText, roughly } from '../../../common/likely';
import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { whyNot } from '../../../core/refusal';
import { sentence } from '../../../i18n/sentence';
import { ownSongs } from '../../../music/catalog/ownership';
import { isNew } from '../../../music/release/waiting';
import type { Invitation } from '../../../shell/features';
import type { PulsePlaylist } from '../playlists.data';
import { bestPlaylistFor, chanceOn, GOOD_CHANCE } from './odds';
import { checkPitch, GAIN, PITCH } from './pitch';

/** The new song that a playlist would probably take this week. */
export function goodPitch(): { song: Song; playlist: PulsePlaylist } | undefined {
  // If a pitch would be refused anyway, no song is looked at.
  if (whyNot(checkPitch)) return;
  // The first song that is good enough wins, even if a later one has a better chance.
  for (const song of ownSongs().filter(isNew)) {
    const playlist = bestPlaylistFor(song);
    if (playlist && chanceOn(playlist, song) >= GOOD_CHANCE) return { song, playlist };
  }
}

/**
 * Empty if there is nothing to suggest.
 */
export function wouldHear(): string {
  const pitch = goodPitch();
  return pitch ? sentence`Might play “${pitch.song.title}”` : '';
}

export function worthPitching(): Invitation | undefined {
  const pitch = goodPitch();
  if (!pitch) return;
  const { song, playlist } = pitch;
  const { listeners } = GAIN;
  // At least 60%, since `goodPitch` lets nothing below `GOOD_CHANCE` through.
  const chance = chanceText(chanceOn(playlist, song));
  return {
    call: 'Pitch a song',
    advice: {
      name: sentence`Pitch “${song.title}” to Pulse`,
      why: sentence`A spot on ${playlist.name} brings about ${roughly(listeners)} streams. Your chance is ${chance}.`,
      energy: PITCH.energy,
      go: () => open('openPulsePitchModal', { songId: song.id }),
    },
  };
}
