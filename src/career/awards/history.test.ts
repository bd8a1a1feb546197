/*
 * Checks what happens after entering: the jury's answer, the log of nominations and wins, and the
 * repair of data from older careers. The same award can be written down in several places of
 * `state`, and the tests make sure that the totals, the career level and the log still agree. Each
 * test starts on 3 December 2031 at week 400, without cash and with one recent song.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../testing/careers';
import { awardWeekOfYear } from '../../core/award-year';
import { seeded, setChance } from '../../core/chance';
import type { AwardWin, Nomination, SeasonNominee } from '../../core/record/stage';
import { state } from '../../core/state';
import { evaluateCareerLevel } from '../levels/evaluate';
import { _logAwardHistory, getAwardTotals, recordPlayerAwardWin } from './award-history';
import { AWARD_SHOWS } from './award-shows.data';
import { triggerNominations } from './nominations';
import { repairAwardSaveData } from './repair-award-data';
import { openAwardSeasons } from './seasons';
import '../../wiring/week';

const YEAR = 2031;
const gramophones = AWARD_SHOWS.find(({ id }) => id === 'grammy')!;

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  useCareer(
    career({ date: new Date(YEAR, 11, 3), week: 400, cash: 0, songs: [song({ releasedWeek: 390 })] }),
  );
});
// Two tests replace the source of chance. Without this, those after them would run on a fixed or
// seeded one.
afterEach(() => setChance(Math.random));

/**
 * Entries of the same category get the same key here. A category that the show doesn't have gets
 * an empty name instead of an error.
 */
const entry = (catId: string, fields: Partial<Nomination> = {}): Nomination => ({
  key: `grammy_${catId}_${YEAR}`,
  awardId: 'grammy',
  catId,
  catName: gramophones.categories.find(({ id }) => id === catId)?.name ?? '',
  year: YEAR,
  status: 'pending',
  submitted: true,
  isPlayer: true,
  title: 'Undertow',
  quality: 100,
  img: null,
  workId: null,
  workType: 'song',
  ...fields,
});

const statuses = () => state.activeNominations.map(({ status }) => status);

test('a jury judges the first entry of each category, once', () => {
  // One entry for each outcome: the first is strong enough thanks to its campaign, the second
  // repeats its category, the third is too weak, and the last belongs to no category of the show.
  state.activeNominations = [
    // 55 points, minus the ten that the most important shows subtract.
    entry('roty', { campaignStrength: 100 }),
    entry('roty'),
    entry('soty', { quality: 40 }),
    entry('gone'),
  ];
  // Fixes the jury's luck, so that the strength of the entries decides.
  setChance(() => 0.5);
  expect(triggerNominations(gramophones)).toBe(true);
  expect(statuses()).toEqual(['nominated', 'rejected', 'rejected', 'rejected']);
  // The nomination pays 5,000, and unlike the entry fee this is booked as a transaction.
  expect([state.cash, state.nominationsCount, state.transactions[0]?.amount]).toEqual([5_000, 1, 5_000]);
  expect(state.emails.map(({ subject }) => subject)).toEqual(['🎉 Nomination Confirmed — The Gramophones']);
  expect(state.emails[0]!.body).toContain('Record of the Year');
  expect(state.posts).toHaveLength(2);
  expect(page.toasts).toHaveLength(1);

  // Nothing is pending any more, so a second call gives no answer and sends no second letter.
  expect(triggerNominations(gramophones)).toBe(false);
  expect(state.emails).toHaveLength(1);
});

test('whoever is not nominated is told what was missing', () => {
  state.activeNominations = [entry('roty', { quality: 30 })];
  // True means that the jury has answered, not that anyone was nominated.
  expect(triggerNominations(gramophones)).toBe(true);
  expect(state.emails[0]!.body).toContain('streaming numbers');
  expect([page.toasts.length, state.cash, state.posts.length]).toEqual([0, 0, 1]);
});

test('a category of a season is counted once, wherever it was written down', () => {
  const nominee = (fields: Partial<SeasonNominee>): SeasonNominee => ({
    artist: '',
    title: 'Undertow',
    img: '',
    isPlayer: true,
    winner: false,
    ...fields,
  });
  const category = 'Record of the Year';
  // The award of 2029 is written down three times: here as a nomination, in `myAwards` with its
  // year as text, and in the list of the season. It must count as one.
  state.awardHistory = [
    { uid: 1, year: 2029, showId: 'grammy', category, title: '', result: 'nominated', img: '' },
  ];
  // The last item is no record at all, just the id of a show. The repair has to make a full win of
  // it.
  state.myAwards = [
    { id: 'grammy', uniqueId: 1, year: '2029' as never, category, title: 'Undertow', img: null },
    { id: 'golden_reel', uniqueId: 2, year: 2029, category: 'Best Picture', title: 'Dusk', img: null },
    'vma' as unknown as AwardWin,
  ];
  state.activeNominations = [
    entry('roty', { status: 'nominated' }),
    entry('soty'),
    entry('aoty', { status: 'rejected' }),
  ];
  state.awardSeason = {
    grammy_2029: { roty: [nominee({ winner: true })] },
    grammy_2030: { roty: [nominee({ winner: true })], soty: [nominee({ winner: true, isPlayer: false })] },
    vma_2030: { bnew_v: [nominee({ winner: true })] },
    golden_reel_2030: { roty: [nominee({})] },
  };
  // Attendance is kept directly on the state, under a key made of the show and the year.
  Object.assign(state, { attended_vma_2030: true });

  const { wins, nominations, log } = getAwardTotals();
  expect([wins, nominations]).toEqual([3, 5]);
  expect(log[0]).toMatchObject({ result: 'won', title: 'Undertow' });
  expect(evaluateCareerLevel().awards).toBe(3);

  // The repair may change how awards are stored but not how many there are, so the totals are
  // compared again afterwards.
  repairAwardSaveData();
  const repaired = JSON.stringify(state);
  expect(state.myAwards[0]).toMatchObject({ id: 'vma', category: 'Best New Artist', workType: 'artist' });
  expect([getAwardTotals().wins, state.nominationsCount]).toEqual([3, 5]);
  // A second repair must leave the whole state as it is, since it would otherwise change the
  // career a little more each time.
  repairAwardSaveData();
  expect(JSON.stringify(state)).toBe(repaired);
});

test('what was nominated keeps its cover when the career is opened again', () => {
  const nominee = { artist: state.name, img: '', isPlayer: true, winner: false };
  state.avatar = 'portrait.jpg';
  state.songs = [
    song({ title: 'Undertow', coverArt: 'new-cover.jpg' }),
    song({ title: 'Salt', coverArt: 'salt.jpg' }),
  ];
  // Three nominations without a picture: one has a good cover in the log, one has a wrong picture
  // there, and the artist's own isn't in the log yet.
  state.awardSeason = {
    grammy_2030: {
      roty: [{ ...nominee, title: 'Undertow' }],
      soty: [{ ...nominee, title: 'Salt' }],
      bna: [{ ...nominee, title: state.name }],
    },
  };
  const nominated = { showId: 'grammy', year: 2030, result: 'nominated' as const };
  _logAwardHistory({ ...nominated, category: 'Record of the Year', title: 'Undertow', img: 'cover.jpg' });
  // An older version has put the portrait here.
  _logAwardHistory({ ...nominated, category: 'Song of the Year', title: 'Salt', img: 'portrait.jpg' });
  repairAwardSaveData();
  // The logged cover stays although the song has a new one. The portrait on Salt gives way to the
  // cover of the song, and the missing row for the artist is added with the portrait.
  expect(Object.fromEntries(state.awardHistory.map(({ title, img }) => [title, img]))).toEqual({
    Undertow: 'cover.jpg',
    Salt: 'salt.jpg',
    [state.name]: 'portrait.jpg',
  });
});

test('a nomination that is won stays one row, and the level knows at once', () => {
  const win = { showId: 'grammy', year: YEAR, category: 'Record of the Year', title: 'Undertow', img: '' };
  _logAwardHistory({ ...win, result: 'nominated' });
  expect(evaluateCareerLevel().awards).toBe(0);
  expect(recordPlayerAwardWin(win)).toMatchObject({ wins: 1, nominations: 1 });
  expect(evaluateCareerLevel().awards).toBe(1);
  // Recording the same win twice must not add a row.
  expect(recordPlayerAwardWin(win).log).toHaveLength(1);
  // The title isn't part of what identifies a row: another title for the same show, year and
  // category updates it, and the win isn't turned back into a nomination.
  _logAwardHistory({ ...win, title: 'Undertow (Live)', result: 'nominated' });
  expect(state.awardHistory).toMatchObject([{ result: 'won', title: 'Undertow (Live)' }]);
});

test('ten years of seasons add up', () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  // The same seed gives the same ten years in each run, so a failure can be repeated.
  setChance(seeded('ten years'));
  Object.assign(state, { cash: 1e6, fans: 1e6, settings: { autoSubmitAwards: true }, awardSeasonFlags: {} });
  let letters = 0;
  for (let week = 0; week < 480; week++) {
    state.week = 400 + week;
    // A year has 48 weeks, four to a month. Week 100 is in 2031 + 2 = 2033; 100 % 48 = 4 makes it
    // the second month, and 100 % 4 = 0 the first day.
    state.date = new Date(YEAR + Math.floor(week / 48), Math.floor((week % 48) / 4), 7 * (week % 4) + 1);
    // A new hit every twelve weeks keeps something recent to enter. Its quality moves between 70
    // and 94.
    if (week % 12 === 0) {
      state.songs.unshift(
        song({ releasedWeek: state.week, quality: 70 + (week % 30), streams: 4e6, peakRank: 9 }),
      );
    }
    openAwardSeasons(awardWeekOfYear());
    // Counts this week's answers. The letters are removed right after, or they would be counted
    // again next week.
    letters += state.emails.filter(({ subject }) =>
      /Nomination Confirmed|Submission Result/.test(subject),
    ).length;
    state.emails = [];
  }
  // Every show must answer every year, including the Storyboards, which are mostly about videos.
  expect(letters).toBe(10 * AWARD_SHOWS.length);
  const nominated = state.activeNominations.filter(({ status }) => status === 'nominated');
  expect(nominated.length).toBeGreaterThan(50);
  expect(statuses()).toContain('rejected');
  expect(statuses()).not.toContain('pending');
  // No ceremony is attended here, so there are nominations but no wins.
  expect(getAwardTotals()).toMatchObject({ wins: 0, nominations: nominated.length });
  // The log and the stored count must both match the entries themselves.
  expect([state.awardHistory.length, state.nominationsCount]).toEqual([nominated.length, nominated.length]);
  // The flags of old seasons have to be cleared away. At most six for each show may be left after
  // ten years.
  expect(Object.keys(state.awardSeasonFlags).length).toBeLessThanOrEqual(2 * 3 * AWARD_SHOWS.length);
});

test('what is no list of nominees leaves the seasons of an older career', () => {
  // Broken at each level: a season that is null, a category that is text, and a list with a hole
  // in it. The one usable nominee has a `name` but no `artist`.
  state.awardSeason = {
    grammy_2030: null,
    vma_2030: { voty: 'nobody', soty_v: [null, { name: 'Mara Fox', winner: true }] },
  } as never;
  repairAwardSaveData();
  // Only that nominee is left, with the name moved to `artist` and marked as not the player. A
  // season without any usable list disappears completely.
  expect(state.awardSeason).toEqual({
    vma_2030: { soty_v: [expect.objectContaining({ artist: 'Mara Fox', isPlayer: false, winner: true })] },
  });
});
