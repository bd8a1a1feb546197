import { finder, sameId } from '../../../core/ids';
import { orZero, within } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { projectWith, songWith } from '../../catalog/find';

/** After choosing a focus track, the player can't change it for this many weeks. */
const WEEKS_BOUND = 2;

/** The focus track of an album, if one was chosen. */
export const focusOf = ({ focusTrackId }: Project): Song | undefined =>
  focusTrackId == null ? undefined : songWith(focusTrackId);

/** The weeks until the player can choose another one. */
export const weeksBound = (album: Project): number =>
  focusOf(album) ? Math.max(0, WEEKS_BOUND - (state.week - orZero(album.focusTrackSetWeek))) : 0;

export function cvtSetAlbumFocus(albumId: number, songId: number): void {
  const album = projectWith(albumId);
  const song = songWith(songId);
  if (!album || !song) return;
  const { id, title } = song;
  if (sameId(album.focusTrackId, id)) {
    showToast('Focus Track', sentence`${title} is already leading this campaign.`, 'success');
    return;
  }
  const weeks = weeksBound(album);
  if (weeks > 0) {
    const time = weeks === 1 ? '1 more game week' : sentence`${weeks} more game weeks`;
    throw new Refusal('Campaign Locked', sentence`Keep the current focus for ${time}.`);
  }
  album.focusTrackId = id;
  album.focusTrackSetWeek = state.week;
  album.focusTrackHistory = [...(album.focusTrackHistory ?? []), { songId: id, title, week: state.week }];
  showToast('Focus Track Set', sentence`${title} now leads the album campaign.`, 'success');
  updateUI();
}

interface FocusLift {
  streams: number;
  spins: number;
}

/** What a released song gains in a week as the focus track. */
export function focusLift({ quality }: Song): FocusLift {
  const buzz = Math.log10(Math.max(10, orZero(state.buzz) + 10));
  const fans = Math.sqrt(Math.max(0, orZero(state.fans)));
  const streams = Math.floor(within(0, orZero(quality), 100) * 38 + buzz * 850 + fans * 9);
  return { streams, spins: Math.max(3, Math.floor(streams / 850)) };
}

/** Once a week, adds streams to the focus track of each album. */
export function cvtProcessFocusTracks(): void {
  const trackWith = finder(state.songs);
  for (const album of state.projects) {
    const song = trackWith(album.focusTrackId);
    if (!song || !isReleased(song) || album._lastFocusProcessedWeek === state.week) continue;
    const { streams, spins } = focusLift(song);
    song.streams += streams;
    song.weeklyStreams += streams;
    song.focusTrackStreams = orZero(song.focusTrackStreams) + streams;
    song.radioSpins = orZero(song.radioSpins) + spins;
    album.focusCampaignStreams = orZero(album.focusCampaignStreams) + streams;
    album._lastFocusProcessedWeek = state.week;
  }
}
