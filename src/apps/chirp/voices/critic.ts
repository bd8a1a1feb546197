/*
 * Writes the critic's posts by matching a quality to a text and filling in the details. Songs are
 * handed in by the caller, while albums are looked up here through `releasedAlbums` with a filter
 * on their release week. Both paths choose a random text from the tables, fill it with `worded`
 * and end in `postOfOthers`. The rating that readers see comes from the same quality that selects
 * the text.
 */
import { SPECIAL_ACCOUNTS } from '../../../common/outlets.data';
import { reachFrom } from '../../../common/post-reach';
import { chirpTime, postOfOthers } from '../../../common/posts';
import { worded } from '../../../common/worded';
import { pick } from '../../../core/chance';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { ALBUM_REVIEWS, SONG_REVIEWS } from './critic.data';
import { type ReleasedAlbum, releasedAlbums } from './released-albums';

/** Posts one review by the critic for each of these songs. */
export function reviewSongs(songs: readonly Song[]): void {
  for (const { title, artist, quality } of songs) {
    // The table runs from high to low, so the first match is the highest step reached. A quality
    // of 74.9 misses 75 and gets a text from the step at 60, though its rating is rounded to
    // 7.5/10. The last step is negative infinity, so every real number finds an entry.
    const { texts } = SONG_REVIEWS.find(({ from }) => quality >= from)!;
    // A song without an artist of its own is credited to the player.
    const words = { title, artist: artist || state.name, rating: ratingOf(quality) };
    postOfOthers(SPECIAL_ACCOUNTS.critic, worded(pick(texts)!, words), {
      stats: reachFrom([180_000, 120_000], [8_000, 12_000], [2_000, 4_000], [800, 1_200]),
    });
  }
}

/** Reviews albums from this week and last week as a whole. */
export function reviewAlbums(): void {
  // In week 12 this lets through albums from weeks 11 and 12. An album therefore passes in its
  // release week and again in the week after.
  const isNew = (album: Project) => state.week - releaseWeekOf(album) <= 1;
  for (const album of releasedAlbums(isNew)) reviewAlbum(album);
}

function reviewAlbum({ album, tracks, quality }: ReleasedAlbum): void {
  // The opening is drawn first and the verdict is then taken from its own list, because the
  // verdicts finish that opening's sentence.
  const { opening, verdicts } = pick(ALBUM_REVIEWS)!;
  const { verdict } = verdicts.find(({ from }) => quality >= from)!;
  // `top` is the track with the most streams, and on a tie the earlier one stays, as only a larger
  // number replaces it. The `reduce` has no start value and would throw on an empty list, so an
  // album needs at least one track. `count` includes the noun to get "one track" and "9 tracks"
  // right.
  const words = {
    title: album.title,
    artist: state.name,
    rating: ratingOf(quality),
    count: tracks.length === 1 ? 'one track' : `${tracks.length} tracks`,
    top: tracks.reduce((best, track) => (track.streams > best.streams ? track : best)).title,
  };
  postOfOthers(SPECIAL_ACCOUNTS.critic, worded(`${opening} ${verdict}`, words), {
    time: chirpTime(2),
    stats: reachFrom([250_000, 150_000], [14_000, 10_000], [4_000, 3_000], [1_800, 1_200]),
  });
}

/**
 * Quality is on a scale of 100 and shown out of ten with one decimal, even for round values: 88
 * gives "8.8/10" and 100 gives "10.0/10".
 */
const ratingOf = (quality: number): string => `${(quality / 10).toFixed(1)}/10`;
