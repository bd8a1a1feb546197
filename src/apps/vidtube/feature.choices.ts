import type { Ideas } from '../../../testing/choice';
import { chance, pick } from '../../core/chance';
import { state } from '../../core/state';
import { applyVidTubeVerification, BADGE } from './analytics/badge';
import { deleteVideos } from './channel/delete-videos';
import { enterChannel } from './channel/manage';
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

export const choices: Ideas = {
  'look at the channel': () => ({ tap: enterChannel }),
  'apply for the badge of the channel': () => ({
    price: BADGE,
    isOnce: true,
    tap: applyVidTubeVerification,
  }),
  'make a playlist of videos': () => {
    const videos = state.videos.slice(0, 5).map(({ id }) => id);
    return chance(0.2) && videos.length > 0 && { tap: () => createPlaylist('Best of', videos) };
  },
  'change a playlist of videos': () => {
    const list = pick(state.ytPlaylists);
    if (!list) return;
    const { id, title } = list;
    const missing = pick(videosMissingOn(list));
    const listed = pick(list.videoIds);
    const tap = () => {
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
    return video && { on: video.title, tap: () => changeCover(video.id, 'assets/charts/charts(5).jpg') };
  },
  'delete a video': () => {
    const video = chance(0.1) ? pick(state.videos) : undefined;
    return video && { on: video.title, tap: () => deleteVideos([video]) };
  },
};
