import { refuseOnBreak } from '../../../common/career-guard';
import { playerAsAuthor } from '../../../common/posts';
import { checkPrice, type Price, pay } from '../../../common/price';
import { addNewest } from '../../../core/add-newest';
import { nextId } from '../../../core/ids';
import { count } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import type { InstapicPost } from '../../../core/record/social';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { songWith } from '../../../music/catalog/find';
import { followersShown } from '../account/account';
import { firstLikes, receptionOf } from './reception';

/** Everything that the player chooses for a post. */
export interface PostOrder {
  /** Up to ten, in order. */
  images: string[];
  caption: string;
  /** The song that plays with the post, which gets some streams from it. */
  songId: number | null;
  /** The name of a tagged artist. */
  tag: string;
  place: string;
  audience: 'everyone' | 'followers';
  hidesLikes: boolean;
}

export const MOST_PHOTOS = 10;

export const POST: Price = {
  energy: 15,
  activity: 'social',
  tooTired: ['Exhausted', 'You need 15 Energy to post.'],
};

export function checkPost({ images }: Pick<PostOrder, 'images'>): void {
  refuseOnBreak('social');
  if (images.length === 0) throw new Refusal('Missing Image', 'Please upload a photo first!');
  checkPrice(POST);
}

/** Publishes a post and works out its first likes. It gets more of them in the following weeks. */
export function publishInstapicPost(order: PostOrder): InstapicPost {
  checkPost(order);
  pay(POST);
  state.ghostingWeeks = 0;

  // With the first post, the number that the profile has shown becomes the one that is counted from now on.
  state.instapicFollowers = followersShown();
  const noticed = firstLikes();
  const song = order.songId === null ? undefined : songWith(order.songId);
  if (song) playTo(noticed, song);
  const fans = Math.floor(noticed / 10_000);
  state.fans += fans;
  state.instapicFollowers += fans;

  const { images, caption, audience, hidesLikes, place, tag } = order;
  const words = { id: nextId(), caption, igAudience: audience };
  const post: InstapicPost = {
    ...words,
    user: state.name,
    pfp: playerAsAuthor().pfp,
    img: images[0]!,
    images: images.length > 1 ? [...images] : null,
    carouselCount: images.length,
    week: state.week,
    views: 0,
    isPlayer: true,
    isLiked: false,
    location: place,
    taggedPeople: tag ? [tag] : [],
    igHideLikes: hidesLikes,
    promotedSongId: song?.id ?? null,
    audioSongId: song?.id ?? null,
    audioTitle: song?.title ?? '',
    audioArtist: state.name,
    ...receptionOf(noticed, words),
  };
  addNewest('instapicPosts', post);
  updateUI();
  showToast('Posted', 'Shared successfully!', 'info');
  return post;
}

function playTo(likes: number, song: Song): void {
  state.buzz += 2;
  song.streams += Math.floor(likes / 2);
  song.instapicPromoCount = count(song.instapicPromoCount) + 1;
  song.promotionCounts = {
    ...song.promotionCounts,
    instapic: count(song.promotionCounts?.instapic) + 1,
  };
}
