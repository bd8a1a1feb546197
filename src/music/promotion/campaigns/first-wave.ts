/*
 * Turns the numbers of a new campaign into posts by the player. The caller has already divided the
 * views among the apps; postWave derives likes, comments and the like from them at fixed rates and
 * adds the posts to the state. It draws no luck for these numbers, so the same views give the same
 * reactions.
 */
import { addPostToFeed, playerAsAuthor, whoseWords } from '../../../common/posts';
import { whole } from '../../../core/chance';
import { nextId } from '../../../core/ids';
import { getPlayerPlatformAvatar } from '../../../core/player-profile';
import type { ClipTokVideo } from '../../../core/record/social';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import type { SocialApp } from '../record';

/** The contents of a campaign's posts. */
interface Wave {
  campaignId: string;
  song: Song;
  text: string;
  cover: string | null;
  /**
   * An app with 0 views gets no post.
   */
  views: Record<SocialApp, number>;
  /** Additional fields of the ClipTok video. */
  clip: Partial<ClipTokVideo>;
  /** Mention the campaign on Instapic and Chirp, too. */
  isNamed?: boolean;
}

/**
 * Falls back to the player's avatar for a song without cover art, and to null if there is no
 * avatar either.
 */
export const coverOf = ({ coverArt }: Song): string | null => coverArt || getPlayerPlatformAvatar() || null;

export const newId = (prefix: 'snippet' | 'dance' | 'clip' | 'insta'): string =>
  `${prefix}_${nextId()}_${whole(0, 99_999)}`;

/** Posts the campaign on every app that has views. */
export function postWave({ campaignId: id, song, text, cover, views, clip, isNamed }: Wave): void {
  const { name, week } = state;
  const { pfp } = playerAsAuthor();
  // Rounds down, so small posts can end up with no reactions. For example, 1,234 ClipTok views
  // give 141 likes (141.91), 14 comments (14.8) and 30 shares (30.85).
  const of = (app: SocialApp, rate: number) => Math.floor(views[app] * rate);

  if (views.cliptok > 0) {
    // New videos go to the front of the list. The fields in clip are spread last, so they win over
    // the defaults above them.
    state.tiktokVideos.unshift({
      id: newId('clip'),
      user: name,
      handle: name.replace(/\s/g, '') || 'artist',
      pfp,
      caption: text,
      ...whoseWords(text),
      sound: `${song.title} - ${name}`,
      cover,
      hasOwnPicture: cover !== song.coverArt,
      views: views.cliptok,
      likes: of('cliptok', 0.115),
      comments: of('cliptok', 0.012),
      shares: of('cliptok', 0.025),
      releasedWeek: week,
      songId: song.id,
      ...clip,
    });
  }
  if (views.instapic > 0) {
    state.instapicPosts.unshift({
      id: newId('insta'),
      user: name,
      pfp,
      img: cover,
      images: null,
      caption: text,
      ...whoseWords(text),
      likes: of('instapic', 0.071),
      views: views.instapic,
      comments: of('instapic', 0.004),
      saves: of('instapic', 0.009),
      reach: views.instapic,
      week,
      isPlayer: true,
      isLiked: false,
      ...(isNamed && { campaignId: id }),
    });
  }
  if (views.chirp > 0) {
    // The campaign id is added here, as on Instapic, only when isNamed is set; snippets leave it
    // out and link their ClipTok video through clip instead.
    addPostToFeed(name, text, {
      byHand: 'typed',
      postImg: cover,
      stats: {
        views: views.chirp,
        likes: of('chirp', 0.055),
        reposts: of('chirp', 0.012),
        comments: of('chirp', 0.007),
      },
      ...(isNamed && { campaignId: id }),
    });
  }
}
