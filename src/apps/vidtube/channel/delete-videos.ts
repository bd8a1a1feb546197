/*
 * Asks before deleting the selected uploads and spells out what the player would lose, then
 * removes them. The warning joins up to four sentences: the number of videos, songs that can't be
 * filmed again, label contracts that will ask for more, and awards that are out of reach. The
 * three loss functions only read the career and return an empty string when there is nothing to
 * warn about. They run before the question is shown, while the videos are still on the channel.
 * The deletion itself waits for the player's yes.
 */
import { isOwedVideo, obligations } from '../../../business/labels/obligations';
import { AWARD_SHOWS } from '../../../career/awards/award-shows.data';
import { worksOf } from '../../../career/awards/contender';
import { activeEntries } from '../../../career/awards/entries';
import { phaseOf } from '../../../career/awards/phase';
import { awardSeasonYear } from '../../../core/award-year';
import { sameId } from '../../../core/ids';
import { forgettingPictures } from '../../../core/images/forget-pictures';
import { showToast, updateUI } from '../../../core/page';
import type { MusicVideo } from '../../../core/record/catalogue';
import { isAhead } from '../../../core/record/is-it-out';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { wasFilmed } from '../../../music/catalog/song-videos';
import { confirmSheet } from '../../../shell/overlays/question';
import { dropLostVideos } from '../playlists/album-playlists';
import { chosenUploads, managed } from './manage';

export function vtDeleteSelectedVideos(): void {
  // The list is taken once, here. The same array feeds the warning and the deletion, so what is
  // removed is what the message described.
  const videos = chosenUploads();
  if (videos.length === 0) throw new Refusal('Nothing selected', 'Choose one or more videos first.');
  const message = [
    videos.length === 1
      ? '1 video will be permanently removed.'
      : sentence`${videos.length} videos will be permanently removed.`,
    songsLoss(videos),
    labelsLoss(videos),
    awardsLoss(videos),
  ];
  // Empty strings are filtered out first, otherwise the missing losses would leave double spaces
  // in the message.
  confirmSheet(message.filter(Boolean).join(' '), () => deleteVideos(videos), {
    title: 'Delete selected videos?',
    yesLabel: 'Delete',
  });
}

/** Can't be undone. Subscribers, streams and buzz that the videos have brought stay. */
export function deleteVideos(videos: readonly MusicVideo[]): void {
  // Ids are compared as strings on both sides, as in the selection, so 7 and '7' count as the same
  // video.
  const gone = new Set(videos.map(({ id }) => String(id)));
  forgettingPictures(() => {
    state.videos = state.videos.filter(({ id }) => !gone.has(String(id)));
  });
  // Comes after the videos have left the career, because the playlists are matched against what
  // remains. Clearing the selection then ends manage mode, and the redraw follows once the state
  // is complete.
  dropLostVideos();
  managed.set(null);
  updateUI();
  showToast('Videos deleted', 'The selected uploads were removed.', 'success');
}

/** A song can have each kind of video once. Only teasers can be repeated, until the song is out. */
function songsLoss(videos: readonly MusicVideo[]): string {
  // Keyed by string so that a video's songId finds its song whichever type the id has. A video
  // whose song is no longer in the career isn't counted below.
  const songs = new Map(state.songs.map((song) => [String(song.id), song]));
  const { length } = videos.filter(({ songId, videoType = '' }) => {
    const song = songs.get(String(songId));
    const isRepeatable = song && videoType === 'teaser' && isAhead(song);
    return song && wasFilmed(song, videoType) && !isRepeatable;
  });
  // The wording depends on how many of the selected videos are lost for good. With 3 selected and
  // 1 counted it says '1 of them'; with 3 of 3 it says 'They'.
  if (length === 0) return '';
  if (videos.length === 1) return "It can't be made again.";
  if (length === videos.length) return "They can't be made again.";
  return length === 1 ? "1 of them can't be made again." : sentence`${length} of them can't be made again.`;
}

/** A label only counts music videos that are still on the channel. Whoever deletes one may owe it again. */
function labelsLoss(videos: readonly MusicVideo[]): string {
  const owed = obligations().find(({ what }) => what === 'videos');
  if (!owed) return '';
  // Example: the contract wants 3 videos, 3 are done and 0 are left. Deleting 1 brings done to 2,
  // so 3 - 2 - 0 = 1 more is owed. With 5 done, deleting 1 leaves 4, the maximum with 0 applies,
  // and there is no warning.
  const done = owed.done - videos.filter(isOwedVideo).length;
  const more = Math.max(0, owed.total - done) - owed.left;
  if (more <= 0) return '';
  return more === 1
    ? 'Your contract will ask for 1 more music video.'
    : sentence`Your contract will ask for ${more} more music videos.`;
}

/** Award entries are looked up on the channel, so a deleted video loses its chances. */
function awardsLoss(videos: readonly MusicVideo[]): string {
  const undecided = AWARD_SHOWS.filter((show) => phaseOf(show) !== 'concluded');
  const entries = undecided.flatMap(activeEntries).filter(({ workType }) => workType === 'video');
  // A video already entered outranks the rest: the first one found is named and the season count
  // below is skipped.
  const entered = videos.find(({ id }) => entries.some(({ workId }) => sameId(workId, id)));
  if (entered)
    return sentence`“${entered.title}” is up for an award, and the jury won't be able to watch it.`;
  // The set holds the video objects themselves, so a video matches by identity and not by id.
  // Copies passed in here would not be found.
  const season = new Set(worksOf(awardSeasonYear()).videos);
  const { length } = videos.filter((video) => season.has(video));
  if (length === 0) return '';
  if (videos.length === 1) return "You won't be able to enter it for awards.";
  if (length === videos.length) return "You won't be able to enter them for awards.";
  return length === 1
    ? "You won't be able to enter 1 of them for awards."
    : sentence`You won't be able to enter ${length} of them for awards.`;
}
