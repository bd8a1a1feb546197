/*
 * Connects other subsystems to the change of views, as pairs of a description and a function. It
 * runs on import, and the router then calls the steps before and after a view is shown.
 */
import { scrollReachToTop } from '../career/reach/visits';
import { closeStudioActions } from '../music/studio-tab/actions';
import { cvtPrepareHeavyAction } from '../shell/performance/prepare-heavy-action';
import { afterViewChange, beforeViewChange } from '../shell/router/switch-view';
import { openSettingsSection } from '../shell/settings/settings-rows';
import { noticeLeftReview } from '../sim/week/end-of-week';

/** Runs before a view is shown, with its name. */
beforeViewChange.set([
  [
    'the settings open on their front page',
    (view) => {
      // Only on the way to the settings. For other views the open section is left as it is.
      if (view === 'options') openSettingsSection.set('');
    },
  ],
  ['the studio sheet closes', closeStudioActions],
]);

/** Runs after the view has been shown. */
afterViewChange.set([
  ['saves leave it the phone for a moment', () => cvtPrepareHeavyAction('view')],
  ['a review with no way back to it is over', noticeLeftReview],
  ['the reach screen starts at its top', scrollReachToTop],
]);
