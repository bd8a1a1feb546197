import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../../testing/careers';
import { setChance } from '../../../core/chance';
import type { Song } from '../../../core/record/song';
import { noStreams } from '../../../core/record/streams';
import { state } from '../../../core/state';
import { PULSE_PLAYLISTS, pulsePlaylistWith } from '../playlists.data';
import { bestPlaylistFor, chanceOn, objectionsTo } from './odds';
import { pitchableSongs, submitPulsePitch } from './pitch';
import { goodPitch, worthPitching } from './worth-pitching';

const WEEK = 20;
const list = (id: string) => pulsePlaylistWith(id)!;
let page: PageRecord;

beforeEach(() => {
  vi.useFakeTimers();
  setChance(() => 0.5);
  page = recordPage();
  useCareer(career({ week: WEEK, energy: 20 }));
});
afterEach(() => {
  vi.useRealTimers();
  setChance(Math.random);
});

const fresh = (fields: Partial<Song> = {}) => song({ releasedWeek: WEEK, debutStreams: 9_000, ...fields });

it.each<[quality: number, buzz: number, genre: string, chances: number[]]>([
  [55, 300, 'Pop', [0, 0, 60, 100, 0, 100]],
  [55, 300, 'Hip-Hop', [0, 40, 0, 100, 0, 100]],
  [70, 800, 'Metal', [100, 40, 60, 100, 80, 100]],
  [34, 0, 'Pop', [0, 0, 0, 0, 0, 0]],
  [60, 200, 'K-Pop', [0, 0, 60, 100, 0, 100]],
  [100, 799, 'Soul', [0, 100, 100, 100, 100, 100]],
])('quality %i and %i buzz of %s: %j', (quality, buzz, genre, chances) => {
  state.buzz = buzz;
  const single = fresh({ quality, genre });
  expect(PULSE_PLAYLISTS.map((each) => Math.round(100 * chanceOn(each, single)))).toEqual(chances);
});

it.each<[list: string, fields: Partial<Song>, buzz: number, facts: RegExp[]]>([
  ['p_hits', { quality: 60 }, 600, [/You have 600 buzz, they want 800/]],
  ['p_hits', { quality: 40 }, 600, [/600 buzz/, /quality is 40, they want 60/]],
  ['p_pop', { quality: 70, genre: 'Metal' }, 800, [/They play pop/]],
  ['p_indie', { quality: 30 }, 0, [/quality is 30, they want 50/]],
  ['p_indie', { quality: 55 }, 0, []],
])('%s says what speaks against %j with %i buzz', (id, fields, buzz, facts) => {
  state.buzz = buzz;
  const said = objectionsTo(list(id), fresh(fields)).map(({ fact }) => fact);
  expect(said).toEqual(facts.map((fact) => expect.stringMatching(fact)));
});

it('aims at the list that would most probably take the song, then at the next', () => {
  state.buzz = 300;
  const single = fresh({ quality: 55 });
  state.songs = [single];
  expect(goodPitch()?.playlist.name).toBe('Trending');
  expect(worthPitching()?.call).toBe('Pitch a song');
  single.pulsePlaylists = ['p_viral'];
  expect(bestPlaylistFor(single)?.name).toBe('Indie Vibe');
  single.releasedWeek = WEEK - 4;
  expect(goodPitch()).toBeUndefined();
});

it('listens only to new songs, and to those that can still come out', () => {
  state.songs = [
    ...[0, 3, 4].map((age) => song({ title: String(age), releasedWeek: WEEK - age })),
    song({ title: 'vault', status: 'unreleased' }),
    song({ title: 'taken down', status: 'delisted', releasedWeek: WEEK }),
    song({ title: 'scrapped', status: 'scrapped' }),
    song({ title: 'refused by a guest', status: 'unreleased', mateApprovalStatus: 'rejected' }),
  ];
  expect(pitchableSongs().map(({ title }) => title)).toEqual(['0', '3', 'vault']);
});

test('a place brings fans and streams, once a week', () => {
  const single = fresh({ quality: 100, platStreams: { ...noStreams(), pulse: 5 }, streams: 50 });
  Object.assign(state, { songs: [single], fans: 1_000, buzz: 900 });
  state.settings.mogulInfiniteEnergy = false;
  const pitch = (id: string) => submitPulsePitch(list(id), single.id);

  pitch('p_hits');
  expect(() => pitch('p_pop')).toThrow('Pulse listens again next week.');
  vi.advanceTimersByTime(10_000);
  expect(page.opened).toMatchObject([['pulseVerdict', { accepted: true }]]);
  expect(state).toMatchObject({ fans: 3_500, buzz: 912, energy: 5 });
  expect(single).toMatchObject({ streams: 60_050, pulsePlaylists: ['p_hits'] });
  expect(single.platStreams.pulse).toBe(60_005);

  state.week += 1;
  expect(() => pitch('p_pop')).toThrow('Need 15 Energy to pitch.');
  expect(page.toasts).toMatchObject([{ title: 'Pitch Sent' }]);
});

test('a song that is not out yet finds people who wait for it', () => {
  const ahead = song({ status: 'unreleased', quality: 100 });
  Object.assign(state, { songs: [ahead], fans: 1_000_000, buzz: 900 });
  submitPulsePitch(list('p_hits'), ahead.id);
  vi.advanceTimersByTime(10_000);
  expect(ahead.streams).toBe(0);
  expect(ahead.preReleaseDemand).toBe(60_000);
  expect(state.fans).toBe(1_002_500);
});

test('nothing comes of a song that is gone when the curators answer', () => {
  const single = fresh({ quality: 100 });
  Object.assign(state, { songs: [single], buzz: 900 });
  submitPulsePitch(list('p_hits'), single.id);
  state.songs = [];
  vi.advanceTimersByTime(10_000);
  state.songs = [single];
  state.week += 1;
  submitPulsePitch(list('p_hits'), single.id);
  useCareer(career({ songs: [single] }));
  vi.advanceTimersByTime(10_000);
  expect(page.opened).toEqual([]);
  expect(single.pulsePlaylists).toEqual([]);
});
