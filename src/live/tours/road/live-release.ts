/*
 * Turns a running tour into a live album or a concert film. `createTourLiveRelease` is the way in:
 * it checks, takes the money, builds the release, stores it and marks the tour, so that there is
 * one of each kind. The figures of a release come from the played stops, with the fullest show
 * giving the city and, for an album, the review score. The helpers rely on the checks having
 * passed, since they expect played shows and a setlist that is not empty.
 */
import { addPostToFeed } from '../../../common/posts';
import { checkPrice, type Price, pay } from '../../../common/price';
import { uploadVideo } from '../../../common/video-channel';
import { monthAndYear } from '../../../core/calendar';
import { uniform } from '../../../core/chance';
import { afterThe, formatCompact } from '../../../core/format';
import { nextId } from '../../../core/ids';
import { sumOf } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { makeProject, type Project } from '../../../core/record/project';
import { makeSong, type Song } from '../../../core/record/song';
import type { Tour } from '../../../core/record/tour';
import type { TourStop } from '../../../core/record/tour-stop';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { asRecorded, CREDITS, copyOf } from '../../../music/catalog/works/as-recorded';
import { onWorkReleased } from '../../../music/release/moments';
import { playedStops } from '../schedule';
import { setlistOf } from '../setlist';

export type LiveRecording = 'album' | 'film';

const RECORDINGS = {
  album: { cash: 15_000, bookedAs: 'Tour Live Album' },
  film: { cash: 30_000, bookedAs: 'Concert Film' },
} as const satisfies Record<LiveRecording, Price>;

export const FEWEST_SHOWS = 3;
const MOST_SONGS = 24;

/**
 * Made anew for each call, so that the booking carries the current month.
 */
export const recordingPrice = (kind: LiveRecording): Price => {
  const { cash, bookedAs } = RECORDINGS[kind];
  return {
    cash,
    bookedAs,
    date: monthAndYear(state.date),
    tooPoor: ['Not enough cash', `This production costs $${formatCompact(cash)}.`],
  };
};

/** A tour can have one recording of each kind. */
export const isRecorded = (tour: Tour, kind: LiveRecording): boolean =>
  (kind === 'album' ? tour.liveAlbumRecorded : tour.concertFilmRecorded) === true;

/**
 * Throws on the first rule that is broken and changes nothing itself.
 */
export function checkRecording(tour: Tour, kind: LiveRecording): void {
  // This also protects `bestShow`, whose `reduce` has no starting value and would throw without a
  // played stop.
  if (playedStops(tour).length < FEWEST_SHOWS) {
    throw new Refusal('Keep touring', 'Complete at least three shows first.');
  }
  checkPrice(recordingPrice(kind));
  // Without songs, the album would have no genre to take over, and its averages would divide by
  // zero. A film needs no setlist.
  if (kind === 'album' && setlistOf(tour).length === 0) {
    throw new Refusal('No setlist', 'This tour has no songs available to record.');
  }
}

/** Releases a live album or a film of the tour. */
export function createTourLiveRelease(kind: LiveRecording): void {
  const { tour } = state;
  // A repeated call ends here quietly, before any money is taken.
  if (!tour.active || isRecorded(tour, kind)) return;
  checkRecording(tour, kind);
  // Payment comes after all checks, so a refused recording costs nothing.
  pay(recordingPrice(kind));
  if (kind === 'album') releaseAlbum(tour);
  else releaseFilm(tour);
  updateUI();
}

/** The songs for a live album. */
export const songsToRecord = (tour: Tour): Song[] => setlistOf(tour).slice(0, MOST_SONGS);

/** The show with the most visitors. If there are several, the first one. */
export const bestShow = (tour: Tour): TourStop =>
  playedStops(tour).reduce((best, stop) => ((stop.ticketsSold ?? 0) > (best.ticketsSold ?? 0) ? stop : best));

/**
 * The album is made first because its songs need its id and cover. Only then can it receive their
 * ids and average quality.
 */
function releaseAlbum(tour: Tour): void {
  const played = songsToRecord(tour);
  const { city, reviewScore } = bestShow(tour);
  const album = albumOf(tour, city);
  const crowd = crowdOf(tour);
  // All songs share the review score of the fullest show; a missing or zero score counts as 72.
  const songs = played.map((song, place) => ({
    ...recordLive(song, album, crowd, reviewScore || 72),
    trackNumber: place + 1,
  }));
  album.songs = songs.map(({ id }) => id);
  // Runs after the songs were made. So without a tour cover, each song keeps its own cover and the
  // album borrows that of the first.
  album.coverArt ??= played[0]!.coverArt;
  const quality = sumOf(songs, (song) => song.quality) / songs.length;
  album.averageQuality = Math.round(quality);
  state.projects.unshift(album);
  state.songs.unshift(...songs);
  // By now the songs and the album are all in the state, so listeners can look them up. The songs
  // are announced before their album.
  for (const work of [...songs, album]) onWorkReleased.run(work);
  // `isRecorded` reads this flag, which is what blocks a second album.
  tour.liveAlbumRecorded = true;
  tour.liveAlbumId = album.id;
  state.buzz += 22;
  addPostToFeed(state.name, `"${album.title}" is out now — recorded across the ${afterThe(tour.name)}.`);
  showToast('Live Album Released', `${songs.length} live recordings are now in your discography.`, 'success');
}

/** Fields that are the same for everything released today. */
const today = () => ({
  status: 'released' as const,
  releasedWeek: state.week,
  releaseWeek: state.week,
  releaseDate: monthAndYear(state.date),
  releaseYear: state.date.getFullYear(),
  artistFansAtRelease: Math.max(0, state.fans),
  hasDigital: true,
});

/**
 * Expects a setlist with at least one song, as the first one sets the genre.
 */
const albumOf = (tour: Tour, city: string): Project =>
  makeProject({
    ...today(),
    title: `${tour.name || 'Tour'} (Live)`,
    type: 'Live Album',
    genre: setlistOf(tour)[0]!.genre,
    coverArt: tour.cover || null,
    approvalStatus: 'approved',
    isLiveAlbum: true,
    sourceTourId: tour.id,
    sourceTourName: tour.name,
    recordingCity: city,
  });

/** The visitors of all shows, for each song of the album. */
const crowdOf = (tour: Tour): number =>
  sumOf(playedStops(tour), ({ ticketsSold = 0 }) => ticketsSold) / songsToRecord(tour).length;

/** The starting figures of a live recording. It is streamed by people who were at the shows. */
function heardLive(crowd: number) {
  // One and a half to two and a half streams per visitor, but at least 1,000. A crowd of 1,300
  // with a draw of 0.5 gives 2,600 streams, of which 988 count as weekly.
  const streams = Math.max(1_000, Math.floor(crowd * (1.5 + uniform(0, 1))));
  return {
    streams,
    weeklyStreams: Math.max(200, Math.floor(streams * 0.38)),
  };
}

/**
 * Builds a new song from the old one. Later fields win over the copied ones, so the release data,
 * id and title are its own, while `originalId` still points to the source.
 */
function recordLive(song: Song, album: Project, crowd: number, review: number): Song {
  // The streams of its next weeks follow from these, so people receive it like the song itself.
  const { debutStreams, destinyFactor, socialViralScore } = song;
  // A review of 80 leaves the quality as it is, and every 20 points above or below shift it by
  // one. Quality 80 with a review of 90 gives 80.5, rounded to 81. The result is kept within 1 to
  // 100 below.
  const quality = Math.round((song.quality || 65) + review / 20 - 4);
  return makeSong({
    ...asRecorded(song),
    ...copyOf(song, CREDITS),
    ...today(),
    id: nextId(),
    title: `${song.title || 'Untitled'} (Live)`,
    coverArt: album.coverArt ?? song.coverArt,
    project: album.id,
    quality: Math.min(100, Math.max(1, quality)),
    originalId: song.id,
    sourceId: song.id,
    _derivative: true,
    derivativeType: 'Live Album',
    isLive: true,
    releaseEvent: 'normal',
    pendingDebut: true,
    debutStreams,
    destinyFactor,
    socialViralScore,
    ...heardLive(crowd),
  });
}

function premiereViews(tour: Tour): number {
  const { ticketsSold = 0 } = bestShow(tour);
  // With 500 visitors at 11.5 each, 10,000 fans and a buzz of 100 this is 5,750 + 400 + 2,000 =
  // 8,150, which the minimum then lifts to 10,000.
  const audience = ticketsSold * uniform(8, 15) + state.fans * 0.04 + state.buzz * 20;
  return Math.max(10_000, Math.floor(audience));
}

function releaseFilm(tour: Tour): void {
  const { city } = bestShow(tour);
  // Drawn before the buzz rises below; the extra 32 would otherwise add 640 views to the film's
  // own premiere.
  const views = premiereViews(tour);
  const film = {
    id: nextId(),
    title: `${tour.name || 'Tour'}: Live in ${city || 'Concert'}`,
    songTitle: tour.name || 'Concert Film',
    cover: tour.cover || '',
    views,
    likes: Math.floor(views * uniform(0.055, 0.08)),
    comments: [],
    releasedWeek: state.week,
    duration: '01:32:00',
    monetized: true,
    revenue: 0,
    type: 'concert-film',
    sourceTourId: tour.id,
    city,
  };
  uploadVideo(film);
  tour.concertFilmRecorded = true;
  tour.concertFilmId = film.id;
  state.buzz += 32;
  addPostToFeed(state.name, `The ${afterThe(tour.name)} concert film is now streaming on VidTube.`);
  showToast('Concert Film Released', `${formatCompact(views)} premiere views.`, 'success');
}
