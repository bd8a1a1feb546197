/*
 * Enters the player's works in a show without asking for each category, and keeps the settings for
 * this. A run checks that the show isn't entered yet and can be paid, ranks the candidates of each
 * category, and takes one by the chosen mode. Only then does it pay and add the entries, so a run
 * that is skipped changes nothing in them.
 */
import { cvtCareerActionAllowed } from '../../common/career-guard';
import { sendMail } from '../../common/mail';
import { canPay } from '../../common/price';
import { awardSeasonYear } from '../../core/award-year';
import { formatMoney } from '../../core/format';
import { saveGame, showToast, updateUI } from '../../core/page';
import type { Settings } from '../../core/record/career';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { AwardShow } from './award-shows.data';
import { type Contender, contendersOf } from './contender';
import { _awardPayEntryFee, addEntry, entryFee, isEntered } from './entries';
import { candidatesFor } from './submissions';
import { theShow } from './the-show';

/** The number of categories entered, or the reason why there are none. */
export interface AutoSubmission {
  entered: number;
  reason?: 'already' | 'cash' | 'none';
}

/**
 * NonNullable removes the unset case, which autoSubmitMode() replaces with 'best'.
 */
type Mode = NonNullable<Settings['autoSubmitMode']>;

/** Which work is entered automatically if several fit. */
export const SUBMIT_MODES: Readonly<Record<Mode, readonly [name: string, line: string]>> = {
  best: ['Best Stats', 'Strongest'],
  balanced: ['Balanced', 'Middle'],
  lower: ['Lower Stats', 'Weakest'],
};

export const autoSubmitMode = (): Mode => state.settings.autoSubmitMode ?? 'best';

/**
 * Switching on also writes down the mode in force, so a career without one now stores 'best'.
 * Switching off leaves the stored mode alone, and it applies again later.
 */
export function toggleAutoSubmit(isOn: boolean): void {
  state.settings = {
    ...state.settings,
    autoSubmitAwards: isOn,
    ...(isOn && { autoSubmitMode: autoSubmitMode() }),
  };
  saveGame();
}

/**
 * Callers must pass a key of SUBMIT_MODES, since the string is stored as it comes.
 */
export function setAutoSubmitMode(mode: string): void {
  state.settings = { ...state.settings, autoSubmitMode: mode as Mode };
  updateUI();
}

/** A thousand streams count as much as a point of quality. */
const worth = ({ quality, reach }: Contender): number => 1_000 * quality + reach;

/**
 * Sorts a copy, because sort would reorder the caller's list. Quality 80 with a reach of 5,000 is
 * worth 85,000 and beats quality 82 with no reach, at 82,000. Of four candidates 'balanced' takes
 * index 2, the third strongest; a single candidate is taken in every mode, and an empty list gives
 * undefined.
 */
function pickOf(candidates: readonly Contender[], mode: Mode): Contender | undefined {
  const ranking = [...candidates].sort((one, other) => worth(other) - worth(one));
  if (mode === 'lower') return ranking.at(-1);
  return ranking[mode === 'balanced' ? Math.floor(ranking.length / 2) : 0];
}

/** Enters a suitable work in every category of a show, for one fee. Does nothing during a career break. */
export function _runAutoSubmit(
  show: AwardShow,
  mode: Mode,
  { silent = false } = {},
): AutoSubmission | undefined {
  if (!cvtCareerActionAllowed('awards', silent)) return undefined;
  const year = awardSeasonYear();
  const name = show.shortName || show.name;
  const skip = (reason: 'cash' | 'none', message: string): AutoSubmission => {
    if (!silent) showToast('Auto-Submit Skipped', message, 'error');
    return { entered: 0, reason };
  };
  // No message here, even if the run isn't silent; the caller learns it from the reason.
  if (isEntered(show, year)) return { entered: 0, reason: 'already' };
  const cost = formatMoney(show.cost);
  if (!canPay(entryFee(show))) return skip('cash', sentence`Couldn't afford the ${cost} fee for ${name}.`);

  const contenders = contendersOf(year);
  // A category without candidates drops out. The same work may be picked in several categories.
  const picks = show.categories.flatMap((category) => {
    const pick = pickOf(candidatesFor(category, year, contenders), mode);
    return pick ? [{ category, pick }] : [];
  });
  if (picks.length === 0) return skip('none', sentence`No eligible entries for ${name} this year.`);

  // Paid once and only after the picks are known, so a show with nothing to enter costs nothing.
  _awardPayEntryFee(show);
  for (const { category, pick } of picks) addEntry(show, category, pick, { auto: true });
  if (!silent) tell(show, picks.length, SUBMIT_MODES[mode][0]);
  updateUI();
  return { entered: picks.length };
}

/**
 * The mode is the display name, such as "Best Stats", not the key.
 */
function tell(show: AwardShow, count: number, mode: string): void {
  const { name, shortName, cost } = show;
  const categories = count === 1 ? '1 category' : sentence`${count} categories`;
  const entered = count === 1 ? sentence`1 category (${mode})` : sentence`${count} categories (${mode})`;
  showToast('🏆 Auto-Submitted', `${shortName || name} — ${entered}`, 'success');
  sendMail('award', {
    sender: `${name} Committee`,
    subject: `${name} — Auto-Submitted`,
    body: sentence`Auto-Submit entered you into ${categories} at ${theShow(show)} using your "${mode}" preference. Entry fee ${formatMoney(cost)} was paid.`,
  });
}
