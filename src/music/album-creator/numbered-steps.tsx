/*
 * Draws the player's position in the album creator as an ordered list, and gives each step its
 * heading. `at` counts steps from 1, while `place` counts from 0, so the comparisons between them
 * are shifted by one.
 */
import { Fragment } from 'preact';
import { Icon } from '../../ui/icon';

/** The way through the creator: a circle for each step, joined by lines. */
export function NumberedSteps({ names, at }: { names: readonly string[]; at: number }) {
  return (
    <ol class="bar-text flex items-start">
      {names.map((name, place) => {
        // With `at` = 3, places 0, 1 and 2 are reached and violet. Places 0 and 1 are also passed
        // and show a check, while place 2 shows the number 3. The joining line takes the colour of
        // the step after it.
        const isReached = place < at;
        const isPassed = place + 1 < at;
        return (
          <Fragment key={name}>
            {place > 0 && (
              <li aria-hidden="true" class={`mt-3 h-0.5 flex-1 ${isReached ? 'bg-violet' : 'bg-track'}`} />
            )}
            <li
              aria-current={place + 1 === at ? 'step' : undefined}
              class="flex w-14 flex-col items-center gap-1.5"
            >
              <span
                class={`grid size-6.5 place-items-center rounded-full font-[740] text-[12px] ${isReached ? 'bg-violet text-white' : 'bg-track text-ink-3'}`}
              >
                {isPassed ? <Icon name="check" /> : place + 1}
              </span>
              <span
                class={`text-[11px] leading-none ${place + 1 === at ? 'font-[720] text-ink' : 'text-ink-3'}`}
              >
                {name}
              </span>
            </li>
          </Fragment>
        );
      })}
    </ol>
  );
}

/** The title of a step, and what it is about. */
export const StepTitle = ({ title, line }: { title: string; line: string }) => (
  <header class="mb-4">
    <h2 class="title">{title}</h2>
    <p class="small">{line}</p>
  </header>
);
