import { addPostToFeed, playerAsAuthor } from '../../../common/posts';
import { whole } from '../../../core/chance';
import { nextId } from '../../../core/ids';
import { getPlayerPlatformAvatar } from '../../../core/player-profile';
import type { SocialApp } from '../../../core/record/campaigns';
import type { ClipTokVideo } from '../../../core/record/social';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';

/** The share of the audience on each app. */
export const REACH: Record<SocialApp, number> = { cliptok: 0.54, instapic: 0.27, chirp: 0.19 };

export const APPS = Object.keys(REACH) as SocialApp[];

/** The contents of a campaign's posts. */
interface Wave {
  campaignId: string;
  song: Song;
  text: string;
  cover: string | null;
  views: Record<SocialApp, number>;
  /** Additional fields of the ClipTok video. */
  clip: Partial<ClipTokVideo>;
  /** Mention the campaign on Instapic and Chirp, too. */
  isNamed?: boolean;
}

export const coverOf = ({ coverArt }: Song): string | null => coverArt || getPlayerPlatformAvatar() || null;

export const newId = (prefix: 'snippet' | 'dance' | 'clip' | 'insta'): string =>
  `${prefix}_${nextId()}_${whole(0, 99_999)}`;

/** Divides the first views among the apps. Chirp gets the rest, and always a few. */
export function divide(total: number, apps: readonly SocialApp[]): Record<SocialApp, number> {
  const reach = apps.reduce((sum, app) => sum + REACH[app], 0);
  const share = (app: SocialApp) => (apps.includes(app) ? Math.floor(total * (REACH[app] / reach)) : 0);
  const [cliptok, instapic] = [share('cliptok'), share('instapic')];
  const chirp = apps.includes('chirp') ? Math.max(20, total - cliptok - instapic) : 0;
  return { cliptok, instapic, chirp };
}

/** Posts the campaign on every app that has views. */
export function postWave({ campaignId: id, song, text, cover, views, clip, isNamed }: Wave): void {
  const { name, week } = state;
  const { pfp } = playerAsAuthor();
  const of = (app: SocialApp, rate: number) => Math.floor(views[app] * rate);

  if (views.cliptok > 0) {
    state.tiktokVideos.unshift({
      id: newId('clip'),
      user: name,
      handle: name.replace(/\s/g, '') || 'artist',
      pfp,
      caption: text,
      sound: `${song.title} - ${name}`,
      cover,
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
    addPostToFeed(name, text, {
      byHand: true,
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
