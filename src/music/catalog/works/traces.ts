import { type GoneSongs, isAboutGone } from '../../../common/gone-songs';
import { state } from '../../../core/state';

/** Where others keep what they made or wrote about a song. */
const ABOUT_SONGS = [
  'videos',
  'scheduledVideos',
  'instapicPosts',
  'tiktokVideos',
  'snippetCampaigns',
  'danceChallenges',
] as const;

export function dropWhatIsAbout(gone: GoneSongs): void {
  for (const list of ABOUT_SONGS) {
    Object.assign(state, { [list]: state[list].filter((record) => !isAboutGone(record, gone)) });
  }
  // An album's review names the album where others name their song.
  state.fanReviews = state.fanReviews.filter((review) => review.isAlbum || !isAboutGone(review, gone));
  state.reviews = state.reviews.filter(
    ({ workId, type, ...review }) =>
      !isAboutGone(type === 'song' && workId !== undefined ? { songId: workId } : review, gone),
  );
}

/** What only leads to them stays and leads nowhere. */
export function dropWaysTo({ ids }: GoneSongs): void {
  const isGone = (id: unknown) => ids.has(String(id));
  state.soundifyRemovedSongs = state.soundifyRemovedSongs.filter((id) => !isGone(id));
  if (isGone(state._returnToTrackDetail)) state._returnToTrackDetail = null;
  for (const post of state.instapicPosts) {
    if (isGone(post.promotedSongId)) post.promotedSongId = null;
    if (isGone(post.audioSongId)) {
      post.audioSongId = null;
      delete post.audioTitle;
      delete post.audioArtist;
    }
  }
}
