/*
 * Offers random player actions around the video channel, for automated play. Each entry looks at
 * the current career and either returns a falsy value, when the action isn't possible or not drawn
 * this time, or an object whose tap performs it. Some also carry the name of what they act on and
 * a price. Building an entry changes nothing in the career; the change belongs in tap, which calls
 * the same functions as the real screens.
 */
import { anyAlbum, type Ideas } from '../../../testing/choice';
import { picture } from '../../../testing/picture';
import { chance, pick, whole } from '../../core/chance';
import { state } from '../../core/state';
import { VIDEO_FORMATS } from '../../data/video-formats';
import { applyVidTubeVerification, BADGE } from './analytics/badge';
import { chooseBanner } from './channel/banner';
import { deleteVideos } from './channel/uploads';
import { newVideo, songsToFilm } from './making/draft';
import { videoPrice } from './making/plan';
import { CONCEPTS, LOCATIONS, VIDEO_DIRECTOR_TIERS } from './making/production.data';
import { publishFullVideo } from './making/publish';
import {
  addVideos,
  createPlaylist,
  deletePlaylist,
  playAll,
  removeFromPlaylist,
  renamePlaylist,
  sharePlaylist,
  toggleSaved,
  videosMissingOn,
} from './playlists/playlists';
import { changeCover } from './watch/watching';
import { showTab } from './way';

/**
 * The table must have at least one key, because the result is taken as a string without a check.
 */
const anyOf = (table: object): string => pick(Object.keys(table))!;

export const choices: Ideas = {
  'make a video': () => {
    const song = pick(songsToFilm());
    // Without this, newVideo would fall back on the first song that can be filmed, and there is
    // none.
    if (!song) return;
    // The draft comes first and the random choices overwrite its defaults. Half the time no format
    // is wished for. A format that is too early for an unreleased song is turned into a teaser by
    // newVideo. In week 30, a draw of 4 schedules the video for week 34; null means no scheduled
    // week.
    const order = {
      ...newVideo({ songId: song.id, cover: picture(), ...(chance(0.5) && { type: anyOf(VIDEO_FORMATS) }) }),
      directorTier: anyOf(VIDEO_DIRECTOR_TIERS),
      concept: anyOf(CONCEPTS),
      location: anyOf(LOCATIONS),
      quality: pick(['Low', 'Medium', 'High'])!,
      premiere: chance(0.3),
      adBudget: chance(0.3) ? whole(1, 50) * 1_000 : 0,
      scheduledWeek: chance(0.4) ? state.week + whole(1, 12) : null,
    };
    // Price and tap share one order, so the price quoted belongs to the video that is published.
    return { on: song.title, price: videoPrice(order), tap: () => publishFullVideo(order) };
  },
  'tease an album': () => {
    const album = anyAlbum();
    if (!album || album.status === 'released') return;
    // The first song found on the album stands for it. An album without songs is passed over.
    const song = state.songs.find(({ project }) => project === album.id);
    if (!song) return;
    const order = newVideo({ songId: song.id, projectId: album.id, type: 'teaser', cover: picture() });
    return { on: album.title, price: videoPrice(order), tap: () => publishFullVideo(order) };
  },
  'look at the playlists of the channel': () => ({ tap: () => showTab('playlists') }),
  'apply for the badge of the channel': () => ({
    price: BADGE,
    isOnce: true,
    tap: applyVidTubeVerification,
  }),
  'make a playlist of videos': () => {
    // Takes the first five videos at most. An empty channel gives an empty list, and the length
    // check then turns the choice down.
    const videos = state.videos.slice(0, 5).map(({ id }) => id);
    return chance(0.2) && videos.length > 0 && { tap: () => createPlaylist('Best of', videos) };
  },
  'change a playlist of videos': () => {
    const list = pick(state.ytPlaylists);
    if (!list) return;
    const { id, title } = list;
    // Both candidates are drawn before tap exists, so tap works with the playlist as it was when
    // the choice was made. Either can be undefined.
    const missing = pick(videosMissingOn(list));
    const listed = pick(list.videoIds);
    const tap = () => {
      // The draws are nested. With a missing and a listed video, about 20% delete the playlist,
      // half of the other 80% add a video, and the remaining 40% remove one. Renaming is reached
      // when there is no listed video to remove.
      if (chance(0.2)) deletePlaylist(id);
      else if (missing && chance(0.5)) addVideos(id, [missing.id]);
      else if (listed) removeFromPlaylist(id, listed);
      else renamePlaylist(id, 'All of it');
    };
    return { on: title, tap };
  },
  'play a playlist of videos': () => {
    const list = pick(state.ytPlaylists);
    const tap = () => {
      // The list can be asserted here because tap is handed out only if a playlist was found.
      playAll(list!.id);
      toggleSaved(list!.id);
    };
    return list && { on: list.title, tap };
  },
  'share a playlist of videos': () => {
    const list = pick(state.ytPlaylists);
    return list && { on: list.title, tap: () => sharePlaylist(list.id) };
  },
  'give a video another cover': () => {
    const video = pick(state.videos);
    return video && { on: video.title, tap: () => changeCover(video.id, picture()) };
  },
  'hang a banner over the channel': () => ({ tap: chooseBanner }),
  'delete a video': () => {
    // The 10% draw comes before the pick, which keeps the channel from emptying quickly. Tap
    // deletes at once, without the question the player gets.
    const video = chance(0.1) ? pick(state.videos) : undefined;
    return video && { on: video.title, tap: () => deleteVideos([video]) };
  },
};
