import { sendMail } from '../../common/mail';
import { awardSeasonYear, isLongOver } from '../../core/award-year';
import { showToast } from '../../core/page';
import type { AwardSeasonResult } from '../../core/record/stage';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { _runAutoSubmit, autoSubmitMode } from './auto-submit';
import { AWARD_SHOWS, type AwardShow } from './award-shows.data';
import { isEntered } from './entries';
import { triggerNominations } from './nominations';
import { phaseOf } from './phase';
import { theShow } from './the-show';

type Stage = 'open' | 'auto' | 'noms';

/** Runs all steps of the award seasons that are due. Skipped weeks are caught up on. */
export function openAwardSeasons(weekOfYear: number): void {
  const year = state.date.getFullYear();
  for (const show of AWARD_SHOWS) {
    const phase = phaseOf(show, weekOfYear);
    const isOpen = phase === 'open';
    const hasEntry = isEntered(show, year);
    if (isOpen && !isDone(show, 'open')) {
      finish(show, 'open');
      if (!hasEntry) announce(show);
    }
    if (isOpen && state.settings.autoSubmitAwards && !isDone(show, 'auto')) {
      if (hasEntry || submits(show)) finish(show, 'auto');
    }
    // If the player hasn't entered anything, this is tried again next week.
    if (phase === 'nominations') judge(show);
  }
  forgetOldSeasons(year);
}

const isDone = (show: AwardShow, stage: Stage) =>
  state.awardSeasonFlags[`${show.id}_${awardSeasonYear()}_${stage}`];

const finish = (show: AwardShow, stage: Stage) => {
  state.awardSeasonFlags[`${show.id}_${awardSeasonYear()}_${stage}`] = true;
};

/** Lets the jury decide about the player's entries, once a season. */
function judge(show: AwardShow): void {
  if (!isDone(show, 'noms') && triggerNominations(show)) finish(show, 'noms');
}

/** Juries don't wait for an artist in prison. Their letter does. */
export function judgeAbsentee(): void {
  for (const show of AWARD_SHOWS) if (phaseOf(show) === 'nominations') judge(show);
}

function announce(show: AwardShow): void {
  const { name, shortName } = show;
  showToast(
    sentence`🏆 ${shortName || name} Submissions Open`,
    'Your songs & albums can now be submitted.',
    'success',
  );
  sendMail('award', {
    sender: `${name} Committee`,
    subject: sentence`${name} — Submissions Now Open`,
    body: sentence`The submission window for ${theShow(show)} is now open. Open the Awards app to submit.`,
  });
}

/**
 * Returns whether anything was entered. If the player is on a break, can't pay or has nothing that fits, the game tries
 * again next week.
 */
function submits(show: AwardShow): boolean {
  try {
    return (_runAutoSubmit(show, autoSubmitMode())?.entered ?? 0) > 0;
  } catch (error) {
    console.warn('auto-submit failed', error);
    return false;
  }
}

/** Old seasons of which only the player's part is left. */
const shortened = new WeakSet<AwardSeasonResult>();

/** Removes old results, except for the player's categories. */
function forgetOldSeasons(year: number): void {
  for (const [key, season] of Object.entries(state.awardSeason)) {
    if (shortened.has(season) || !isLongOver(key, year)) continue;
    const own = Object.entries(season).filter(([, nominees]) => nominees.some(({ isPlayer }) => isPlayer));
    const rest: AwardSeasonResult = Object.fromEntries(own);
    shortened.add(rest);
    if (own.length > 0) state.awardSeason[key] = rest;
    else delete state.awardSeason[key];
  }
  for (const season of Object.keys(state.awardEntryFees)) {
    if (isLongOver(season, year)) delete state.awardEntryFees[season];
  }
  for (const key of Object.keys(state.awardSeasonFlags)) {
    if (year - Number.parseInt(key.split('_')[1] ?? '', 10) > 1) delete state.awardSeasonFlags[key];
  }
}
