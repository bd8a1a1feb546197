/*
 * Checks the data side of the deep dive: how a subject gathers its tracks, how their figures add
 * up, and how stored preferences are read and written. Each test begins in week 12 of a new career
 * with an empty storage.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { career, project, song, useCareer } from '../../../../testing/careers';
import { noStreams } from '../../../core/record/streams';
import { state } from '../../../core/state';
import { deepDiveFigures, subjectOf } from './figures';
import { accentColour, analyticsPreferences, saveAnalyticsPreferences } from './preferences';

beforeEach(() => {
  useCareer(career({ week: 12 }));
  // A new map for each test keeps saved preferences from leaking into the next. A missing key
  // gives null, as in the browser.
  const kept = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
  });
});

test('an album is the sum of its songs, however they are linked; a song stands for itself', () => {
  const album = project({ type: '', isCompilation: true });
  const first = song({ project: album.id, streams: 1000, weeklyStreams: 70, quality: 81, releasedWeek: 2 });
  const listed = song({
    streams: 1000,
    weeklyStreams: 250,
    quality: 60,
    releasedWeek: 2,
    platStreams: { ...noStreams(), tidal: 5 },
  });
  state.projects = [album];
  state.songs = [song({ streams: 9_000 }), first, listed];
  // `first` is linked both by its `project` and by this list but must count once; `listed` is
  // linked only here, with its id as a string.
  album.songs = [first.id, String(listed.id) as never];

  const subject = subjectOf('album', album.id)!;
  expect(subject.type).toBe('Album');
  // Both songs are 10 weeks old and average 100 a week, so 250 is rising and 70 isn't. Further,
  // 320 / 3.2 gives 100 listeners, 320 / 7 is rounded down to 45, and the mean of 81 and 60 is
  // rounded up to 71.
  expect(deepDiveFigures(subject.tracks)).toMatchObject({
    streams: 2000,
    weekly: 320,
    listeners: 100,
    perDay: 45,
    quality: 71,
    rising: 1,
    ranked: [{ song: first }, { song: listed }],
    platforms: { spotify: 460, apple: 240, soundcloud: 120, pulse: 80, tidal: 1_100 },
  });
  expect(subjectOf('song', first.id)).toMatchObject({ type: 'Single', tracks: [{ song: first }] });
  expect(subjectOf('album', 404)).toBeNull();
});

test('nothing comes of no songs', () => {
  expect(deepDiveFigures([])).toMatchObject({ streams: 0, listeners: 0, quality: 0, rising: 0, ranked: [] });
});

test('preferences lie over the defaults, and what this version does not know survives a save', () => {
  expect(analyticsPreferences()).toMatchObject({ accent: 'violet', defaultTab: 'overview' });
  const stored = { accent: 'teal', defaultTab: 'tracks', metrics: { streams: false }, later: 1 };
  localStorage.setItem('cvt_analytics_preferences_v2', JSON.stringify(stored));

  expect(saveAnalyticsPreferences(analyticsPreferences())).toBe(true);
  const preferences = analyticsPreferences();
  expect(preferences).toMatchObject({ ...stored, density: 'comfortable', platforms: { tidal: true } });
  expect(preferences.metrics).toMatchObject({ streams: false, charts: true });
  // The unknown accent stays in the settings; only the colour lookup falls back to violet.
  expect(accentColour(preferences)).toBe('#8b5cf6');
});

// The first text fails to parse; the others parse to something other than a plain object.
test.each(['{', '[1]', 'null', '"pink"'])('preferences that read %s are none', (text) => {
  localStorage.setItem('cvt_analytics_preferences_v2', text);
  expect(analyticsPreferences().accent).toBe('violet');
});
