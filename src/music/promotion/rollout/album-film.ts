/*
 * Sells the player a film about an album and pays out its effects. albumForFilm decides whether a
 * film is possible, filmGains computes the result without changing anything, and confirmAlbumMovie
 * applies it to the artist, the album and its songs. Gains are worked out before the payment and
 * the rewards, because they depend on the fans and buzz that the film itself raises.
 */
import { addPostToFeed } from '../../../common/posts';
import { checkPrice, type Price, pay } from '../../../common/price';
import { uploadVideo } from '../../../common/video-channel';
import { formatCompact } from '../../../core/format';
import { nextId } from '../../../core/ids';
import { count, within } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { isGone, isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { projectWith } from '../../catalog/find';
import { projectAllTracks, type TrackRow } from '../../catalog/tracks';
import { applyProjectImpact, scoreFor } from '../album-campaign';

export const FILM = {
  cash: 25_000,
  energy: 20,
  tooPoor: ['Insufficient Funds', 'Movie production costs $25.0K.'],
  tooTired: ['Exhausted', 'Need 20 NRG.'],
  bookedAs: 'Album Movie Production',
} satisfies Price;

/** The album if the player can make a film for it now, or null. */
export function albumForFilm(id: number): Project | null {
  const album = projectWith(id);
  if (!album || isGone(album)) return null;
  if (album.movieCreated) {
    showToast('Already Done', 'You already created a movie for this album.', 'info');
    return null;
  }
  checkPrice(FILM);
  return album;
}

const LUCK = 26;

/** What a film would bring now. */
export function filmGains(album: Project) {
  const score = scoreFor(projectAllTracks(album), LUCK);
  // An artist without fans or buzz gets score * 900, so a score of 50 gives 45,000 views. A
  // million fans add about 272,300 more.
  const drawn = count(state.fans) * (0.08 + score / 260) + count(state.buzz) * 140 + score * 900;
  const views = within(3_000, Math.floor(drawn), 300_000_000);
  return { score, views, buzz: Math.floor(80 + score * 2.8) };
}

/** Makes the film of an album. The player has seen the price, but it is checked again. */
export function confirmAlbumMovie(id: number): void {
  // A second confirmation ends here without a message; albumForFilm would show one.
  if (projectWith(id)?.movieCreated) return;
  const album = albumForFilm(id);
  if (!album) return;
  const tracks = projectAllTracks(album);
  const { score, views, buzz } = filmGains(album);
  // With 45,000 views and a score of 50: 45,000 * (0.025 + 0.0143) gives 1,767.
  const demand = Math.floor(views * (0.025 + score / 3_500));

  // Comes before the first change to the career, so a refused payment leaves nothing half done.
  pay({ ...FILM, of: album.title });
  state.buzz += buzz;
  state.fans += Math.floor(views * 0.0012);
  album.movieCreated = true;
  const presaves = Math.floor(demand * 0.12);
  applyProjectImpact(album, tracks, { hype: 8_500 + score * 55, demand, presaves, score });
  for (const { song, isReference } of tracks) {
    // Rows without a song, and references, get nothing. Their part of the demand isn't given to
    // the others, since the division below uses the full track count.
    if (!song || isReference) continue;
    // Released songs gain streams: 45,000 views at score 50 give 277 each. The others gain demand
    // on top of what applyProjectImpact has given.
    if (isReleased(song)) song.streams += Math.floor(views * (0.002 + score / 12_000));
    else song.preReleaseDemand += Math.floor(demand / tracks.length);
  }
  screen(album, tracks, views);
  addPostToFeed(state.name, sentence`The official film for “${album.title}” is now on VidTube.`);
  showToast(
    'Album Film Live',
    sentence`${formatCompact(views)} opening views · +${formatCompact(demand)} project demand.`,
    'success',
  );
  updateUI();
}

/** Adds the film to VidTube, linked to the most streamed track. */
function screen({ id, title, coverArt }: Project, tracks: readonly TrackRow[], views: number): void {
  const [first, ...others] = tracks;
  // On a tie the earlier track stays in the lead. Without tracks the callback never runs and the
  // lead is undefined, so the video falls back to the album's title and has no song.
  const lead = others.reduce((best, track) => (track.streams > best!.streams ? track : best), first);
  uploadVideo({
    id: nextId(),
    title: `${title}: The Documentary`,
    songId: lead?.song?.id ?? null,
    songTitle: lead?.title ?? title,
    projectId: id,
    cover: coverArt || lead?.coverArt || null,
    views,
    likes: Math.floor(views * 0.055),
    comments: [],
    releasedWeek: state.week,
    duration: '45:00',
    durationSeconds: 2_700,
    monetized: true,
    revenue: 0,
    type: 'docu',
    videoType: 'documentary',
  });
}
