/*
 * Plays a career for 96 weeks on the real game code and hands over, after each week, the new posts
 * and the comments under the artist's own. Before a week is processed, a fixed timetable decides
 * what the artist records, teases, releases and writes. All of this happens in the one shared game
 * state, so two runs mustn't overlap. The timetable relies on the newest song and the newest
 * project being first in their lists.
 */
import { ensureChirpComments } from '../src/apps/chirp/comments/thread';
import { publishXPost } from '../src/apps/chirp/compose/publish';
import { changeDraft } from '../src/apps/magazine/draft';
import { PUBLICATIONS } from '../src/apps/magazine/publications.data';
import { publishIssue } from '../src/apps/magazine/publish-issue';
import { isPlayerPost } from '../src/common/posts';
import { seededChance, setChance } from '../src/core/chance';
import type { Career } from '../src/core/record/career';
import type { ChirpComment, ChirpPost } from '../src/core/record/chirp';
import type { Song } from '../src/core/record/song';
import { state } from '../src/core/state';
import { launchDanceChallenge, newDance } from '../src/music/promotion/campaigns/dance';
import { albumTeaseTracklist } from '../src/music/promotion/rollout/before-release';
import { postTeaser, teaserText } from '../src/music/promotion/teaser/teaser';
import { dropBySurprise } from '../src/music/release/album/plan-album';
import { dropSingle, scheduleSingle } from '../src/music/release/plan-single';
import { processNextWeek } from '../src/sim/week/play-week';
import { rebuildWorldFromPacks } from '../src/world/charts/build-world';
import { initChartData } from '../src/world/charts/seed';
import { updateCharts } from '../src/world/charts/weekly-charts';
import { project, song, useCareer } from './careers';
import { newCareer, richCareer } from './showcase';
import '../src/wiring/charts';
import '../src/wiring/lost-songs';
import '../src/wiring/release';
import '../src/wiring/week';

/**
 * Two game years of 48 weeks.
 */
export const WEEKS = 96;

interface Artist {
  career: () => Career;
  /** The quality of the songs that they record. */
  quality: number;
}

/** Three careers that people discuss in different ways. */
export const ARTISTS = {
  newcomer: { career: () => ({ ...newCareer(), posts: [] }), quality: 48 },
  middling: { career: richCareer, quality: 70 },
  great: {
    career: () => ({
      ...richCareer(),
      fans: 62_000_000,
      buzz: 48_000,
      chirpFollowers: 41_000_000,
      listeners: 55_000_000,
      careerLevel: 14,
    }),
    quality: 91,
  },
} satisfies Record<string, Artist>;

/** Everything that could be read on Chirp in one week. */
export interface ReadWeek {
  /**
   * Read from the state after the week has been processed.
   */
  week: number;
  /** Newest first, as in the feed. */
  posts: ChirpPost[];
  /**
   * Only the posts of the player have a thread here. The comments are copies, so later weeks can't
   * change what was already handed over.
   */
  threads: { post: ChirpPost; comments: ChirpComment[] }[];
}

/**
 * Plays two years of releases, teasers, an album a year and some posts. Returns everything that is said about the
 * artist, week by week.
 */
export async function* twoYearsOf({ career, quality }: Artist, seed = 7): AsyncGenerator<ReadWeek> {
  // The seed has to be set before the career and the charts are built, so that their draws from it
  // repeat as well.
  setChance(seededChance(seed));
  useCareer({ ...career(), chartHistory: { hot100: [], top200: [], artists: [] } });
  rebuildWorldFromPacks();
  initChartData();
  updateCharts();
  // Posts that the career starts with count as read. They are compared as objects, not by id.
  const read = new Set(state.posts);
  for (let played = 0; played < WEEKS; played++) {
    await live(played, quality);
    if (!processNextWeek()) throw new Error('The week was not played');
    const posts = state.posts.filter((post) => !read.has(post));
    for (const post of posts) read.add(post);
    const threads = posts
      .filter(isPlayerPost)
      .map((post) => ({ post, comments: structuredClone(ensureChirpComments(post)) }));
    yield { week: state.week, posts, threads };
  }
}

const WORDS = [
  'Tide',
  'Lantern',
  'Gravel',
  'Velvet',
  'Harbour',
  'Copper',
  'Winter',
  'Signal',
  'Orchard',
  'Neon',
];
const PLACES = ['Street', 'Radio', 'Heart', 'Season', 'Hotel', 'Garden', 'Machine'];
/**
 * Ten words and seven places share no factor, so a title comes back only after 70 counts. Count 13
 * gives "Velvet Machine".
 */
const titleOf = (count: number): string => `${WORDS[count % 10]} ${PLACES[count % 7]}`;

/** Posts that an artist writes without a reason in the game. */
const SAID = [
  'Should I tour next month?',
  'Thank you for everything, I love you all',
  'I am unstoppable',
  'Back in the studio tonight',
  'See you at the festival on Saturday',
  'I need a short break. Thank you for understanding.',
  'Good morning',
  'What a week that was',
  'Pizza or pasta?',
];

/**
 * One week of the artist's life, before the week is processed. Energy and a minimum of cash are
 * restored first, so that neither runs down over the two years.
 */
async function live(played: number, quality: number): Promise<void> {
  state.energy = 100;
  state.cash = Math.max(state.cash, 100_000);
  // A single takes five weeks: recorded in 0, teased in 1, released in 2 and promoted in 4.
  const rhythm = played % 5;
  if (rhythm === 0) recordSong(played, quality);
  const [next] = state.songs;
  if (rhythm === 1 && next?.status === 'unreleased') postTeaser(next, teaserText(next));
  if (rhythm === 2 && next?.status === 'unreleased') {
    // Releases fall in weeks 2, 7, 12 and so on, so the two ways of releasing take turns.
    if (played % 2) scheduleSingle(next.id, 1);
    else dropSingle(next.id, { digital: true, physical: false });
  }
  if (rhythm === 4 && next) {
    // Weeks 9, 24, 39 and so on get a dance challenge, the other promotion weeks a post.
    if (played % 3 === 0) launchDanceChallenge(newDance(next));
    else
      publishXPost({
        text: `Still can't believe you're all singing ${next.title}`,
        tag: `song:${next.title}`,
      });
  }
  // Halving the odd week steps through the list one by one: week 1 takes the first text, week 17
  // the ninth and week 19 the first again.
  if (played % 2) publishXPost({ text: SAID[(played >> 1) % SAID.length]!, tag: '' });
  // Albums are made in weeks 16, 40, 64 and 88, teased two weeks later and released after two
  // more.
  if (played % 24 === 16) makeAlbum(played, quality);
  const album = state.projects[0];
  if (played % 24 === 18 && album) albumTeaseTracklist(album.id);
  if (played % 24 === 20 && album) dropBySurprise(album.id);
  if (played % 20 === 11) {
    changeDraft({ publication: PUBLICATIONS[played % PUBLICATIONS.length]!.name });
    await publishIssue(async () => 'data:image/png;base64,');
  }
}

/**
 * The quality moves within five points of the given one: in week 5 it is 35 % 11 - 5, or 3 below.
 * The song goes to the front of the list, where the timetable looks for the next single.
 */
function recordSong(played: number, quality: number, fields: Partial<Song> = {}): Song {
  const made = song({
    title: titleOf(state.songs.length),
    artist: state.name,
    quality: quality + ((played * 7) % 11) - 5,
    status: 'unreleased',
    ...fields,
  });
  state.songs.unshift(made);
  return made;
}

/**
 * The single is remembered before the tracks are recorded, because each track goes in front of it.
 * In week 16 the single from week 15 is still waiting for its release in week 17; left behind the
 * tracks, it would lose its turn to one of them.
 */
function makeAlbum(played: number, quality: number): void {
  const album = project({ title: `${titleOf(state.projects.length + 3)} Sessions`, type: 'EP' });
  const [next] = state.songs;
  const tracks = Array.from({ length: 4 }, (_, place) =>
    recordSong(played + place, quality, { project: album.id }),
  );
  album.songs = tracks.map(({ id }) => id);
  state.projects.unshift(album);
  // The next single stays first in the list.
  if (next) state.songs = [next, ...state.songs.filter((each) => each !== next)];
}
