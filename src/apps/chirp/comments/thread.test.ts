import { beforeEach, expect, it } from 'vitest';
import { career, project, song, useCareer } from '../../../../testing/careers';
import { worded } from '../../../common/worded';
import { seeded } from '../../../core/chance';
import { type ChirpPost, makePost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { answersTo } from './answers';
import { COMMENTS } from './answers.data';
import { topStreamingMarket } from './standing';
import { chirpSubject } from './subject';
import { ensureChirpComments, generatedHandle } from './thread';

const ME = 'Vera Lune';

beforeEach(() => {
  useCareer(career({ name: ME, week: 9, country: 'NG', fans: 30_000 }));
  state.songs = [
    song({ title: 'Up' }),
    song({ title: '海' }),
    song({ title: 'Glass Tide', status: 'unreleased' }),
  ];
  state.projects = [project({ title: 'Shoreline' })];
});

const post = (text: string, fields: Partial<ChirpPost> = {}): ChirpPost => {
  const stats = { views: 90_000, likes: 4_000, reposts: 90, comments: 300 };
  return makePost({ id: 7, user: ME, handle: 'VeraLune', text, week: 9, isPlayer: true, stats, ...fields });
};

it.each([
  ['Should I tour next month?', 'tourQuestion', ''],
  ['Should I drop the video?', 'musicQuestion', ''],
  ['I am unstoppable', 'boast', ''],
  ['Nobody can stop this', 'boast', ''],
  ['New song out now', 'music', ''],
  ['glass tide tonight', 'music', 'Glass Tide'],
  ['「海」を聴いて', 'music', '海'],
  ['So upset today', 'general', ''],
  ['What a stage', 'live', ''],
  ['See you at the festival', 'live', ''],
  ['My first movie, “Harbour Lights”', 'film', 'Harbour Lights'],
  ['A nomination!', 'award', ''],
  ['I apologize for the delay', 'statement', ''],
  ['Is it cold there', 'question', ''],
  ['Isolation is real', 'general', ''],
  ['¿Salgo de gira en mayo?', 'tourQuestion', ''],
  ['新曲、できました', 'music', ''],
  ['They lied to me', 'general', ''],
])('"%s" is about %s %s', (text, type, subject) => {
  expect(chirpSubject({ text })).toMatchObject({ type, subject });
});

it('the song that a post was tagged with is its subject', () => {
  const about = chirpSubject({ text: 'Up at five for this', topicTag: 'song:Glass Tide' });
  expect(about).toMatchObject({ type: 'music', subject: 'Glass Tide' });
  expect(answersTo(about).words.title).toBe('“Glass Tide”');
});

it.each([
  [30_000, 0, 'Yes — clubs fit your current 30.0K-fan reach.'],
  [20_000, 0, 'I would build one more release first, then start with small venues.'],
  [20_000, 20, 'Yes — small venues fit your current 20.0K-fan reach.'],
])('%i fans and a buzz of %i ask for an honest answer', (fans, buzz, answer) => {
  Object.assign(state, { fans, buzz });
  const { lists, words } = answersTo(chirpSubject({ text: 'Should I tour next month?' }));
  expect(lists.flat().map((line) => worded(line, words))).toContain(answer);
});

it.each<[text: string, about: keyof typeof COMMENTS, never: keyof typeof COMMENTS]>([
  ['I poured my soul into Glass Tide. Coming soon.', 'coming', 'release'],
  ['Should I drop Glass Tide?', 'musicQuestion', 'release'],
  ['Up is out now', 'release', 'coming'],
  ['A look at the tracklist for Shoreline: Up, Glass Tide', 'comingAlbum', 'release'],
  ['Somewhere there is a song called "Nowhere"', 'openMusic', 'release'],
  ['Can you do this move? #UpChallenge', 'dance', 'plainQuestion'],
  ['Vera Lune covers SCENE: “Up late”.', 'magazine', 'release'],
  ['What a week that was', 'context', 'plainQuestion'],
  ['Pizza or pasta?', 'choice', 'plainQuestion'],
  ['Is it cold there?', 'plainQuestion', 'choice'],
  ['Who is awake?', 'whoQuestion', 'plainQuestion'],
  ['Where does the time go?', 'openQuestion', 'plainQuestion'],
  ['Do I cut my hair or let it grow?', 'eitherQuestion', 'choice'],
  ['New Drop Alert! 🚨 7-inch Vinyl available now! Limited stock: 100. #merch', 'merch', 'openMusic'],
  ['Today I lost my grandmother', 'grief', 'context'],
  ['Meine Oma ist gestorben', 'grief', 'context'],
  ['감사합니다', 'warm', 'context'],
  ['I died laughing', 'context', 'grief'],
  ['The label rejected my single', 'hardTimes', 'openMusic'],
  ['I have to cancel the tour, sorry', 'statement', 'show'],
  ['Just signed with Tidewater. New chapter starts now.', 'goodNews', 'context'],
  ['Merry Christmas everyone', 'wishes', 'context'],
  ['SOLD OUT. Restock incoming. Thank you. 🙏 #merch', 'merchSoldOut', 'soldOut'],
])('under "%s" people write about %s, not %s', (text, about, never) => {
  const { lists } = answersTo(chirpSubject({ text }));
  expect(lists).toContain(COMMENTS[about]);
  expect(lists).not.toContain(COMMENTS[never]);
});

it('whoever goes on about one song is teased for it', () => {
  const week = { week: 9, topicTag: 'song:Up' };
  state.posts = [3, 2, 1].map((id) => post('Still singing this', { id, ...week }));
  const listsUnder = (id: number) => answersTo(chirpSubject(state.posts[3 - id]!), state.posts[3 - id]).lists;
  expect(listsUnder(3)).toEqual([COMMENTS.again]);
  expect(listsUnder(2)).toContain(COMMENTS.release);
});

it('who sees the options does not ask for them', () => {
  const { lists } = answersTo(chirpSubject({ text: 'Pizza or pasta?' }), { isPoll: true });
  expect(lists).toEqual([COMMENTS.poll]);
});

it('a song that was announced in this week is heard in the next', () => {
  const single = song({ title: 'Nightjar', releasedWeek: 10 });
  state.songs.push(single);
  const about = chirpSubject({ text: 'Nightjar comes out on Friday' });
  expect(answersTo(about, { week: 9 }).lists).toContain(COMMENTS.coming);
  expect(answersTo(about, { week: 10 }).lists).toContain(COMMENTS.newSong);
});

it('the strongest market is where most streams come from, else home', () => {
  expect(topStreamingMarket()).toMatchObject({ code: 'NG', name: 'Nigeria', streams: 0 });
  state.songs = [
    song({ regionalStreams: { US: 5, JP: 4 } }),
    song({ regionalStreams: { JP: 4 } }),
    song({ status: 'unreleased', regionalStreams: { US: 90 } }),
  ];
  expect(topStreamingMarket()).toMatchObject({ code: 'JP', name: 'Japan', streams: 8 });
});

it.each([
  ['a subject', 'New song out now: Glass Tide', 300, 18],
  ['few comments', 'New song out now: Glass Tide', 2, 2],
  ['a question with many answers', 'Should I tour next month?', 300, 18],
  ['nothing special', 'what a day it was', 300, 5],
  ['nothing at all', 'blah', 300, 3],
])('a post with %s has as many comments as fit: "%s", %i → %i', (_what, text, comments, shown) => {
  const written = () => post(text, { stats: { views: 90_000, likes: 4_000, reposts: 90, comments } });
  const thread = structuredClone(ensureChirpComments(written()));
  expect(thread).toHaveLength(shown);
  expect(new Set(thread.map(({ text }) => text)).size).toBe(shown);
  expect(thread.some(({ text }) => /[{}]|undefined/.test(text))).toBe(false);
  expect(ensureChirpComments(written())).toEqual(thread);
  if (text === 'blah')
    expect(COMMENTS.lowSignal).toEqual(expect.arrayContaining(thread.map((each) => each.text)));
});

it('a thread grows with its count, keeps what stands, and leaves posts of others alone', () => {
  const own = post('New song out now: Glass Tide');
  own.stats.comments = 3;
  const first = [...ensureChirpComments(own)];
  expect(ensureChirpComments(own)).toEqual(first);
  own.stats.comments = 8;
  state.week = 10;
  const later = ensureChirpComments(own);
  expect(later).toHaveLength(8);
  expect(later.slice(0, 3)).toEqual(first);
  expect(later[5]).toMatchObject({ id: expect.stringMatching(/^7-c5-\d+$/), week: 9, relevance: 'music' });

  const others = post('New song out now', { isPlayer: false, handle: 'SMZ' });
  expect(ensureChirpComments(others)).toEqual([]);
  expect(others.chirpComments).toBeUndefined();
});

it('fills a thread of an older generator anew, around what the player wrote', () => {
  const said = { week: 9, likes: 0, replies: [] };
  const mine = { id: '7-player-1', user: ME, handle: 'VeraLune', text: 'Thank you', isPlayer: true, ...said };
  const old = { id: '7-c0-1', user: 'Fan', handle: 'fan', text: 'First!', ...said };
  const own = post('New song out now: Glass Tide', {
    chirpComments: [mine, old],
    chirpCommentEngineVersion: 3,
  });
  const thread = ensureChirpComments(own);
  expect(thread[0]).toBe(mine);
  expect(thread).not.toContain(old);
  expect(thread).toHaveLength(18);
});

it('nobody writes what the player has read under another post, until they had to be silent', () => {
  const read = new Set<string>();
  for (let id = 1; id <= 12; id++) {
    const texts = ensureChirpComments(post('Glass Tide. Coming soon.', { id })).map(({ text }) => text);
    expect(texts.slice(6).filter((text) => read.has(text))).toEqual([]);
    expect(texts.length).toBeGreaterThanOrEqual(6);
    for (const text of texts) read.add(text);
  }
  state.week += 21;
  const later = ensureChirpComments(post('Glass Tide. Coming soon.', { id: 99 }));
  expect(later).toHaveLength(18);
});

it.each([
  ['Should the next release be an EP?', 6],
  ['And an album after that', 6],
  ['Who is awake?', 5],
  ['Hello everyone', 5],
])('"%s" is answered by several people, however often it is asked in a week', (text, least) => {
  for (let id = 1; id <= 8; id++) {
    const texts = ensureChirpComments(post(text, { id })).map((each) => each.text);
    expect(new Set(texts).size).toBeGreaterThanOrEqual(least);
  }
});

it('nobody teases a newcomer with songs and streams that are not there', () => {
  Object.assign(state, { songs: [], fans: 0, buzz: 0 });
  const { lists } = answersTo(chirpSubject({ text: 'I am the best' }));
  expect(lists.flat().length).toBeGreaterThan(20);
  expect(lists.flat().filter((line) => /{(top|topWeekly|fans|buzz)}/.test(line))).toEqual([]);
});

it('a question about touring is answered with touring, and without figures that are 0', () => {
  const about = chirpSubject({ text: 'Should I tour this year?' });
  const answers = () => answersTo(about).lists.flat();
  const weekly = COMMENTS.tour.filter((line) => line.includes('{topWeekly}'));
  for (const fans of [0, 50_000, 2_000_000]) {
    state.fans = fans;
    expect(answers().length).toBeGreaterThan(20);
    expect(
      answers()
        .slice(1)
        .filter((line) => !COMMENTS.tour.includes(line)),
    ).toEqual([]);
    expect(answersTo(about).moods).toEqual([]);
  }
  expect(answers()).not.toContain(weekly[0]);
  state.songs[0]!.weeklyStreams = 900;
  expect(answers()).toContain(weekly[0]);
});

it('draws the same accounts as ever', () => {
  expect(generatedHandle(0, () => 0)).toEqual({ handle: 'ariwaves10', name: 'Ariwaves10' });
  expect(generatedHandle(17, () => 0.999)).toEqual({ handle: 'arivision98', name: 'Arivision98' });
  expect(seeded('chirp')()).toBeCloseTo(0.09218229, 8);
});
