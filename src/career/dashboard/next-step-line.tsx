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
  const row = missing?.needsJob
    ? {
        icon: 'briefcase',
        value: 'Find a job',
        line: missing.line,
        onClick: () => open('renderJobCenter', { tab: 'avail' }),
      }
    : step && !(missing && step.what === 'record') && rowOf(step);
  return (
    row && (
      <section class="card mb-2 py-1">
        <SheetRow {...row} tone="action" chevron />
      </section>
    )
  );
}

function rowOf(step: NextStep) {
  const toStudio = () => switchView('songs');
  if (step.what === 'release') {
    const line = `“${step.song.title}” waits in the vault.`;
    return { icon: 'music', value: 'Release a song', line, onClick: toStudio };
  }
  if (step.what === 'record') {
    const line = 'It is a while since the last one came out.';
    return { icon: 'microphone-lines', value: 'Record a new song', line, onClick: toStudio };
  }
  return {
    icon: 'microphone',
    value: step.isAccepted ? 'Give your interview' : 'Answer an interview request',
    line: step.isAccepted ? `${step.outlet} is ready for you.` : `${step.outlet} would like to talk to you.`,
    onClick: () => {
      open('openInterviewHub');
      if (step.isAccepted) interviewTab.set('scheduled');
    },
  };
}
