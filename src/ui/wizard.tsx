import type { ComponentChildren } from 'preact';
import { useRef } from 'preact/hooks';
import { Icon } from './icon';
import { MainButton } from './main-button';
import { ScreenHeader } from './screen-header';
import css from './wizard.module.css';

interface WizardProps {
  title: string;
  onClose: () => void;
  /** How far the player is, under the title. */
  progress: ComponentChildren;
  /** The step that is shown; each begins at its top. */
  step: number;
  /** Of the part that scrolls. */
  id?: string;
  /** What it comes to so far. A tap tells more. */
  sums: ComponentChildren;
  onSums: () => void;
  onBack: () => void;
  onNext: () => void;
  /** On the main button. */
  next: string;
  /** What is missing before the next step, said in its place. */
  obstacle: string | null;
  isLast: boolean;
  children: ComponentChildren;
}

/** Something big that is made in a few steps, with what it comes to always in view. */
export function Wizard(props: WizardProps) {
  const { title, onClose, progress, step, id, sums, onSums, onBack, onNext } = props;
  const { next, obstacle, isLast, children } = props;
  const panel = useRef<HTMLDivElement>(null);
  const goOn = () => {
    try {
      onNext();
    } catch (refusal) {
      // What is missing can be typed at once.
      panel.current?.querySelector<HTMLElement>(':invalid')?.focus();
      throw refusal;
    }
  };
  return (
    <div class={css.wizard}>
      <ScreenHeader title={title} closes onBack={onClose} />
      <div class={css.progress}>{progress}</div>
      <div key={step} ref={panel} id={id} class={css.panel}>
        {children}
      </div>
      <footer class={css.dock}>
        <button type="button" class={`bar-text ${css.sums}`} onClick={onSums}>
          {sums}
        </button>
        <div class="relative flex gap-2.5">
          {step > 1 && (
            <button type="button" aria-label="Back" class="round-aside" onClick={onBack}>
              <Icon name="arrow-left" />
            </button>
          )}
          <MainButton icon={isLast ? 'check' : 'arrow-right'} obstacle={obstacle} onClick={goOn}>
            {next}
          </MainButton>
          <i key={step} class="tap-shield" />
        </div>
      </footer>
    </div>
  );
}
