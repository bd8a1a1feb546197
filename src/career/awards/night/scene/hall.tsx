/*
 * Gives the ceremony's pages a common frame, with lights, title bar, optional progress and a dock
 * for buttons. Each page mounts its own `Hall`, so the brightness has to be handed on outside the
 * components, through `lastLight`. A new frame reads that value when it mounts and replaces it
 * with its own after rendering. The stylesheet receives both as `--was` and `--lit`.
 */
import type { ComponentChildren } from 'preact';
import { useEffect, useState } from 'preact/hooks';
import { careerMemory } from '../../../../core/this-career';
import { PictureBar } from '../../../../ui/picture-bar';
import { ProgressBar } from '../../../../ui/progress-bar';
import { SignButton } from '../../../../ui/sign-button';
import { _aw } from '../../palette';
import { _skipEntireCeremony } from '../ceremony';
import type { NightHere } from '../night';
import css from './hall.module.css';

interface HallProps {
  here: NightHere;
  /** The brightness, from 0 to 1. */
  light?: number;
  /** Shows the number of the current category. */
  isCounted?: boolean;
  children: ComponentChildren;
  /** Buttons at the bottom of the page. */
  dock?: ComponentChildren;
}

/**
 * Must outlive a single page, since the next one needs it after this one is gone.
 */
const lastLight = careerMemory(() => 0);

/** The frame for all pages of a ceremony, in the colours of the show. */
export function Hall({ here, light = 1, isCounted, children, dock }: HallProps) {
  const { id, name } = here.show;
  const { accent } = _aw(id);
  // A new page starts with the brightness of the last one.
  const [{ since, was }] = useState(() => ({
    since: performance.now() / 1_000,
    was: here.night.page === 'intro' ? 0 : lastLight.value,
  }));
  // An effect runs after rendering, when the state above has already taken the old value. Set any
  // earlier, the page would start from its own brightness. A countdown that ends on `left` 1
  // leaves 0 here, so the result page starts from 0 and goes to 1 or 0.55.
  useEffect(() => lastLight.set(light), [light]);
  // `--was` and `--since` keep their values from mounting, while `--lit` follows the prop on every
  // render. This lets the countdown dim without a new starting point each second.
  return (
    <div
      class={css.hall}
      style={{
        '--accent': accent,
        '--lit': light,
        '--was': was,
        '--since': `${since}s`,
      }}
    >
      <div aria-hidden="true" class={css.lights}>
        {[-30, -11, 11, 30].map((angle, place) => (
          <i key={angle} style={{ '--angle': `${angle}deg`, '--place': place }} />
        ))}
      </div>
      <PictureBar title={name} way={false} />
      {isCounted && <Programme here={here} />}
      <div class={css.page}>{children}</div>
      {dock && <div class={`rests-first ${css.dock}`}>{dock}</div>}
    </div>
  );
}

/**
 * The text counts the current award, but the bar doesn't: at index 3 of 18 it says "4 of 18" while
 * the bar stands at 3 / 18. `Math.max` avoids 0 / 0 for a show without categories.
 */
function Programme({ here }: { here: NightHere }) {
  const { show, night } = here;
  const { currentIdx, page } = night;
  const { length } = show.categories;
  return (
    <header class={css.programme}>
      <p class="flex min-h-11 flex-wrap items-center gap-x-3">
        <b class="label flex-1 text-ink-2">{show.shortName || show.name}</b>
        <span class="small shrink-0">
          {currentIdx + 1} of {length}
        </span>
        {page === 'category' && (
          <SignButton
            icon="forward-fast"
            label="Skip to final results"
            class={css.home}
            onClick={_skipEntireCeremony}
          />
        )}
      </p>
      <ProgressBar
        value={currentIdx / Math.max(1, length)}
        label="Awards given"
        colour="var(--accent)"
        class="h-[3px]!"
      />
    </header>
  );
}

interface CueProps {
  children: ComponentChildren;
  onClick: () => void;
}

/** The main button. */
export const Cue = ({ children, onClick }: CueProps) => (
  <button type="button" class={`wide-button ${css.cue}`} onClick={onClick}>
    {children}
  </button>
);

/** The button for skipping. */
export const Skip = ({ children, onClick }: CueProps) => (
  <button type="button" class={css.skip} onClick={onClick}>
    {children}
  </button>
);
