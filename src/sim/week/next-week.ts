import { pick } from '../../core/chance';
import { uptime } from '../../core/clock';
import { showToast, updateUI } from '../../core/page';
import { timeCanPass } from '../../core/passing-time';
import { answerThrown, CareerLeft } from '../../core/refusal';
import { flushSaveNow, readyForWeek } from '../../core/saving/save-game';
import { session } from '../../core/saving/session';
import { state } from '../../core/state';
import { steps } from '../../core/steps';
import { fetched, forThisCareer, later } from '../../core/this-career';
import { wait } from '../../core/wait';
import { nextFrame } from '../../platform/frames';
import { _adaptivePerfCheck } from '../../shell/performance/adaptive-check';
import { cvtPrepareHeavyAction } from '../../shell/performance/prepare-heavy-action';
import { switchView } from '../../shell/router/switch-view';
import { readAfterNight } from './end-of-week';
import { GAME_TIPS } from './loader-texts.data';
import { progress, stopRolling } from './rolling';

/** Runs when the new week has begun, while the player still reads the review of the old one. */
export const afterNextWeek = steps('after the next week');

/** The only way for the player to let time pass. Further taps are ignored until it is done. */
export async function nextWeek(): Promise<void> {
  // The page of a tour has this button, too, so the player may not have come home after an award night.
  if (session.isWeekRunning || readAfterNight()) return;
  cvtPrepareHeavyAction('week');
  progress.set(24);
  switchView('loading', { week: Math.max(1, Number(state.week) || 1), tip: pick(GAME_TIPS) });
  session.isWeekRunning = true;
  // Show the loading screen first, because the page is blocked after this.
  await forThisCareer(new Promise<void>(nextFrame));
  await forThisCareer(wait(0));
  progress.set(72);
  await forThisCareer(readyForWeek());

  try {
    await forThisCareer(timeCanPass());
    const { processNextWeek } = await fetched(import('./play-week'));
    const started = uptime();
    const isWhole = processNextWeek();
    _adaptivePerfCheck(uptime() - started);
    // What the player is about to see can't be lost any more.
    void flushSaveNow();
    if (isWhole) later(100, stopRolling);
    later(800, () => afterNextWeek.run());
  } catch (error) {
    // Only the career that was left still knows of this week.
    if (error instanceof CareerLeft) throw error;
    stopRolling();
    if (!answerThrown(error)) {
      console.error('Week processing error:', error);
      showToast('Week Error', 'Something went wrong advancing the week. Check console.', 'error');
    }
  }
  updateUI();
}
