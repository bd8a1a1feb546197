/*
 * Turns one suggested step into a row with an icon, a title, a reason and a click handler. Missing
 * money for a session is looked at first, and the step itself only after that. When neither gives
 * a row, nothing is drawn.
 */
import { formatCompact } from '../../core/format';
import { open } from '../../core/page';
import { missingSessionMoney } from '../../music/studio/session-money';
import { switchView } from '../../shell/router/switch-view';
import { SheetRow } from '../../ui/sheet-row';
import { interviewTab } from '../interviews/invitations';
import { type NextStep, nextStep } from './next-step';

/** Between songs, the way to what can be done now. Without money for a session that is a job. */
export function NextStepLine() {
  const missing = missingSessionMoney();
  const step = nextStep();
  // A needed job wins over every step. If money is missing but no job is needed, only a 'record'
  // step is dropped, because the session could not be paid; a 'release', for example, still gets
  // its row.
  const row = missing?.needsJob
    ? {
        icon: 'briefcase',
        value: 'Find a job',
        line: missing.line,
        onClick: () => open('renderJobCenter', { tab: 'avail' }),
      }
    : step && !(missing && step.what === 'record') && rowOf(step);
  // Here row may also be null, undefined or false, and then the section disappears with it.
  return (
    row && (
      <section class="card mb-2 py-1">
        <SheetRow {...row} tone="action" chevron />
      </section>
    )
  );
}

/**
 * Steps without a case fall through the switch and return undefined, so a new kind of step stays
 * invisible here until it gets a case.
 */
function rowOf(step: NextStep) {
  switch (step.what) {
    case 'interview':
      return {
        icon: 'microphone',
        value: step.isAccepted ? 'Give your interview' : 'Answer an interview request',
        line: step.isAccepted
          ? `${step.outlet} is ready for you.`
          : `${step.outlet} would like to talk to you.`,
        onClick() {
          open('openInterviewHub');
          // Only an accepted interview changes the tab, after the hub was opened; a request leaves
          // the tab as it is.
          if (step.isAccepted) interviewTab.set('scheduled');
        },
      };
    case 'release': {
      const { id, title } = step.song;
      const line = `“${title}” waits in the vault.`;
      return { icon: 'music', value: 'Release a song', line, onClick: () => open('showSongDetails', { id }) };
    }
    case 'record':
      return {
        icon: 'microphone-lines',
        value: 'Record a new song',
        line: step.isDue ? 'It is a while since the last one came out.' : 'Nothing waits in the vault.',
        onClick: () => switchView('songs'),
      };
    case 'promote': {
      const { id, title } = step.song;
      return {
        icon: 'bullhorn',
        value: 'Make your new song known',
        line: `An interview about “${title}” is free.`,
        onClick: () => open('startSongPromoInterview', { id }),
      };
    }
    case 'work':
      return {
        icon: 'briefcase',
        value: 'Find a job',
        line: 'It pays for the studio until your music does.',
        onClick: () => open('renderJobCenter', { tab: 'avail' }),
      };
    case 'win fans':
      return {
        icon: 'users',
        value: 'Win new fans',
        line: `The next level needs ${formatCompact(step.missing)} more. A campaign finds 500 at least.`,
        onClick: () => switchView('fan-breakdown'),
      };
  }
}
