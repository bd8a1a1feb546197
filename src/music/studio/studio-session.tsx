import type { ComponentType } from 'preact';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { ScreenHeader } from '../../ui/screen-header';
import { StepBar } from '../../ui/step-bar';
import { useLive } from '../../ui/use-live';
import { BoothStep } from './booth-step';
import { goOn } from './go-on';
import { attemptCloseStudio, stepBack } from './leave';
import { MixStep } from './mix-step';
import { type Session, session, step } from './session';
import { SetupStep } from './setup-step';
import css from './studio.module.css';
import { Totals } from './totals';
import { TrackPreview } from './track-preview';

interface Step {
  title: string;
  /** What it is about, beside its number. */
  about: string;
  draw: ComponentType<{ made: Session }>;
}

const STEPS: Record<1 | 2 | 3, Step> = {
  1: { title: 'Setup Track', about: 'Track details', draw: SetupStep },
  2: { title: 'Recording Booth', about: 'Recording booth', draw: BoothStep },
  3: { title: 'Mix & Master', about: 'Mix & master', draw: MixStep },
};

/** A song is made in three steps; what it will cost and how good it can get is always in view. */
export function StudioSession() {
  const made = useLive(session);
  const at = useLive(step);
  if (!made) return null;
  const { title, about, draw: Panel } = STEPS[at];
  return (
    <div class={css.studio}>
      <ScreenHeader title={title} closes onBack={attemptCloseStudio} />
      <div class="px-edge pt-1 pb-3">
        <StepBar step={at} of={3} />
      </div>
      <div key={at} id="studio-session-scroll" class={css.panel}>
        <TrackPreview made={made} progress={`Step ${at} of 3 · ${about}`} isTyped={at === 1} />
        <Panel made={made} />
      </div>
      <footer class={css.dock}>
        <Totals made={made} />
        <div class="relative flex gap-2.5">
          {at > 1 && (
            <button type="button" aria-label="Back" class="round-back" onClick={stepBack}>
              <Icon name="arrow-left" />
            </button>
          )}
          <MainButton icon={at === 3 ? 'check' : 'arrow-right'} onClick={goOn}>
            {at === 3 ? 'Record track' : 'Continue'}
          </MainButton>
          <i key={at} class="tap-shield" />
        </div>
      </footer>
    </div>
  );
}
