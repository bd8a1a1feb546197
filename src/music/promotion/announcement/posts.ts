/*
 * Writes the social posts of an album announcement and finds its poster again later. The picture
 * is stored on the posts, and a shared media key links them to the announcement. Before posts are
 * deleted for good, keepPosters copies the poster to the announcement, and posterOf falls back on
 * that copy. The views arrive already divided among the apps, and likes, comments and the like are
 * fixed shares of them.
 */
import { SPECIAL_ACCOUNTS } from '../../../common/outlets.data';
import { addPostToFeed, playerAsAuthor, whoseWords } from '../../../common/posts';
import { nextId } from '../../../core/ids';
import { state } from '../../../core/state';
import { steps } from '../../../core/steps';
import { sentence } from '../../../i18n/sentence';
import type { AlbumAnnouncement } from '../record';
import '../record';

interface Shown {
  poster: string;
  /** The text with the track list. */
  caption: string;
}

/** Posts an announcement on the chosen apps. All posts share one stored poster. */
export function postAnnouncement(announcement: AlbumAnnouncement, shown: Shown): void {
  everywhere.run(announcement, shown);
}

/** The player has paid already, so if one app fails, the others are still used. */
const everywhere = steps<[AlbumAnnouncement, Shown]>('an album is announced');
// A step returns at once if its app wasn't chosen, so the same list serves any choice of apps.
everywhere.set([
  ['ClipTok', postClip],
  ['Instapic', postPhoto],
  ['Chirp', postOnChirp],
]);

/**
 * For example, partOf(22544)(0.055) gives 1,239, as 1,239.92 is rounded down.
 */
const partOf = (views: number) => (share: number) => Math.floor(views * share);

function postClip(announcement: AlbumAnnouncement, { poster, caption }: Shown): void {
  const { mediaKey, projectId, week, platforms, platformViews } = announcement;
  if (!platforms.cliptok) return;
  const part = partOf(platformViews.cliptok);
  // The handle is the name without white space, or “artist” if nothing is left of it.
  state.tiktokVideos.unshift({
    id: `albumclip_${nextId()}`,
    user: state.name,
    handle: state.name.replace(/\s/g, '') || 'artist',
    pfp: playerAsAuthor().pfp,
    caption,
    ...whoseWords(caption),
    sound: sentence`Original sound · ${state.name}`,
    cover: poster,
    mediaKey,
    views: platformViews.cliptok,
    likes: part(0.11),
    comments: part(0.012),
    shares: part(0.026),
    releasedWeek: week,
    projectId,
    concept: 'Album tracklist announcement',
    duration: 20,
  });
}

function postPhoto(announcement: AlbumAnnouncement, { poster, caption }: Shown): void {
  const { mediaKey, projectId, week, platforms, platformViews } = announcement;
  if (!platforms.instapic) return;
  const part = partOf(platformViews.instapic);
  // The poster goes into img, which is where posterOf looks for it.
  state.instapicPosts.unshift({
    id: `albuminsta_${nextId()}`,
    user: state.name,
    pfp: playerAsAuthor().pfp,
    img: poster,
    images: null,
    mediaKey,
    caption,
    ...whoseWords(caption),
    likes: part(0.075),
    views: platformViews.instapic,
    comments: part(0.005),
    saves: part(0.012),
    reach: platformViews.instapic,
    week,
    isPlayer: true,
    projectId,
  });
}

function postOnChirp(announcement: AlbumAnnouncement, { poster, caption }: Shown): void {
  const { mediaKey, projectId, projectTitle: title, platforms, platformViews, score } = announcement;
  if (!platforms.chirp) return;
  // A share above 1 gives an account more views than the player's own post. At a score of 70 the
  // first account gets 1.4 + 0.7 = 2.1 times the views: 47,342 if the player has 22,544.
  const seenBy = (share: number) => {
    const views = Math.floor(platformViews.chirp * share);
    const part = partOf(views);
    const stats = { views, likes: part(0.055), reposts: part(0.012), comments: part(0.007) };
    return { postImg: poster, mediaKey, projectId, stats };
  };
  const { name } = state;
  // An account posts only if the score reaches its first number. The first one needs 0, a score of
  // 70 brings the second as well, and 78 or more brings all three.
  const others: [from: number, account: string, text: string, share: number][] = [
    [
      0,
      SPECIAL_ACCOUNTS.popbase.name,
      sentence`${name} announces “${title}” and reveals the full ${announcement.trackTitles.length}-song tracklist.`,
      1.4 + score / 100,
    ],
    [
      68,
      SPECIAL_ACCOUNTS.smz.name,
      sentence`Fans are already choosing favorites from the tracklist for ${name}’s “${title}”.`,
      1.15,
    ],
    [78, `${name} Updates`, sentence`THE TRACKLIST IS HERE. “${title}” is coming!`, 0.8],
  ];
  // The player's post is added first, so the reactions of the other accounts stand above it in the
  // feed.
  addPostToFeed(name, caption, { byHand: 'typed', ...seenBy(1) });
  for (const [from, account, text, share] of others) {
    if (score >= from) addPostToFeed(account, text, { isPlayer: false, ...seenBy(share) });
  }
}

/** The poster of an announcement, read from one of its posts. */
export function posterOf({ mediaKey, keptPoster }: AlbumAnnouncement): string | null {
  // An empty entry in a list gives undefined here and so doesn't match.
  const shows = (post: { mediaKey?: string } | null) => post?.mediaKey === mediaKey;
  return (
    state.posts.find(shows)?.postImg ??
    state.instapicPosts.find(shows)?.img ??
    state.tiktokVideos.find(shows)?.cover ??
    keptPoster ??
    null
  );
}

/** Call this before these posts are deleted for good: other pages go on showing the posters of announced albums. */
export function keepPosters(posts: readonly { mediaKey?: string }[]): void {
  // Posts without a key only add undefined to the set, which matches no announcement's key.
  const keys = new Set(posts.map((post) => post?.mediaKey));
  for (const announcement of state.albumAnnouncements) {
    // This searches the very posts that are about to go. Once they are gone, it could only find a
    // copy kept earlier, or null.
    if (keys.has(announcement.mediaKey)) announcement.keptPoster = posterOf(announcement);
  }
}
