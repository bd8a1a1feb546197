/*
 * Leads the player through the steps of creating an artist and launches the career at the end. The
 * shared `createStep` decides which panel, title and button are drawn, and the panels edit the
 * shared draft, so moving between steps loses nothing. The last button finishes the creation, then
 * starts the introduction and switches to the dashboard.
 */
import type { ComponentType } from 'preact';
import { useEffect, useState } from 'preact/hooks';
import { showToast } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { inSense } from '../../i18n/in-language';
import { switchView } from '../../shell/router/switch-view';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { SignButton } from '../../ui/sign-button';
import { StepBar } from '../../ui/step-bar';
import { useFocusOnStep } from '../../ui/use-focus-on-step';
import { useLive } from '../../ui/use-live';
import { showLauncher } from '../launcher/launcher';
import css from './create.module.css';
import { DestinyStep } from './destiny-step';
import {
  CREATE_STEPS,
  createStep,
  draft,
  previousCreateStep,
  randomizeArtistIdentity,
  switchCreateStep,
} from './draft';
import { IdentityStep } from './identity-step';
import { playIntroSequence } from './intro';
import { finishCreation, welcomePlayer } from './launch';
import { OriginStep } from './origin-step';

interface Step {
  draw: ComponentType;
  /**
   * The label of the main button while this step is open.
   */
  onward: string;
  icon: string;
}

/**
 * Keyed by the names in `CREATE_STEPS`, so a step added there without an entry here fails the type
 * check.
 */
const STEPS: Record<(typeof CREATE_STEPS)[number], Step> = {
  Identity: { draw: IdentityStep, onward: 'Continue to Origins', icon: 'arrow-right' },
  Origin: { draw: OriginStep, onward: 'Next', icon: 'arrow-right' },
  Destiny: { draw: DestinyStep, onward: 'Launch Career', icon: 'rocket' },
};

/** Lets the player create an artist, step by step. */
export function CreateView() {
  // Counts from 1, while `CREATE_STEPS` counts from 0: step 1 is 'Identity' at index 0. The step
  // is also the key of the panel and of the tap shield, so both are mounted anew whenever it
  // changes.
  const step = useLive(createStep);
  const panel = useFocusOnStep(step);
  const { draw: Panel, onward, icon } = STEPS[CREATE_STEPS[step - 1]!];
  const isLast = step === CREATE_STEPS.length;
  useEffect(() => {
    // The handler lives outside the component, so the same function is removed on unmounting that
    // was added here.
    addEventListener('resize', keepFieldInView);
    return () => removeEventListener('resize', keepFieldInView);
  }, []);
  return (
    <div class={css.wizard}>
      <Header step={step} />
      <div key={step} ref={panel} id={`create-step-${step}`} class={css.panel}>
        <Panel />
      </div>
      <div class={css.dock}>
        {step > 1 && (
          <button type="button" aria-label="Back" class="round-aside" onClick={previousCreateStep}>
            <Icon name="arrow-left" />
          </button>
        )}
        <MainButton icon={icon} onClick={isLast ? launchCareer : () => switchCreateStep(step + 1)}>
          {onward}
        </MainButton>
        <i key={step} class="tap-shield" />
      </div>
    </div>
  );
}

/** Keeps the text field visible when the keyboard opens. */
function keepFieldInView(): void {
  // With 'nearest' a field that is already in view doesn't move. Without a focused field this
  // usually meets the body.
  document.activeElement?.scrollIntoView({ block: 'nearest' });
}

/**
 * Shows the same step in three ways: as the title, as a count and in the list. The cross leads
 * back to the launcher from any step.
 */
function Header({ step }: { step: number }) {
  return (
    <header class={`bar-text ${css.header}`}>
      <div class="flex items-center gap-1">
        <SignButton
          icon={<Icon name="xmark" class="text-[20px]" />}
          label="Back to careers"
          class="-ml-3 text-ink-2 active:text-ink"
          onClick={showLauncher}
        />
        <div class="min-w-0 flex-1">
          <p class="label truncate large-text:whitespace-normal">
            <b class="text-violet-light">CVT</b> Create Your Star
          </p>
          <h1 class="figure mt-1 text-[26px]" id="create-step-title">
            {inSense(CREATE_STEPS[step - 1]!, 'upbringing')}
          </h1>
        </div>
        <span class="small mr-2 self-end pb-1" id="create-step-count">
          {step} / {CREATE_STEPS.length}
        </span>
        <Dice />
      </div>
      <div class="mt-3">
        <StepBar step={step} of={CREATE_STEPS.length} />
        <ol class={css.steps}>
          {CREATE_STEPS.map((name, index) => (
            <li
              key={name}
              id={`step-label-${index + 1}`}
              aria-current={index + 1 === step ? 'step' : undefined}
            >
              {index + 1}. {inSense(name, 'upbringing')}
            </li>
          ))}
        </ol>
      </div>
    </header>
  );
}

function Dice() {
  // `rolls` is never reset, so the die keeps turning the same way: 180 degrees with a three after
  // one roll, 360 with a five after two. The name starts empty, so screen readers hear nothing
  // before the first roll.
  const [{ rolls, name }, setRolled] = useState({ rolls: 0, name: '' });
  const roll = () => {
    // Has to come first, since the next line reads the new name from the draft.
    randomizeArtistIdentity();
    setRolled({ rolls: rolls + 1, name: draft.value.name });
  };
  return (
    <>
      <button type="button" aria-label="Randomize artist" class={css.dice} onClick={roll}>
        <span style={{ rotate: `${rolls * 180}deg` }}>
          <Icon name={rolls % 2 ? 'dice-three' : 'dice-five'} />
        </span>
      </button>
      <span role="status" dir="auto" class="sr-only">
        {name}
      </span>
    </>
  );
}

/** Creates the career and plays the introduction, with the dashboard behind it. */
function launchCareer(): void {
  try {
    // Has to succeed before the introduction starts. If it throws, neither the introduction nor
    // the dashboard follows.
    finishCreation();
  } catch (error) {
    // A refusal is meant for the player: its title and message become a toast, and the step stays
    // open for a correction. Any other error is passed on.
    if (!(error instanceof Refusal)) throw error;
    showToast(error.title, error.message, 'error');
    return;
  }
  // The introduction gets the welcome as a callback and is started before the view changes, so the
  // dashboard is built behind it.
  playIntroSequence(welcomePlayer);
  switchView('dashboard');
}
