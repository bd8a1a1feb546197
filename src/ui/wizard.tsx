import type { ComponentChildren } from 'preact';
import { Icon } from './icon';
import { MainButton } from './main-button';
import { ScreenHeader } from './screen-header';
import { useFocusOnStep } from './use-focus-on-step';
import css from './wizard.module.css';

interface WizardProps {
  /** Missing if `header` replaces it. */
  title?: string;
  /** A few words below the title. */
  line?: ComponentChildren;
  /** Replaces the whole header. */
  header?: ComponentChildren;
  onClose: () => void;
  /** Shows the way through the steps. */
  progress: ComponentChildren;
  /** The current step. When it changes, the page scrolls to its top. */
  step: number;
  /** The id of the part that scrolls. */
  id?: string;
  /** The total so far, if there is one. A tap on it shows details. */
  sums?: ComponentChildren;
  onSums?: () => void;
  /** The way back beside the main button, unless the header has one. */
  onBack?: () => void;
  /** The text of the way back. Without one, it is an arrow. */
  back?: string;
  onNext: () => void;
  /** The text of the main button. */
  next: string;
  /** What is missing for the next step. It stands below the text of the main button. */
  obstacle: string | null;
  isLast: boolean;
  children: ComponentChildren;
}

/** A screen on which the player makes something in several steps. The total is always visible. */
export function Wizard(props: WizardProps) {
  const { title, line, header, back, onClose, progress, step, id, sums, onSums, onBack, onNext } = props;
  const { next, obstacle, isLast, children } = props;
  const panel = useFocusOnStep(step);
  return (
    <div class={css.wizard}>
      {header ?? <ScreenHeader title={title} line={line} closes onBack={onClose} />}
      <div class={css.progress}>{progress}</div>
      <div key={step} ref={panel} id={id} class={css.panel}>
        {children}
      </div>
      <footer class={css.dock}>
        {sums && (
          <button type="button" class={`bar-text ${css.sums}`} onClick={onSums}>
            {sums}
          </button>
        )}
        <div class="relative flex gap-2.5">
          {step > 1 && onBack && (
            <button
              type="button"
              aria-label="Back"
              class={back ? 'wide-button w-auto flex-none bg-riser px-6' : 'round-aside'}
              onClick={onBack}
            >
              {back ?? <Icon name="arrow-left" />}
            </button>
          )}
          <MainButton icon={isLast ? 'check' : 'arrow-right'} obstacle={obstacle} onClick={onNext}>
            {next}
          </MainButton>
          <i key={step} class="tap-shield" />
        </div>
      </footer>
    </div>
  );
}
