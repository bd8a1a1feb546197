import { open, showToast, updateUI } from '../../core/page';
import { persistChartDataNow } from '../../core/saving/save-game';
import { forThisCareer } from '../../core/this-career';
import { wait } from '../../core/wait';
import { sentence } from '../../i18n/sentence';
import { industryArtists } from './edit-artist';
import { correctNames } from './official-names';
import type { Undertaking } from './working-cover';

/** Corrects the spelling of all artists' names at once. Undefined if there is nobody. */
export function nameCorrection(): Undertaking | undefined {
  if (industryArtists().length === 0) {
    showToast('Nothing to Correct', 'The NPC database is empty.', 'info');
    return undefined;
  }
  return {
    id: 'npc-auto-correct-loading',
    title: 'Correcting artist names…',
    line: 'Checking the industry database',
    async work(report) {
      // The work blocks the page, so wait until the loading screen is visible.
      await forThisCareer(wait(180));
      const corrected = correctNames();
      persistChartDataNow();
      updateUI();
      report(`${corrected} artist name${corrected === 1 ? '' : 's'} corrected`, 1);

      await forThisCareer(wait(550));
      open('openNPCEditor');
      const outcome =
        corrected > 0
          ? sentence`${corrected} NPC artist names restored.`
          : 'All NPC artist names were already correct.';
      showToast('Names Corrected', outcome, 'success');
    },
  };
}
