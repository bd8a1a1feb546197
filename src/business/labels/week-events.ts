/*
 * Gives a signed label a chance to act by itself each time the week is processed. The events whose
 * conditions hold go into a weighted draw, and the chosen one changes scores, buzz, money or the
 * promo pool and usually sends a letter. The streams passed in come back as the number that counts
 * for the buzz, reduced if the chosen event says so. Without a deal they come back as they were.
 */
import { charge, receive } from '../../common/price';
import { type Words, worded } from '../../common/worded';
import { pick, uniform } from '../../core/chance';
import { formatMoney } from '../../core/format';
import { orZero } from '../../core/numbers';
import type { LabelDeal } from '../../core/record/business';
import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import { state } from '../../core/state';
import { ownSongs } from '../../music/catalog/ownership';
import { LETTERS } from './letters.data';
import { changeScore, type Department, executiveName, writeFromLabel } from './standing';

/**
 * Compared with `weeksSigned`, which starts at 0, so nothing happens while it is 0 to 3.
 */
const FIRST_WEEK = 4;
const CHANCE = 0.2;

/** Something that the label can do on its own. */
interface LabelEvent {
  /** The higher, the more often it is chosen. */
  weight: number;
  /**
   * Decides whether the event enters the draw. It must not change anything, because it is asked of
   * every event, including those that aren't chosen.
   */
  canHappen(label: LabelDeal): boolean;
  happen(label: LabelDeal, executive: string): void;
  /** The share of the week's streams that still counts for the buzz. */
  heard?: number;
}

/**
 * In weeks, with the limit included: in week 20, a release from week 12 still counts.
 */
const LATELY = 8;

/** The artist has released music in the last two months, so nobody can call them idle. */
const isActive = (): boolean =>
  ownSongs().some((song) => isReleased(song) && releaseWeekOf(song) >= state.week - LATELY);

/**
 * Picks one of the letters stored under this key and fills in the words.
 */
const write = (department: Department, subject: string, letter: keyof typeof LETTERS, words: Words): void =>
  writeFromLabel(department, subject, worded(pick(LETTERS[letter]), words));

/**
 * Weights matter only among the events that can happen in the same week. Conditions may overlap:
 * at a relationship of 25 with albums left, both the reminder and the suspension are possible.
 */
const EVENTS: readonly LabelEvent[] = [
  {
    weight: 3,
    canHappen: ({ relationship }) => relationship >= 70,
    happen(_label, executive) {
      changeScore('relationship', 5);
      state.buzz = orZero(state.buzz) + 500;
      write('Label HQ', 'You are a priority this quarter', 'priority', { executive });
    },
  },
  {
    weight: 4,
    canHappen: ({ relationship, albumsLeft }) => relationship < 45 && albumsLeft > 0,
    happen({ name: label, albumsLeft }) {
      changeScore('relationship', -8);
      const albums = albumsLeft === 1 ? '1 album remains' : `${albumsLeft} albums remain`;
      write('Legal', 'Reminder: Album delivery obligation', 'reminder', { albums, label });
    },
  },
  {
    weight: 5,
    // The suspension changes no score. Its effect is `heard`, which lets 600 of 1,000 streams
    // count.
    canHappen: ({ relationship }) => relationship < 30,
    happen(_label, executive) {
      write(
        'A&R Department',
        'Your release schedule has been suspended',
        isActive() ? 'holdBusy' : 'holdIdle',
        { executive },
      );
    },
    heard: 0.6,
  },
  {
    weight: 2,
    canHappen: ({ dealType }) => dealType === '360 Deal' && state.buzz > 5_000,
    happen({ name: label }) {
      // 3% of the cash, rounded down: 10,000 gives 300, and 33 gives 0. With no cut there is
      // neither a charge nor a letter.
      const cut = Math.floor(orZero(state.cash) * 0.03);
      if (cut <= 0) return;
      charge({ cash: cut, bookedAs: 'Label Audit' });
      write('Finance', '360 Agreement audit completed', 'audit', { money: formatMoney(cut), label });
    },
  },
  {
    weight: 2,
    canHappen: ({ ownsMasters, relationship }) =>
      !ownsMasters && relationship > 50 && state.songs.some(isReleased),
    happen() {
      // Negative buzz counts as 0, so the share can't become a loss.
      const share = Math.floor(Math.max(0, orZero(state.buzz)) * 2_000);
      write('Business Affairs', 'Sync licensing opportunity — your catalog', 'sync', {
        money: formatMoney(share),
      });
      receive({ cash: share, bookedAs: 'Sync License' });
    },
  },
  {
    weight: 3,
    canHappen: ({ relationship, albumsLeft }) => relationship >= 60 && albumsLeft > 0,
    happen(label) {
      const budget = 4_000 * label.tier;
      // Adds to whatever is in the pool, whereas a budget the player requests is refused while
      // some is left.
      label.budgetPool = orZero(label.budgetPool) + budget;
      const words = { money: formatMoney(budget), label: label.name };
      write('Marketing', 'Promo budget allocated to your campaign', 'budget', words);
    },
  },
];

/** Sometimes the label acts on its own, depending on its relationship with the artist. */
export function _processWeeklyLabelEvents(streams: number): number {
  const { label } = state;
  if (!label.signed) return streams;
  const luck = uniform(0, 1);
  if (orZero(label.weeksSigned) < FIRST_WEEK || luck > CHANCE) return streams;
  // Each event goes into the hat as many times as its weight. At a relationship of 25 with albums
  // left and a standard deal, the hat holds 4 reminders and 5 suspensions, so the suspension comes
  // up 5 times in 9.
  const hat = EVENTS.filter((event) => event.canHappen(label)).flatMap((event) =>
    Array.from({ length: event.weight }, () => event),
  );
  const event = pick(hat);
  event?.happen(label, executiveName('Your A&R'));
  // If no event was possible, the hat is empty and the factor is 1. Rounding down keeps the result
  // whole.
  return Math.floor(streams * (event?.heard ?? 1));
}
