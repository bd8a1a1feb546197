/*
 * Provides parts of a career for the award season, to be laid over a full one. They build on each
 * other: October with past trophies, then entries and a campaign, then the December shortlist,
 * each spreading the one before and replacing what has changed. The year comes from week 96, so
 * the dates fit the career of two years. Past trophies get the uid 10 × show + rank, which stays
 * unique with three per show.
 */
import { AWARD_SHOWS } from '../../src/career/awards/award-shows.data';
import type { Career } from '../../src/core/record/career';
import type { AwardHistoryEntry, Nomination } from '../../src/core/record/stage';
import { dateOf, idIn } from '../world/calendar';

/** In October the Gramophones take entries, and in December they vote. */
const YEAR = dateOf(96).getFullYear();
/**
 * Months count from 0, so 9 is October.
 */
const IN_OCTOBER = new Date(YEAR, 9, 9);

/**
 * The defaults describe "Glass Tide": idIn(92, 2) is the id that release() gives it. Another work
 * has to bring its own workId and workType. The category is looked up in the first award show,
 * which must therefore be the one with the id "grammy". An unknown catId throws as soon as this
 * module loads.
 */
const entry = (catId: string, title: string, fields: Partial<Nomination> = {}): Nomination => ({
  key: `grammy_${catId}_${YEAR}`,
  awardId: 'grammy',
  catId,
  catName: AWARD_SHOWS[0]!.categories.find(({ id }) => id === catId)!.name,
  year: YEAR,
  status: 'pending',
  submitted: true,
  isPlayer: true,
  title,
  quality: 80,
  img: 'assets/charts/charts(1).jpg',
  workId: idIn(92, 2),
  workType: 'song',
  campaignStrength: 23,
  ...fields,
});

/** Five seasons with one win and two nominations each. */
export const HISTORY: AwardHistoryEntry[] = AWARD_SHOWS.flatMap(({ id, categories }, place) =>
  categories.slice(0, 3).map(({ name }, rank) => ({
    uid: 10 * place + rank,
    year: YEAR - 1 - (place % 3),
    showId: id,
    category: name,
    title: ['Paper Planes', 'Everything the Water Kept', 'Nova Reyes'][rank]!,
    result: rank === 0 ? 'won' : 'nominated',
    img: `assets/charts/charts(${place + rank + 3}).jpg`,
  })),
);

export const BEFORE_THE_AWARDS: Partial<Career> = { date: IN_OCTOBER, awardHistory: HISTORY };

export const IN_THE_RUNNING: Partial<Career> = {
  ...BEFORE_THE_AWARDS,
  activeNominations: [
    entry('roty', 'Glass Tide'),
    entry('bpop', 'Everything the Water Kept', { workId: idIn(70, 0), workType: 'project' }),
  ],
  awardCampaigns: {
    [`grammy_${YEAR}`]: { showId: 'grammy', year: YEAR, strength: 23, actions: { press: 1 }, spent: 20_000 },
  },
};

/** Early in the next year the list of last season's winners can still be read. */
export const AFTER_THE_GRAMOPHONES: Partial<Career> = {
  awardHistory: HISTORY,
  date: new Date(YEAR + 1, 0, 2),
  awardSeason: {
    [`grammy_${YEAR}`]: Object.fromEntries(
      AWARD_SHOWS[0]!.categories.map(({ id, type }, place) => [
        id,
        ['Scarlet Ardane', 'Tariqo', 'Juliett Maren', 'Glass Avenue', 'Femzo'].map((artist, rank) => ({
          artist,
          title: type === 'artist' ? artist : `Late Checkout, Vol. ${place + 1}`,
          img: '',
          isPlayer: false,
          winner: rank === place % 5,
        })),
      ]),
    ),
  },
};

/**
 * Only the date and the nominations are replaced. Past trophies and the running campaign are kept
 * from October.
 */
export const ON_THE_SHORTLIST: Partial<Career> = {
  ...IN_THE_RUNNING,
  date: new Date(YEAR, 11, 3),
  activeNominations: [
    entry('roty', 'Glass Tide', { status: 'nominated' }),
    entry('bpop', 'Everything the Water Kept', { status: 'rejected' }),
  ],
};
