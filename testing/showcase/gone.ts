/*
 * Builds music that is no longer available, in two groups. Three delisted songs contain the same
 * uncleared sample, and one of them brings its own delisted EP. The others were scrapped after
 * leaks and are tied to two incidents. Songs and projects refer to each other by id, so each
 * project is made first, then its songs, and only then is the project's song list filled in.
 */
import { monthAndYear } from '../../src/core/calendar';
import type { Project } from '../../src/core/record/project';
import type { Song } from '../../src/core/record/song';
import type { LeakIncident } from '../../src/music/catalog/leak';
import { project, song } from '../careers';
import { dateOf, dateText, idIn } from '../world/calendar';

const cover = (place: number): string => `assets/charts/charts(${place}).jpg`;

/**
 * Songs that were taken down: a single, one of this album, and the only one of another. And a song and an EP that were
 * given up after a leak.
 */
export function goneMusic(
  artist: string,
  week: number,
  album: Project,
): { songs: Song[]; projects: Project[]; leakIncidents: LeakIncident[] } {
  // Makes a delisted song with the shared sample data. The extra fields come last, so a caller can
  // override anything set here.
  const pulled = (title: string, released: number, place: number, fields: Partial<Song>) =>
    song({
      id: idIn(released, place),
      title,
      artist,
      quality: 77,
      status: 'delisted',
      releasedWeek: released,
      releaseDate: monthAndYear(dateOf(released)),
      sampleSuiteFired: true,
      hasUncleared: true,
      sampleData: {
        songTitle: 'Harbour Bells',
        artistName: 'Ida Marlow',
        streams: 4_100_000,
        clearanceFee: 186_000,
        cleared: false,
        ownSong: false,
      },
      ...fields,
    });
  // The chart figures repeat what chartRun says and must change with it: four ranks in weeks 59 to
  // 62, the best of them 23.
  const borrowed = pulled('Borrowed Bells', 58, 20, {
    coverArt: cover(19),
    streams: 8_412_300,
    earnings: 33_649,
    officialDebutStreams: 1_204_000,
    officialDebutWeek: 59,
    peakRank: 23,
    weeksOnChart: 4,
    chartRun: [41, 23, 30, 62].map((rank, place) => ({ week: 59 + place, rank })),
  });
  // This song names the given album and borrows its cover, but the album itself is neither changed
  // nor returned.
  const track = pulled('Second Hand', 70, 21, {
    coverArt: album.coverArt,
    streams: 1_120_400,
    earnings: 4_480,
    project: album.id,
    trackNumber: 7,
  });
  // The EP starts without a song list, because its only song needs the id and cover of the EP
  // first.
  const loan = project({
    id: idIn(52, 22),
    title: 'On Loan',
    type: 'EP',
    coverArt: cover(22),
    status: 'delisted',
    releasedWeek: 52,
    releaseYear: dateOf(52).getFullYear(),
    officialDebutStreams: 310_000,
    officialDebutWeek: 53,
    physicalSales: 1_240,
  });
  const only = pulled('Somebody Else’s Summer', 52, 23, {
    coverArt: loan.coverArt,
    streams: 2_204_000,
    earnings: 8_816,
    project: loan.id,
    trackNumber: 1,
  });
  // Closes the circle: the song already names the EP, and now the EP names the song.
  loan.songs = [only.id];

  const ep = project({
    id: idIn(40, 30),
    title: 'Dead Reckoning',
    type: 'EP',
    coverArt: cover(20),
    status: 'scrapped',
    leaked: true,
  });
  // All scrapped songs share week 40, so the second number has to tell their ids apart. The EP
  // uses 30, the single 31 and the tracks 32 to 34.
  const scrapped = (title: string, place: number, fields: Partial<Song> = {}) =>
    song({ id: idIn(40, place), title, artist, quality: 64, status: 'scrapped', leaked: true, ...fields });
  const alone = scrapped('Half a Mile Out', 31, { coverArt: cover(21), leakIncidentId: 'leak_single' });
  // The position gives both numbers: "Sextant" at position 1 becomes track 2 and uses 33 for its
  // id.
  const tracks = ['Plumb Line', 'Sextant', 'No Landfall'].map((title, place) =>
    scrapped(title, place + 32, {
      coverArt: ep.coverArt,
      project: ep.id,
      trackNumber: place + 1,
      leakIncidentId: 'leak_ep',
    }),
  );
  // This has to happen before the incidents are made, since the EP's incident takes its track ids
  // from this list.
  ep.songs = tracks.map(({ id }) => id);

  // A resolved leak of a song, with the cancelled release in its history. Both song and project
  // are null until the caller names the one that leaked.
  const leak = (id: string, leakWeek: number, fields: Partial<LeakIncident>): LeakIncident => ({
    id,
    kind: 'song',
    songId: null,
    projectId: null,
    trackIds: [],
    title: '',
    sourceType: 'vault',
    week: leakWeek,
    date: dateText(leakWeek),
    reach: 31_000,
    plays: 22_600,
    mentions: 1_085,
    sentiment: 48,
    hypeChange: -20,
    status: 'resolved',
    response: 'scrap',
    history: [
      {
        week: leakWeek,
        action: 'scrap',
        summary: 'The release was cancelled. Fans still remember the leak.',
      },
    ],
    fullLeak: true,
    source: 'An unsecured studio copy',
    ...fields,
  });
  // The incident ids must equal the leakIncidentId of the songs above. The single is linked
  // through songId, while the EP's incident switches the kind to album and uses projectId.
  return {
    songs: [borrowed, track, only, alone, ...tracks],
    projects: [ep, loan],
    leakIncidents: [
      leak('leak_single', week - 30, { songId: alone.id, title: alone.title, trackIds: [alone.id] }),
      leak('leak_ep', week - 52, { kind: 'album', projectId: ep.id, title: ep.title, trackIds: ep.songs }),
    ],
  };
}
