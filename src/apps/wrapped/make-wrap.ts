/*
 * Condenses one year of a career into a single snapshot object for the Wrap's cards. makeWrap
 * reads the shared state, separates the year's works from the whole released catalogue, ranks both
 * and passes the chosen entries through kept. Two scopes run side by side: the lists of songs,
 * records, videos, awards and tours belong to the year, while plays, earnings, quality and hits
 * cover the career. The small helpers below do the ranking, sorting by type and conversion, and
 * they sort copies so that the lists in state keep their order.
 */
import { count, orZero, sumOf } from '../../core/numbers';
import { copied } from '../../core/plain-data';
import { getPlayerPlatformAvatar } from '../../core/player-profile';
import type { MusicVideo } from '../../core/record/catalogue';
import { bestPlaceOf, wasInTop } from '../../core/record/chart-run';
import { isReleased } from '../../core/record/is-it-out';
import type { TourHistoryEntry } from '../../core/record/past-tour';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { type PlatformStreams, playsOfSong } from '../../core/record/streams';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { ownSongsOf } from '../../music/catalog/tracks';
import { getHighestCert } from '../../music/certifications/estimate';
import { soundifyWrappedReleaseYear } from './release-year';
import { type KeptAlbum, type KeptSong, kept, type WrapCertificate, type WrapSnapshot } from './wrap';
import { getArtistYearTitle } from './year-title';

/**
 * Both best and charted cut their lists here. Certificates are read from the top songs, one at
 * most for each, so they can't number more than five either.
 */
const LONGEST_LIST = 5;

/** Sums up this year and the career so far. The career itself stays as it is. */
export function makeWrap(year: number): WrapSnapshot {
  // A work without a readable year gives null, which equals no year. It stays out of the yearly
  // songs, records and videos, though a released song still counts in the career figures.
  const isOfYear = (work: object) => soundifyWrappedReleaseYear(work) === year;
  const released = releasedSongs();
  const songs = released.filter(isOfYear);
  const albums = state.projects.filter((project) => isReleased(project) && isOfYear(project));
  const videos = state.videos.filter((video) => isMusicVideo(video) && isOfYear(video));
  const awards = state.myAwards.filter((award) => award.year === year);
  const tours = state.tourHistory.filter((tour) => tour.year === year);

  // Songs that never charted have no best place. The empty array makes flatMap drop them, so the
  // list holds numbers only and may be shorter than the catalogue.
  const peaks = released.flatMap((song) => bestPlaceOf(song) ?? []);
  // Sorted by streams before charted sees it. That sort is stable, so of two songs that both
  // peaked at 4, the one with more streams comes first.
  const mostStreamed = [...songs].sort((one, other) => other.streams - one.streams);
  const topSongs = best(songs, ({ streams }) => streams);
  const topVideos = best(videos, ({ views }) => views);
  const certs = topSongs.flatMap(certificateOf);
  const totalStreams = sum(released, ({ streams }) => streams);
  // The percents passed for the six services add up to 100 (40 + 22 + 18 + 8 + 7 + 5), so raising
  // one means lowering another.
  const heardOn = (service: keyof PlatformStreams, percent: number) =>
    sum(released, (song) => playsOfSong(song, service, percent));
  // A song counts once, even if it was marked as a hit and also passed a million streams.
  const hitCount = released.filter(
    ({ releaseEvent, streams }) => releaseEvent === 'hit' || streams >= 1_000_000,
  ).length;
  // Mixes the scopes: streams and hits are those of the career, awards only those of this year.
  const title = getArtistYearTitle(totalStreams, hitCount, awards.length);
  const genre = state.genre || 'Pop';

  // An empty catalogue needs care here. The averages divide by at least 1, which avoids NaN, and
  // the chart peak becomes null, since Math.min without arguments would give Infinity. The label
  // is copied with an empty list of mates, so clearing them doesn't touch the label in state.
  return {
    id: year,
    year,
    releaseScope: 'calendar-year',
    artistName: state.name,
    pfp: getPlayerPlatformAvatar(),
    genre,
    country: state.country || 'US',
    totalStreams,
    soundifyStreams: heardOn('spotify', 40),
    tunixStreams: heardOn('apple', 22),
    ytStreams: heardOn('youtube', 18),
    scStreams: heardOn('soundcloud', 8),
    tidalStreams: heardOn('tidal', 7),
    pulseStreams: heardOn('pulse', 5),
    listeners: Math.floor(count(state.listeners)),
    topSongs: topSongs.map(keptSong),
    ...recordsOf(albums),
    topVideos: topVideos.map((video) => kept('video', video)),
    topChartedSongs: charted(mostStreamed, 100).map(keptSong),
    topChartedAlbums: charted(albums.filter(isAlbum), 200).map(keptAlbum),
    awards: awards.map((award) => kept('award', award)),
    tours: tours.map((tour) => kept('tour', tour)),
    money: sum(released, ({ earnings }) => earnings),
    certs,
    films: state.movies.filter((film) => film.year === year).map(({ title }) => title),
    hitCount,
    flopCount: released.filter(({ releaseEvent }) => releaseEvent === 'flop').length,
    avgQuality: Math.round(sum(released, ({ quality }) => quality) / (released.length || 1)),
    peakChart: peaks.length > 0 ? Math.min(...peaks) : null,
    netWorth: orZero(state.netWorth),
    fans: orZero(state.fans),
    buzz: orZero(state.buzz),
    peakBuzz: orZero(state.buzz),
    week: state.week,
    weeksActive: state.week,
    ...leadersAmong(released),
    vibe: `${genre} Icon`,
    yearTitle: title.title,
    yearTitleColor: title.color,
    yearTitleBg: title.bg,
    totalSongsReleased: songs.length,
    allTimeSongs: released.length,
    totalAlbums: state.projects.filter(isReleased).length,
    avgStreamPerSong: Math.floor(totalStreams / (released.length || 1)),
    chartsHit: peaks.filter((peak) => peak <= 10).length,
    tourRevenue: sum(tours, earningsOf),
    totalVideoViews: sum(topVideos, ({ views }) => views),
    certCount: certs.length,
    diamondCerts: certs.filter(({ level }) => level === 'Diamond').length,
    platCerts: certs.filter(({ level }) => level === 'Platinum').length,
    goldCerts: certs.filter(({ level }) => level === 'Gold').length,
    label: state.label ? copied({ ...state.label, mates: [] }) : 'Independent',
  };
}

/**
 * Takes any reader of an entry, even one that returns unknown, and puts orZero between that value
 * and the total.
 */
const sum = <Entry>(entries: readonly Entry[], of: (entry: Entry) => unknown): number =>
  sumOf(entries, (entry) => orZero(of(entry)));

/**
 * Sorts a copy, the highest value first, because sort would otherwise reorder the caller's array.
 * Values of 10, 30 and 20 come out as 30, 20, 10.
 */
const best = <Entry>(entries: readonly Entry[], by: (entry: Entry) => unknown): Entry[] =>
  [...entries].sort((one, other) => orZero(by(other)) - orZero(by(one))).slice(0, LONGEST_LIST);

/**
 * "Album" may stand anywhere in the type, but "LP" has to be a word of its own. Case doesn't
 * matter.
 */
const isAlbum = ({ type }: Project): boolean => /album|\blp\b/i.test(type);
/**
 * A type that names both, such as "Mini album EP", is left to the albums. One that matches neither
 * test, such as "Single", appears in neither list.
 */
const isShortRecord = ({ type }: Project): boolean => /\bep\b|mixtape/i.test(type) && !/album/i.test(type);

/**
 * Drafts and unreleased videos are out whatever their type. A video with neither kind of type
 * still counts if it belongs to a song.
 */
const isMusicVideo = ({ videoType, type, songId, status }: MusicVideo): boolean =>
  status !== 'draft' &&
  status !== 'unreleased' &&
  (videoType === 'music_video' || type === 'music_video' || (!videoType && !type && Boolean(songId)));

/** Those that were on a chart with this many places, the best peak first. Equal peaks keep their order. */
const charted = <Work extends Song | Project>(works: readonly Work[], places: number): Work[] =>
  works
    .filter((work) => wasInTop(places, work))
    .sort((one, other) => bestPlaceOf(one, places)! - bestPlaceOf(other, places)!)
    .slice(0, LONGEST_LIST);

/**
 * Adds up the tracks each time instead of reading a figure from the album. Tracks that aren't out
 * yet add nothing.
 */
const streamsOf = (album: Project): number =>
  sum(ownSongsOf(album).filter(isReleased), ({ streams }) => streams);

/**
 * Spreads the song into a new object, so the added peak isn't written to the song in state. No
 * peak is stored as undefined, not null.
 */
const keptSong = (song: Song): KeptSong =>
  kept('song', { ...song, peakRank: bestPlaceOf(song) ?? undefined });

/**
 * The peak is looked up among 200 places, the same depth that charted uses for albums, so a
 * charted album doesn't lose its rank here.
 */
const keptAlbum = (album: Project): KeptAlbum =>
  kept('album', { ...album, streams: streamsOf(album), peakRank: bestPlaceOf(album, 200) ?? undefined });

/**
 * The count of short records is taken before the list is cut. Seven EPs give five entries in
 * topEps and a totalEps of 7.
 */
function recordsOf(projects: readonly Project[]): Pick<WrapSnapshot, 'topAlbums' | 'topEps' | 'totalEps'> {
  const ranked = (of: readonly Project[]) => best(of, streamsOf).map(keptAlbum);
  const eps = projects.filter(isShortRecord);
  return { topAlbums: ranked(projects.filter(isAlbum)), topEps: ranked(eps), totalEps: eps.length };
}

/** Older careers have it under another name. */
const earningsOf = (tour: TourHistoryEntry & { revenue?: number }): number =>
  tour.earnings || tour.revenue || 0;

/**
 * Finds the song with the most plays on each service, among all songs passed in and not just those
 * of the year. Without songs each leader is null.
 */
function leadersAmong(songs: readonly Song[]) {
  const leader = (service: keyof PlatformStreams) => {
    const [song] = best(songs, ({ platStreams }) => platStreams[service]);
    return song ? kept('leader', song) : null;
  };
  return {
    topSoundifySong: leader('spotify'),
    topTunixSong: leader('apple'),
    topYTSong: leader('youtube'),
    topPulseSong: leader('pulse'),
    topTidalSong: leader('tidal'),
  };
}

/**
 * Returns a list of one or none, so that flatMap can leave out songs without a certificate. The
 * streams come after the spread and thus win over a field of that name in the certificate.
 */
function certificateOf(song: Song): WrapCertificate[] {
  const cert = getHighestCert(song);
  return cert ? [{ title: song.title, cover: song.coverArt, ...cert, streams: song.streams }] : [];
}
