/*
 * Applies the player's choices in the pickers to the shared session. Each change reads
 * session.value, checks its limits, and hands a new list to changeSession instead of altering the
 * old one. A broken limit throws a Refusal before anything is stored. The sort order lives in
 * creditSort, apart from the session, and sortedRoster applies it to a roster.
 */
import { live } from '../../../core/live';
import { showToast } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { sentence } from '../../../i18n/sentence';
import { creditOf, ROSTERS } from '../new-session';
import type { RosterRow } from '../rosters.data';
import { type CreditKind, changeSession, session } from '../session';

/** The most genres or themes of a song. */
export const MOST = 3;

export function toggleTheme(theme: string): void {
  const themes = session.value?.themes ?? [];
  const isChosen = themes.includes(theme);
  if (isChosen && themes.length === 1) {
    throw new Refusal('Keep one', 'A track needs at least one direction.');
  }
  if (!isChosen && themes.length >= MOST) {
    throw new Refusal('Three is the limit', 'Remove one to add another.');
  }
  // Clearing themeDemand along with the change keeps a value set for the earlier themes from
  // outliving them.
  changeSession({ themes: toggled(themes, theme), themeDemand: undefined });
}

export function toggleGenre(genre: string): void {
  const genres = session.value?.genres ?? [];
  const isChosen = genres.includes(genre);
  if (isChosen && genres.length === 1) throw new Refusal('Required', 'At least 1 genre required.');
  if (!isChosen && genres.length >= MOST) throw new Refusal('Limit', 'Max 3 genres allowed.');
  changeSession({ genres: toggled(genres, genre) });
}

export function toggleTouch(touch: string): void {
  if (session.value) changeSession({ touches: toggled(session.value.touches, touch) });
}

/**
 * Keeps the order of choice, which matters because songOf takes the first genre and theme as the
 * main ones. Removing 'Pop' from ['Pop', 'Rock'] makes 'Rock' the first; adding it again puts it
 * last.
 */
const toggled = (chosen: readonly string[], name: string): readonly string[] =>
  chosen.includes(name) ? chosen.filter((each) => each !== name) : [...chosen, name];

export const CREDIT_SORTS = {
  'quality-desc': { name: 'Best', order: (one, other) => other.quality - one.quality },
  'quality-asc': { name: 'Lowest', order: (one, other) => one.quality - other.quality },
  az: { name: 'A–Z', order: (one, other) => one.name.localeCompare(other.name) },
  za: { name: 'Z–A', order: (one, other) => other.name.localeCompare(one.name) },
} satisfies Record<string, { name: string; order: (one: RosterRow, other: RosterRow) => number }>;

/** The same order for all lists of people. Kept until the game is closed. */
export const creditSort = live<keyof typeof CREDIT_SORTS>('quality-desc');

/**
 * The spread copies the roster because sort works in place and would reorder the shared list. Rows
 * of equal quality keep their roster order.
 */
export const sortedRoster = (kind: CreditKind, sort: keyof typeof CREDIT_SORTS): RosterRow[] =>
  [...ROSTERS[kind]].sort(CREDIT_SORTS[sort].order);

export function addCredit(kind: CreditKind, row: RosterRow): void {
  if (!session.value) return;
  const { credits } = session.value;
  if (credits[kind].some(({ id }) => id === row.id)) {
    throw new Refusal('Already Added', sentence`${row.name} is already in your list.`);
  }
  changeSession({ credits: { ...credits, [kind]: [...credits[kind], creditOf(row)] } });
  showToast('Added', sentence`${row.name} added!`, 'success');
}

export function removeCredit(kind: CreditKind, id: string): void {
  if (!session.value) return;
  const { credits } = session.value;
  const others = credits[kind].filter((credit) => credit.id !== id);
  // Checked on what is left, so the last person can't be removed. An unknown id removes nobody.
  if (others.length === 0) throw new Refusal('Required', 'Must keep at least one.');
  changeSession({ credits: { ...credits, [kind]: others } });
}
