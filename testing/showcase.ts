/*
 * Builds two complete careers from fixed data, one in its first week and one in week 96. For the
 * second, the SONGS table becomes song records, which are then linked to albums, collaborators and
 * shared records by changing them in place. Only after that do the helpers for the channel, deals,
 * photos, press and fans receive them, so what these derive can rest on the linked songs. At the
 * end everything is merged into one career() call.
 */
import { monthAndYear } from '../src/core/calendar';
import { titleCover } from '../src/core/letter-picture';
import type { Career } from '../src/core/record/career';
import type { Song } from '../src/core/record/song';
import { career, project, song } from './careers';
import { channelOf } from './showcase/channel';
import { dealings } from './showcase/dealings';
import { heardByFans } from './showcase/fan-reviews';
import { festivalsOf } from './showcase/festivals';
import { forFans } from './showcase/for-fans';
import { goneMusic } from './showcase/gone';
import { mails } from './showcase/mails';
import { campaignsOf, halfMade, leakOf } from './showcase/music';
import { onStage } from './showcase/on-stage';
import { photosOf } from './showcase/photos';
import { certified } from './showcase/plaques';
import { covers, stories } from './showcase/press';
import { storyOf } from './showcase/story';
import { toldYear } from './showcase/year';
import { dateOf, dateText, idIn } from './world/calendar';
import { byPlatform } from './world/catalogue';
import { chartHistory } from './world/charts';
import { dice } from './world/dice';

/**
 * The career, the songs' artist, the chart history and the helpers get this same string, so that
 * they all speak of one artist.
 */
const NAME = 'Nova Reyes';

/** The first week: nothing has been released yet, and the player has been welcomed. */
export function newCareer(): Career {
  const week = 1;
  return career({
    name: NAME,
    saveSlot: 1,
    avatar: 'assets/avatar.svg',
    country: 'US',
    date: dateOf(week),
    cash: 50,
    skills: {
      vocals: 30,
      writing: 10,
      producing: 10,
      production: 10,
      performance: 10,
      charisma: 10,
      instruments: 10,
      management: 10,
    },
    chartHistory: chartHistory(dice(1), { name: NAME, songs: [], projects: [] }, 1, 1),
    posts: [
      {
        id: idIn(week, 1),
        user: 'System',
        handle: 'System',
        text: 'Welcome to Chirp! Start posting to gain fans.',
        time: '1h',
        week,
        isPlayer: false,
        stats: { views: 0, likes: 0, reposts: 0, comments: 0 },
      },
    ],
    emails: [
      {
        id: 1,
        sender: 'Manager',
        subject: 'Welcome to the Industry',
        body: 'Welcome to the Corvanta Simulator!\n\nCheck this inbox weekly for updates, payouts, and opportunities.',
        type: 'info',
        time: dateText(week),
        read: false,
        data: {},
      },
    ],
  });
}

/** Two good years, for checking screens: short titles and very long ones, hits and songs that nobody plays. */
export function richCareer(): Career {
  // release(), the dice for the chart history and the award data each have their own 96. Changing
  // the week here alone would leave them at the old one.
  const week = 96;
  // The position in SONGS matters below: 0 is the song in the charts, 1 has the collaborator and
  // the radio plays, and 3 to 8 are the album. Inserting a row moves all of these.
  const songs = SONGS.map(([title, streams, releasedWeek], place) =>
    release(title, streams, releasedWeek, place),
  );
  // Tracks 3 to 8 have the same release week as the album, 70. The number 0 in its id stays clear
  // of the songs, which start at 2, and the award data finds the album by this same idIn(70, 0).
  // Its cover is that of song 3, which has an odd place and so wears one made of its title.
  const album = project({
    id: idIn(70, 0),
    title: 'Everything the Water Kept',
    coverArt: songs[3]!.coverArt,
    status: 'released',
    albumStatus: 'Released',
    genre: 'Pop',
    releasedWeek: 70,
    releaseYear: dateOf(70).getFullYear(),
    songs: songs.slice(3, 9).map(({ id }) => id),
    itunesBuys: 35_500,
  });
  // The album lists the ids of its songs, and each song must point back to it. Song 3 becomes
  // track 1, song 8 becomes track 6.
  songs.slice(3, 9).forEach((track, place) => {
    Object.assign(track, { project: album.id, trackNumber: place + 1 });
  });
  const gone = goneMusic(NAME, week, album);
  // Songs that are gone but belonged to the album stay in its list, behind the six others. They
  // have to be among the career's songs too, which is why gone.songs is added there.
  album.songs.push(...gone.songs.filter(({ project }) => project === album.id).map(({ id }) => id));
  const ep = project({
    id: idIn(week, 9),
    title: 'Night Swimming, Alone',
    type: 'EP',
    coverArt: cover(15),
    genre: 'R&B',
    jointArtists: ['Ida Marlow'],
    participatingArtists: [NAME, 'Ida Marlow'],
    albumMeta: { mood: 'Late', description: 'Recorded between midnight and the first bus.' },
  });
  // The place is both the number in the id and the source of the quality: place 12 gives 71 + 2 =
  // 73. Within this week the works here use 0 to 2, 9 to 13 and 30 to 33, so a new one needs
  // another number. The given fields come last and can replace the status, as they do for the
  // scheduled song.
  const recorded = (title: string, place: number, fields: Partial<Song>) =>
    song({
      id: idIn(week, place),
      title,
      quality: 71 + (place % 10),
      status: 'unreleased',
      artist: NAME,
      ...fields,
    });
  const single = recorded('Salt & Neon', 0, { coverArt: titleCover('Salt & Neon') });
  const leaked = recorded('Undertow', 1, { coverArt: cover(13), leaked: true });
  const tracks = ['Ten Fathoms', 'Cold Hands', 'Nobody Swims in March', 'Lighthouse'].map((title, place) =>
    recorded(title, place + 10, { coverArt: ep.coverArt, project: ep.id, trackNumber: place + 1 }),
  );
  // Filled in afterwards, since the tracks need the id and cover of the EP before they can be
  // made.
  ep.songs = tracks.map(({ id }) => id);
  // Shared by the single and the EP that are still to come, so both are due in week 99. Presaves
  // for the EP opened in week 94, which makes the five weeks of its timer. Without "as const" the
  // status would be any string to the type checker.
  const dated = { status: 'scheduled', scheduledReleaseWeek: week + 3, releasedWeek: week + 3 } as const;
  const next = recorded('Ring Road', 2, { ...dated, coverArt: cover(16), preReleasePreSaves: 48_200 });
  const announced = project({
    ...dated,
    id: idIn(week, 30),
    title: 'Low Season',
    type: 'EP',
    coverArt: cover(17),
    jointArtists: ['Ida Marlow'],
    participatingArtists: [NAME, 'Ida Marlow'],
    presaveEnabled: true,
    presaveCount: 12_400,
    presaveStartWeek: week - 2,
    timerTotalWeeks: 5,
  });
  const ahead = ['Empty Pier', 'Off Ramp', 'Half the Lights'].map((title, place) =>
    recorded(title, place + 31, { coverArt: cover(17), project: announced.id, trackNumber: place + 1 }),
  );
  announced.songs = ahead.map(({ id }) => id);
  songs[1]!.collabs = [{ name: 'Ida Marlow', price: 12_000 }];
  // The two oldest songs, "Basement Weather" and "First Bus Home", become part of a joint album.
  for (const shared of songs.slice(-2)) {
    Object.assign(shared, {
      jointAlbum: true,
      jointAlbumName: 'Two Rooms',
      collabArtist: { name: 'Ida Marlow' },
    });
  }
  // Made once, because its videos go into the career and also into the story of the past year.
  const channel = channelOf(songs, week);
  // Where two parts set the same field, the later one wins, so the plain fields replace those of
  // the helpers spread above them. Some figures have to agree: the last of the 52 incomes is 2,000
  // + 51 × 640 + 1 × 1,900 = 36,540, which is also the gross of weeklyFinancials. The weeks of
  // soundifyWeeks run from 49 to 96, and their listeners grow from about 198,000 to 619,000, with
  // a wave that fades out towards the end.
  return career({
    ...dealings(week, songs),
    ...forFans(week, songs),
    ...onStage(week),
    ...channel,
    yearWraps: [toldYear(dateOf(week).getFullYear() - 1, NAME, songs, album, channel.videos)],
    ...photosOf(NAME, songs),
    name: NAME,
    saveSlot: 1,
    avatar: 'assets/avatar.svg',
    country: 'US',
    week,
    date: dateOf(week),
    cash: 184_200,
    energy: 72,
    buzz: 3_140,
    fans: 412_000,
    listeners: 1_900_000,
    netWorth: 230_000,
    careerLevel: 5,
    unlockedAchievements: [
      ...['stream_1', 'stream_2', 'stream_3', 'stream_4', 'social_1', 'social_2'],
      ...['wealth_1', 'wealth_2', 'music_1', 'music_2'],
    ],
    skills: {
      vocals: 62,
      writing: 55,
      producing: 41,
      performance: 48,
      charisma: 37,
      instruments: 30,
      management: 10,
    },
    songs: [single, leaked, ...tracks, ...songs, next, ...ahead, ...gone.songs],
    projects: [ep, album, announced, ...gone.projects],
    careerEvolution: storyOf(week, songs),
    leakIncidents: [leakOf(leaked, week), ...gone.leakIncidents],
    ...heardByFans(week, [...songs, album]),
    ...campaignsOf(songs[0]!, week),
    songCreationDraft: halfMade,
    chartHistory: chartHistory(dice(96), { name: NAME, songs, projects: [album] }, 6, 7),
    chirpFollowers: 248_000,
    instapicFollowers: 329_600,
    cliptokFollowers: 512_000,
    ytSubscribers: 156_000,
    itunesSales: 423_600,
    itunesRevenue: 712_400,
    iMusicSince: 2,
    posts: songs.slice(0, 6).map((out, place) => ({
      id: idIn(week - place, 1),
      user: NAME,
      handle: 'NovaReyes',
      text: `New drop "${out.title}" out now on all platforms! 🎵`,
      byGame: true,
      time: '3h',
      week: week - place,
      isPlayer: true,
      pfp: 'assets/avatar.svg',
      postImg: out.coverArt,
      stats: { views: 418_200, likes: 31_400, reposts: 5_210, comments: 1_874 },
    })),
    emails: mails(week),
    fes: festivalsOf(week),
    news: stories(week, songs[0]!),
    magazineIssues: covers(week, songs[2]!.coverArt),
    financialHistory: Array.from({ length: 52 }, (_, past) => 2_000 + past * 640 + (past % 5) * 1_900),
    expenseHistory: Array.from({ length: 52 }, (_, past) => 300 + past * 60 + (past % 7) * 2_300),
    weeklyFinancials: { gross: 36_540, netIncome: 31_280, taxPaid: 2_190, music: 30_330 },
    loan: 12_000,
    soundifyWeeks: Array.from({ length: 48 }, (_, past) => ({
      week: week - 47 + past,
      listeners: Math.floor(
        619_000 * (0.32 + 0.68 * (past / 47) ** 1.6 + 0.07 * Math.sin(past / 2.5) * (1 - past / 47)),
      ),
      streams: Math.floor(
        2_230_000 * (0.3 + 0.7 * (past / 47) ** 1.4 + 0.1 * Math.sin(past / 2) * (1 - past / 47)),
      ),
    })),
    weeklyReportHistory: [
      {
        week,
        revenue: 41_870,
        fansDiff: 8_100,
        buzzDiff: -120,
        events: ['“Glass Tide” climbs to No. 7 on the Hot 100', 'Royalties from 9 countries arrived'],
        streams: 4_220_000,
        listeners: 1_900_000,
      },
    ],
  });
}

/** Title, streams so far, week of release. */
const SONGS: [string, number, number][] = [
  ['Glass Tide', 12_904_118, 92],
  ['Late Motel', 9_310_557, 84],
  ['Paper Cuts', 6_022_940, 79],
  ['What the River Told Me Before You Called (Live From the Kitchen Floor)', 5_488_201, 70],
  ['Oh', 4_120_886, 70],
  ['Velvet Harbor', 3_206_412, 70],
  ['Slow Lightning', 2_718_330, 70],
  ['Golden Hour Tax', 1_904_765, 70],
  ['Unbreakableheartbreakanthem', 1_340_092, 70],
  ['Mañana, Maybe', 986_410, 48],
  ['Basement Weather', 512_677, 31],
  ['First Bus Home', 8_204, 6],
];

const THEMES = ['Love', 'Nostalgic', 'Party', 'Lonely'];

/**
 * Derives a song's figures from its total streams and its place. Quality falls by 4 with each
 * place, from 86 to 42 for the twelfth song. The last two shares in recentWeeks() are 0.92 and 1,
 * in step with prevWeeklyStreams and weeklyStreams. The first song came out in week 92, so it
 * keeps only the last five of the twelve shares, for weeks 92 to 96.
 */
function release(title: string, streams: number, releasedWeek: number, place: number): Song {
  // Later places get a smaller part of their total: 12,904,118 / 6 is 2,150,686 a week for the
  // first song, 8,204 / 39 is 210 for the last.
  const weeklyStreams = Math.floor(streams / (6 + place * 3));
  const date = dateOf(releasedWeek);
  return song({
    id: idIn(releasedWeek, place + 2),
    title,
    quality: 86 - place * 4,
    themes: [THEMES[place % THEMES.length]!],
    // Most players choose no cover for most of their songs, so every second song has the one made of its title.
    coverArt: place % 2 ? titleCover(title) : cover(place),
    artist: NAME,
    releasedWeek,
    releaseDate: monthAndYear(date),
    releaseYear: date.getFullYear(),
    streams,
    weeklyStreams,
    prevWeeklyStreams: Math.floor(weeklyStreams * 0.92),
    peakWeeklyStreams: weeklyStreams,
    recentWeeks: recentWeeks(weeklyStreams, place),
    itunesBuys: Math.floor(streams / 125),
    earnings: Math.floor(streams * 0.004),
    platStreams: byPlatform(streams),
    ...certified(Math.floor(streams / 150), releasedWeek, 96),
    ...(place === 0 && { rank: 7, currentRank: 7, lastRank: 14, peakRank: 7, weeksOnChart: 4 }),
    ...(place === 1 && { radioRotation: { id: 'national', level: 'Medium', weeksLeft: 5 }, radioSpins: 184 }),
  });
}

/** The song was a hit at first, was half forgotten, and is being discovered again. */
const recentWeeks = (now: number, place: number): number[] =>
  [0.78, 1.2, 0.92, 0.74, 0.6, 0.52, 0.55, 0.64, 0.7, 0.83, 0.92, 1]
    .slice(place === 0 ? 7 : 0)
    .map((share) => Math.floor(now * share));

/**
 * The pictures are counted from 1, so place 0 is charts(1).jpg.
 */
const cover = (place: number): string => `assets/charts/charts(${place + 1}).jpg`;
