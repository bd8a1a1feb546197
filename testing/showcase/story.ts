/*
 * Describes a career's long story and three later moments of it. `storyOf` makes the base, and the
 * other functions return copies with a few fields replaced, leaving the story they were given as
 * it is. The copies are shallow: history, regions and the break objects are shared, so changing
 * these in one place would show in the others. By default the old song is the tenth of the list,
 * so shorter lists need `old` to be passed. The fan groups and the regions each add up to the
 * `lastFanTotal` of 412,000.
 */
import type { CareerBreak, CareerEvolution } from '../../src/core/record/career-evolution';
import type { Song } from '../../src/core/record/song';

/**
 * Stands for a career that isn't on a break: inactive, without a start week or events.
 */
const noBreak: CareerBreak = {
  active: false,
  type: 'short',
  startWeek: null,
  plannedWeeks: 0,
  totalWeeks: 0,
  remainingWeeks: 0,
  frozenBuzz: 0,
  comebackReady: false,
  events: [],
};

/** Two years with a break in the middle, and an old song that becomes popular again. */
export const storyOf = (week: number, songs: readonly Song[], old = songs[9]!): CareerEvolution => ({
  version: 2,
  trend: {
    genre: 'Pop',
    name: 'Glossy Pop Revival',
    strength: 1.24,
    startedWeek: week - 5,
    endsWeek: week + 6,
  },
  resurgences: [
    {
      id: 'rev_1',
      songId: old.id,
      title: old.title,
      reason: 'Film and TV placement',
      icon: '🎬',
      multiplier: 1.7,
      startWeek: week - 1,
      endWeek: week + 3,
      peakBoost: 31_400,
    },
  ],
  history: [
    { type: 'resurgence', week: week - 1, title: old.title, detail: 'Film and TV placement' },
    { type: 'trend', week: week - 5, title: 'Glossy Pop Revival', genre: 'Pop' },
    {
      type: 'comeback',
      week: 69,
      title: 'Comeback launched',
      detail: '+8.9K fans · +150 buzz · Velvet Harbor',
      date: 'Jun 8, 2025',
    },
    {
      type: 'break',
      week: 68,
      title: 'Full Break completed',
      detail: '12 weeks away',
      date: 'Jun 1, 2025',
    },
    { type: 'break', week: 56, title: 'Full Break started', detail: 'Week 56 to Week 68' },
  ],
  anniversaryEditions: [],
  campaignHistory: [],
  actions: {},
  regionalCampaigns: {},
  countryCampaigns: {},
  countryBoosts: {},
  fanbase: { casual: 271_900, core: 115_400, superfans: 24_700, loyalty: 61.4, lastFanTotal: 412_000 },
  regions: {
    northAmerica: { fans: 128_400, momentum: 72, campaignUntil: 0 },
    latinAmerica: { fans: 49_100, momentum: 41.2, campaignUntil: 0 },
    europe: { fans: 81_300, momentum: 50, campaignUntil: 0 },
    africa: { fans: 58_200, momentum: 41.2, campaignUntil: 0 },
    asia: { fans: 78_700, momentum: 58, campaignUntil: 0 },
    oceania: { fans: 16_300, momentum: 38.4, campaignUntil: 0 },
  },
  break: noBreak,
  comebackReady: false,
  comebackPlan: { tier: 'event', leadSongId: '', rolloutWeeks: 4, launchedWeek: 68 },
  lastProcessedWeek: week,
});

/**
 * A break seen from week 96. It began in week 89 and lasts 12 weeks, so it ends in 101 and 5 weeks
 * remain. The generated events run backwards from week 96 with 5 weeks remaining to week 90 with
 * 11, and the start comes last, which keeps the list newest first.
 */
const running: CareerBreak = {
  active: true,
  type: 'full',
  startWeek: 89,
  startedWeek: 89,
  endWeek: 101,
  plannedWeeks: 12,
  totalWeeks: 12,
  remainingWeeks: 5,
  frozenBuzz: 3_140,
  statement: 'creative',
  comebackReady: false,
  events: [
    ...Array.from({ length: 7 }, (_, past) => ({
      week: 96 - past,
      title: 'Recovery week completed',
      detail: `Energy +14 · ${past + 5} weeks remaining · buzz stayed frozen`,
    })),
    { week: 89, title: 'Full Break started', detail: 'Creative Break · buzz frozen at 3.1K' },
  ],
};

/** The same career at the turning points of its story: during a break, ready to return, after the comeback. */
export const onBreak = (story: CareerEvolution): CareerEvolution => ({ ...story, break: running });
/**
 * The same break after its end, with its events and dates kept. Readiness is set on the story and
 * on the break, so both places agree. The overrides must follow `...running`, or its active state
 * would win.
 */
export const readyToReturn = (story: CareerEvolution): CareerEvolution => ({
  ...story,
  comebackReady: true,
  break: { ...running, active: false, remainingWeeks: 0, comebackReady: true },
});
/**
 * Only marks the launch in week 95 and a boost until week 99; the break and the plan stay those of
 * the given story.
 */
export const comeback = (story: CareerEvolution): CareerEvolution => ({
  ...story,
  comebackLaunchedWeek: 95,
  comebackBoostUntil: 99,
});
