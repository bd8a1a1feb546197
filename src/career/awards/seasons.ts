import { sendMail } from '../../common/mail';
import { notBuilt } from '../../core/not-built';
import { showToast } from '../../core/page';
import { state } from '../../core/state';
import { AWARD_SHOWS, type AwardShow } from './award-shows.data';
import { _runAutoSubmit, isEntered, isSubmissionOpen } from './submissions';

/** True once there is nothing left to do this season. */
const triggerNominations = notBuilt('triggerNominations') as (show: AwardShow) => boolean | undefined;

type Stage = 'open' | 'auto' | 'noms';

/** Every season of every show, step by step. A date that jumped over the exact week still opens it. */
export function openAwardSeasons(weekOfYear: number): void {
  const year = state.date.getFullYear();
  const isDone = (show: AwardShow, stage: Stage) => state.awardSeasonFlags[`${show.id}_${year}_${stage}`];
  const finish = (show: AwardShow, stage: Stage) => {
    state.awardSeasonFlags[`${show.id}_${year}_${stage}`] = true;
  };
  for (const show of AWARD_SHOWS) {
    const isOpen = isSubmissionOpen(show, weekOfYear);
    const hasEntry = isEntered(show, year);
    if (isOpen && !isDone(show, 'open')) {
      finish(show, 'open');
      if (!hasEntry) announce(show);
    }
    if (isOpen && state.settings.autoSubmitAwards && !isDone(show, 'auto')) {
      if (hasEntry || submits(show)) finish(show, 'auto');
    }
    const isVoting = weekOfYear >= show.nomWeek && weekOfYear < show.eventWeek;
    if (isVoting && !isDone(show, 'noms') && triggerNominations(show)) finish(show, 'noms');
  }
  forgetOldSeasons(year);
}

function announce({ name, shortName }: AwardShow): void {
  const theShow = name.startsWith('The ') ? name : `the ${name}`;
  showToast(
    `🏆 ${shortName || name} Submissions Open`,
    'Your songs & albums can now be submitted.',
    'success',
  );
  sendMail('award', {
    sender: `${name} Committee`,
    subject: `${name} — Submissions Now Open`,
    body: `The submission window for ${theShow} is now open. Open the Awards app to submit.`,
  });
}

/** A week without cash or anything to enter is tried again the week after. */
function submits(show: AwardShow): boolean {
  try {
    return (_runAutoSubmit(show, state.settings.autoSubmitMode ?? 'best')?.entered ?? 0) > 0;
  } catch (error) {
    console.warn('auto-submit failed', error);
    return false;
  }
}

function forgetOldSeasons(year: number): void {
  for (const key of Object.keys(state.awardSeasonFlags)) {
    if (year - Number.parseInt(key.split('_')[1] ?? '', 10) > 1) delete state.awardSeasonFlags[key];
  }
}
