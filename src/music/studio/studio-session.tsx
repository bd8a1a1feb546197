/*
 * Draws the studio as a wizard around the open session. The session holds the number of the
 * current step; `studioSteps.at` turns it into a name and the handlers for the buttons, and the
 * name picks the title and the body from `PAGES`. Each body gets the whole session as `made`. The
 * header with the totals and the footer with the buttons stay the same around it, so a step only
 * has to draw its own content.
 */
import type { FunctionComponent } from 'preact';
import { inLanguage } from '../../i18n/in-language';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { StepBar } from '../../ui/step-bar';
import { useFocusOnStep } from '../../ui/use-focus-on-step';
import { useLive } from '../../ui/use-live';
import css from '../../ui/wizard.module.css';
import { BoothStep } from './booth-step';
import { STEPS, type Step, studioSteps } from './go-on';
import { MixStep } from './mix-step';
import { type Session, session } from './session';
import { SetupStep } from './setup-step';
import { Totals } from './totals';

interface Page {
  title: string;
  /** A short description beside the step number. */
  about: string;
  /**
   * The body of the step. It is given the session and needs no other props, so the wizard can draw
   * each step in the same way.
   */
  draw: FunctionComponent<{ made: Session }>;
}

/**
 * The `Record` type makes the compiler ask for an entry here as soon as `Step` gets another name.
 */
const PAGES: Record<Step, Page> = {
  setup: { title: 'Setup Track', about: 'Track details', draw: SetupStep },
  booth: { title: 'Recording Booth', about: 'Recording booth', draw: BoothStep },
  mix: { title: 'Mix & Master', about: 'Mix & master', draw: MixStep },
};

/** The studio. The player makes a song step by step, and always sees what it costs. */
export function StudioSession() {
  const made = useLive(session);
  // Hooks must run in the same order on every render, so this one stands before the early return
  // and has to accept a missing step.
  const panel = useFocusOnStep(made?.step);
  if (!made) return null;
  const { step, name, isLast, onNext, onBack, onClose } = studioSteps.at(made);
  const { title, about, draw: Panel } = PAGES[name];
  // `key={step}` makes Preact replace the panel when the step changes. The new one starts at the
  // top instead of keeping the scroll position of the last step. The shield over the buttons is
  // renewed in the same way. Back is left out on step 1, where there is nothing to return to.
  return (
    <div class={css.wizard}>
      <header class="bar-text grid grid-cols-[1fr_auto_1fr] items-center gap-3 px-edge pt-[max(env(safe-area-inset-top),12px)] pb-3">
        <button
          type="button"
          class="finger justify-self-start font-[640] text-violet-light active:opacity-60"
          onClick={onClose}
        >
          Cancel
        </button>
        <div>
          <h1 class="title mb-2 text-center text-[16px]">{title}</h1>
          <StepBar step={step} of={STEPS.length} />
        </div>
        <Totals made={made} />
      </header>
      <div key={step} ref={panel} id="studio-session-scroll" class={css.panel}>
        <TrackPreview made={made} progress={`STEP ${step} OF ${STEPS.length} · ${about}`} />
        <Panel made={made} />
      </div>
      <footer class={css.dock}>
        <div class="relative flex gap-2.5">
          {step > 1 && (
            <div class="w-[30%] shrink-0">
              <PlainButton onClick={onBack}>Back</PlainButton>
            </div>
          )}
          <MainButton icon={isLast ? 'check' : undefined} onClick={onNext}>
            {isLast ? 'Record track' : 'Continue'}
          </MainButton>
          <i key={step} class="tap-shield" />
        </div>
      </footer>
    </div>
  );
}

interface TrackPreviewProps {
  made: Session;
  /** The current step as text. */
  progress: string;
}

/** A preview of the song so far. */
function TrackPreview({ made: { title, genres, format, length }, progress }: TrackPreviewProps) {
  // Only an empty title gives way to the placeholder. The title is the player's own text, so it
  // isn't translated, unlike the genres.
  return (
    <section id="studio-track-preview" class="card flex items-center gap-3.5">
      <span class="grid size-12 shrink-0 place-items-center rounded-tile bg-violet-soft text-title text-violet-light">
        <Icon name="wave-square" />
      </span>
      <div class="min-w-0 flex-1">
        <p class="small">{progress}</p>
        <p dir="auto" class="title line-clamp-2 break-words py-0.5 text-[17px]">
          {title || inLanguage('Your next track')}
        </p>
        <p class="small truncate">
          {genres.map(inLanguage).join(' / ')} · {format} · {length}
        </p>
      </div>
    </section>
  );
}
