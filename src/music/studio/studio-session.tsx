import type { ComponentType } from 'preact';
import { sentence } from '../../i18n/sentence';
import { useLive } from '../../ui/use-live';
import { Wizard } from '../../ui/wizard';
import { BoothStep } from './booth-step';
import { goOn, missingFor } from './go-on';
import { attemptCloseStudio, stepBack } from './leave';
import { MixStep } from './mix-step';
import { type Session, session, step } from './session';
import { openSessionSums } from './session-sums';
import { SetupStep } from './setup-step';
import { Totals } from './totals';
import { TrackPreview } from './track-preview';

interface Step {
  title: string;
  /** A short description beside the step number. */
  about: string;
  draw: ComponentType<{ made: Session }>;
}

const STEPS: Record<1 | 2 | 3, Step> = {
  1: { title: 'Setup Track', about: 'Track details', draw: SetupStep },
  2: { title: 'Recording Booth', about: 'Recording booth', draw: BoothStep },
  3: { title: 'Mix & Master', about: 'Mix & master', draw: MixStep },
};

/** The studio. The player makes a song in three steps, and always sees its cost and likely quality. */
export function StudioSession() {
  const made = useLive(session);
  const at = useLive(step);
  if (!made) return null;
  const { title, about, draw: Panel } = STEPS[at];
  return (
    <Wizard
      title={title}
      onClose={attemptCloseStudio}
      steps={Object.values(STEPS).map((each) => each.title)}
      step={at}
      id="studio-session-scroll"
      sums={<Totals made={made} />}
      onSums={openSessionSums}
      onBack={stepBack}
      onNext={goOn}
      obstacle={missingFor(made, at)}
      next={at === 3 ? 'Record track' : 'Continue'}
      isLast={at === 3}
    >
      <TrackPreview made={made} progress={sentence`Step ${at} of 3 · ${about}`} isTyped={at === 1} />
      <Panel made={made} />
    </Wizard>
  );
}
