/*
 * Generates the songs and albums of a career, spread evenly over its weeks. Each round makes a
 * single and an album with its tracks, and gives figures to whatever is already out. Those figures
 * aren't simulated week by week: streams, sales and chart runs all follow from a random debut and
 * the age of the release. The draws come from shared dice, so their order decides the result.
 */
import { starsIn } from '../../src/common/fan-rating';
import { monthAndYear } from '../../src/core/calendar';
import { makeProject, type Project } from '../../src/core/record/project';
import type { ChartPoint } from '../../src/core/record/release';
import { makeSong, type Song } from '../../src/core/record/song';
import type { PlatformStreams } from '../../src/core/record/streams';
import { certified } from '../showcase/plaques';
import { dateOf, idIn } from './calendar';
import type { Dice } from './dice';
import { ARTISTS, COUNTRIES, GENRES, shippedCover, title } from './names';
import { playerPicture } from './pictures';

/**
 * With the single, this makes the ten songs for each album.
 */
const TRACKS = 9;
/** The share of last week's streams that a song keeps. */
const FADE = 0.93;

/** So many albums and as many singles, ten songs for each album, newest first. The last few haven't been released. */
export function catalogue(dice: Dice, artist: string, now: number, albums: number) {
  const songs: Song[] = [];
  const projects: Project[] = [];
  for (let number = 0; number < albums; number++) {
    // With 150 albums in 480 weeks, an album comes every 3.2 weeks. Number 147 lands in week 478,
    // while 148 and 149 land in weeks 481 and 484 and so aren't out yet.
    const week = 8 + Math.floor((number * now) / albums);
    // In a large catalogue, several albums come out in one week.
    const idOf = (week: number, place: number) => idIn(week, place) + (number % 100);
    // The single comes two weeks before its album. Its place follows those of the album, 0, and of
    // the tracks, 1 to 9, so the ids stay apart.
    const single = song(dice, artist, now, week - 2, idOf(week - 2, TRACKS + 1), playerPicture(dice));
    // The album and all its tracks share this cover.
    const cover = number % 3 === 0 ? shippedCover(dice) : playerPicture(dice);
    const tracks = Array.from({ length: TRACKS }, (_, place) =>
      song(dice, artist, now, week, idOf(week, place + 1), cover),
    );
    // The album also writes its id and the track numbers into the tracks, which are the same
    // objects that go into the song list.
    projects.unshift(album(dice, now, week, idOf(week, 0), cover, tracks));
    songs.unshift(single, ...tracks);
  }
  return { songs, projects };
}

function song(dice: Dice, artist: string, now: number, week: number, id: number, coverArt: string): Song {
  // Negative for a song that comes out in the future. Such a song gets no release figures.
  const age = now - week;
  const genre = dice.pick(GENRES);
  const collabs = dice.chance(0.3) ? [{ name: dice.pick(ARTISTS), price: dice.whole(5, 900) * 1_000 }] : [];
  const made = makeSong({
    id,
    title: title(dice),
    quality: dice.whole(48, 100),
    genre,
    genres: [genre],
    theme: 'Night drive',
    themes: ['Night drive', 'Heartbreak'],
    explicit: dice.chance(0.3),
    type: 'Single',
    masterStyle: 'Balanced Universal',
    producer: 'Basement Tape',
    producerCredits: ['Basement Tape'],
    writerCredits: ['Write it Myself'],
    mixerCredits: [dice.pick(ARTISTS)],
    collabs,
    coverArt,
    playerOwned: true,
    isFeature: false,
    artist,
    sampleData: null,
    hasUncleared: false,
    promotionBudget: dice.whole(0, 10_000),
  });
  return age < 0 ? made : { ...made, ...career(dice, week, age) };
}

/** The figures of a release after this many weeks. */
function career(dice: Dice, week: number, age: number): Partial<Song> {
  // The fourth power makes most debuts small: a draw of 0.5 gives 270,000 and a draw of 1 gives
  // 4,020,000.
  const debut = Math.floor(4_000_000 * dice.uniform(0.2, 1) ** 4) + 20_000;
  // The second term is a base of one percent of the debut, so an old song never fades to nothing.
  const weekly = Math.floor(debut * FADE ** age + debut * 0.01);
  // The closed sum of the weeks so far. At age 2 it is 1 + 0.93 debuts plus two percent, about
  // 1.95 debuts; at age 0 it is zero.
  const streams = Math.floor((debut * (1 - FADE ** age)) / (1 - FADE) + age * debut * 0.01);
  const date = dateOf(week);
  return {
    status: 'released',
    releasedWeek: week,
    releaseDate: monthAndYear(date),
    releaseYear: date.getFullYear(),
    hasDigital: true,
    hasPhysical: dice.chance(0.5),
    artistFansAtRelease: week * 40_000,
    releaseEvent: streams >= 40_000_000 ? 'hit' : streams < 1_000_000 ? 'flop' : 'normal',
    destinyFactor: dice.uniform(0.6, 1.6),
    debutStreams: debut,
    officialDebutStreams: debut,
    officialDebutWeek: week + 1,
    firstFourWeekStreams: Math.floor(debut * 3.6),
    streams,
    weeklyStreams: weekly,
    prevWeeklyStreams: Math.floor(weekly / FADE),
    peakWeeklyStreams: debut,
    earnings: streams * 0.004,
    fanStars: starsIn(Array.from({ length: dice.whole(6, 90) }, () => ({ rating: dice.whole(2, 5) }))),
    digitalSales: Math.floor(streams / 200),
    physicalSales: Math.floor(streams / 1_000),
    itunesBuys: Math.floor(streams * 0.008),
    platStreams: byPlatform(streams),
    lastWeeklyPlatformStreams: byPlatform(weekly),
    monthlyPlatStreams: byPlatform(weekly * 2),
    regionalStreams: byCountry(streams),
    regionalWeekly: byCountry(weekly),
    ...chartFacts(dice, week, age, debut),
    ...certified(Math.floor(streams / 150), week, week + age),
  };
}

/**
 * The chart run of a song, made up from its debut alone. Below a million streams in the first
 * week, it never enters the chart.
 */
function chartFacts(dice: Dice, week: number, age: number, debut: number): Partial<Song> {
  if (debut < 1_000_000) return { rank: null, currentRank: null };
  const first = dice.whole(1, 60);
  const chartRun: ChartPoint[] = [];
  // The song falls four places a week until it would pass 100 or its age is reached. From rank 60
  // it stays for 11 weeks at most, from rank 1 for 25.
  for (let weeks = 0; weeks < age && first + weeks * 4 <= 100; weeks++) {
    chartRun.push({ week: week + 1 + weeks, rank: first + weeks * 4 });
  }
  const last = chartRun.at(-1);
  // Only a run that reaches the current week gives a rank. A song that entered at 60 is at rank
  // 100 at age 11 and has none at age 12.
  const rank = last?.week === week + age ? last.rank : null;
  const lastRank = chartRun.at(-2)?.rank ?? null;
  return {
    rank,
    currentRank: rank,
    lastRank,
    peakRank: first,
    weeksOnChart: chartRun.length,
    chartRun,
    hitNumberOne: first === 1,
  };
}

/**
 * Changes the given tracks in place: they were made as singles and become album tracks here, with
 * the first as the lead single.
 */
function album(dice: Dice, now: number, week: number, id: number, coverArt: string, tracks: Song[]): Project {
  tracks.forEach((track, place) => {
    Object.assign(track, {
      project: id,
      trackNumber: place + 1,
      type: 'Album Track',
      isLeadSingle: place === 0,
    });
  });
  // The same limit as for the songs, where age 0 counts as released, so an album and its tracks
  // agree.
  const isOut = week <= now;
  return makeProject({
    id,
    title: title(dice),
    type: 'Studio Album',
    coverArt,
    status: isOut ? 'released' : 'unreleased',
    albumStatus: isOut ? 'Released' : 'Recording',
    genre: dice.pick(GENRES),
    explicit: false,
    songs: tracks.map((track) => track.id),
    leadSingleId: tracks[0]!.id,
    createdWeek: week - 6,
    releasedWeek: isOut ? week : null,
    releaseYear: dateOf(week).getFullYear(),
    creationCost: 250_000,
    recordingBudget: 150_000,
    budget: 150_000,
    marketing: 100_000,
    distributor: 'distrokid',
    distributorName: 'Paperboat',
    distribution: 'digital',
    releaseStrategy: 'standard',
    albumStrength: dice.whole(50, 99),
    hasDigital: true,
    hasPhysical: false,
    promoSettings: {
      campaign: 'Major',
      presaves: true,
      teaser: true,
      musicVideo: false,
      press: true,
      shortForm: false,
      fanEngagement: false,
    },
  });
}

/**
 * The shares add up to one, with nothing for YouTube. Each is rounded down, so the parts can come
 * to slightly less than the total.
 */
export const byPlatform = (streams: number): PlatformStreams => ({
  spotify: Math.floor(streams * 0.46),
  apple: Math.floor(streams * 0.24),
  soundcloud: Math.floor(streams * 0.12),
  pulse: Math.floor(streams * 0.08),
  youtube: 0,
  tidal: Math.floor(streams * 0.1),
});

/**
 * Earlier countries get more: of 1,200 streams the first three get 300, 200 and 150. The parts
 * aren't scaled to match the total.
 */
const byCountry = (streams: number) =>
  Object.fromEntries(COUNTRIES.map((code, place) => [code, Math.floor(streams / (place + 2) / 2)]));
