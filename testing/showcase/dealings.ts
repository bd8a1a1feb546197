/*
 * Builds the part of a career that concerns business: possessions, bookkeeping, alerts,
 * interviews, radio, past jobs and a manager at work. The tables LEDGER and ALERTS are turned into
 * dated records, one week further back for each row, while most other dates are counted from the
 * given week. The first two songs are the subjects of the manager's tasks. Defaults are spread
 * first where a record has many fields, so that the values written after them win.
 */
import { managerDefaults } from '../../src/business/management/record';
import { INTERVIEW_OUTLETS } from '../../src/career/interviews/outlets.data';
import { LEDGER_ICONS } from '../../src/common/ledger.data';
import type { Career } from '../../src/core/record/career';
import type { Alert } from '../../src/core/record/press';
import type { Song } from '../../src/core/record/song';
import { stageDefaults } from '../../src/core/record/stage';
import { LUXURY_DB } from '../../src/life/luxury/catalogue.data';
import { dateText, idIn } from '../world/calendar';

/** Partners, offers, debts and other dealings of the artist. */
export function dealings(week: number, [single, older]: readonly Song[]): Partial<Career> {
  // The manager's own target and the pending campaign share this string, so both point at the same
  // song.
  const target = `song:${single?.id}`;
  // Outlets are taken by their position in the list, so reordering that list changes who asks for
  // which interview. The later ones fall back to the first, which has no fallback itself: the list
  // must not be empty.
  const [radio, blog, podcast, magazine, tv] = INTERVIEW_OUTLETS;
  // The sign of the amount decides between expense and income, and the icon is looked up by the
  // bare category, because the text with a note added is no key of the table. The collaboration
  // fee in row 5 becomes an income of 25,000 named "Collab Fee — Ida Marlow", five weeks back.
  // Alerts keep only the part of the date before its first comma. The manager's activity text
  // names game week 98, which equals nextPayWeek when the given week is 96.
  return {
    assets: [LUXURY_DB.vehicle[5]!, LUXURY_DB.house[0]!].map((model, place) => ({
      ...model,
      boughtAt: week - 20 + place,
    })),
    transactions: LEDGER.map(([category, amount, of], place) => ({
      id: idIn(week - place, 20),
      type: amount < 0 ? 'Expense' : 'Income',
      category: of ? `${category} — ${of}` : category,
      amount,
      date: dateText(week - place),
      icon: LEDGER_ICONS[category],
    })),
    alerts: ALERTS.map(([type, title, msg, way], place) => ({
      id: idIn(week - place, 30),
      type,
      title,
      msg,
      time: dateText(week - place).replace(/,.*/, ''),
      ...way,
    })),
    interviews: {
      requests: [
        { id: 1, outlet: tv ?? radio, tone: 'Spicy', topics: ['Rumors', 'New Music'] },
        { id: 2, outlet: podcast ?? radio, tone: 'Friendly', topics: ['Songwriting', 'Touring'] },
      ],
      scheduled: [{ id: 3, outlet: magazine ?? radio, tone: 'Neutral', topics: ['Fashion', 'Family'] }],
      archive: [past(radio, week - 4, 'Positive', 35), past(blog ?? radio, week - 9, 'Disaster', -20)],
    },
    radio: { ...stageDefaults().radio, djs: { local: 64, college: 22 }, interviews: { local: week - 6 } },
    jobHistory: [
      { name: 'Assistant Vocal Coach', date: dateText(9), totalEarned: 17_700 },
      { name: 'Apprentice Brand Ambassador', date: dateText(20), totalEarned: 121_000 },
    ],
    management: {
      ...managerDefaults(),
      version: 2,
      managerId: 'growth',
      salary: 3_200_000,
      morale: 74,
      monthsPaid: 5,
      nextPayWeek: week + 2,
      lastWeek: week,
      target,
      raise: { amount: 3_680_000, dueWeek: week + 3 },
      results: { tasks: 14, hype: 18_400, demand: 0, posts: 9, submissions: 2, reviews: 1 },
      tasks: [
        {
          category: 'promotion',
          key: 'showcase-campaign',
          label: `Campaign for ${single?.title}`,
          data: { target },
          status: 'pending',
          week,
        },
        {
          category: 'chirp',
          key: 'showcase-post',
          label: `Chirp post for ${older?.title}`,
          data: { target: `song:${older?.id}`, useReleaseArt: true },
          status: 'done',
          result: 'Posted to Chirp.',
          week,
        },
      ],
      activity: [
        { week, text: `Chirp post for ${older?.title} — Posted to Chirp.` },
        { week: week - 2, text: 'Monthly salary paid: $3.2M. Next payment in game week 98.' },
      ],
    },
  };
}

/**
 * This constant and the two tables stand below the function that uses them. That works because
 * dealings reads them when it is called; a call before the module has finished loading would
 * throw.
 */
const past = (
  outlet: (typeof INTERVIEW_OUTLETS)[0],
  week: number,
  result: 'Positive' | 'Disaster',
  fans: number,
) => ({ outlet, week, result, date: dateText(week), stats: { fans, buzz: 15 } });

/**
 * Rows run from the newest to the oldest. The key type ties each category to an entry in
 * LEDGER_ICONS, so a new category needs an icon first.
 */
const LEDGER: [keyof typeof LEDGER_ICONS, number, of?: string][] = [
  ['Streaming', 41_870],
  ['Press Run', -15_000, 'What the River Told Me Before You Called (Live From the Kitchen Floor)'],
  ['Merch', 6_210],
  ['Taxes', -28_400],
  ['Streaming', 38_115],
  ['Collab Fee', 25_000, 'Ida Marlow'],
  ['Vinyl Manufacturing', -9_750],
];

/**
 * The optional fourth value is spread over the finished alert, so it can add a destination or
 * replace a field.
 */
const ALERTS: [type: string, title: string, msg: string, way?: Partial<Alert>][] = [
  ['success', 'MIAA certified!', '"Glass Tide" is now Certified.', { leadsTo: 'plaques' }],
  ['success', 'Single Released', '“Glass Tide” is out everywhere.'],
  ['info', 'New Mail', 'Ida Marlow would like a verse from you.'],
  ['error', 'Insufficient Funds', 'You need $250,000'],
  ['error', 'Exhausted', 'You need 10 Energy'],
];
