/*
 * Draws a count such as "Step 2 of 4" above a row of numbered circles. Each step after the first
 * draws the line back to the circle before it, which works only while the items are equally wide
 * and positioned `relative`.
 */
import { Icon } from '../../ui/icon';
import css from './creator.module.css';

/** The names of all steps, with the current one highlighted. */
export function StepPath({ at, names }: { at: number; names: readonly string[] }) {
  return (
    <div class="bar-text">
      <p class={`small -mt-3 mb-2.5 text-center ${css.count}`}>
        Step {at} of {names.length}
      </p>
      <ol class="flex">
        {names.map((name, place) => {
          // With `at` = 2 of three steps, step 1 shows a check, step 2 a violet 2 and step 3 a
          // grey 3. The line keeps 16px away from the centres of both circles.
          const number = place + 1;
          const isReached = number <= at;
          return (
            <li
              key={name}
              aria-current={number === at ? 'step' : undefined}
              class="relative flex flex-1 flex-col items-center gap-1.5"
            >
              {place > 0 && (
                <i
                  class={`absolute top-[11px] right-[calc(50%+16px)] left-[calc(-50%+16px)] h-0.5 rounded-full transition-colors duration-300 ${isReached ? 'bg-violet' : 'bg-track'}`}
                />
              )}
              <span
                class={`grid size-6 place-items-center rounded-full text-[12px] font-bold transition-colors duration-300 ${isReached ? 'bg-violet text-white' : 'bg-riser text-ink-3'}`}
              >
                {number < at ? <Icon name="check" class="text-[10px]" /> : number}
              </span>
              <span class={`text-label leading-none font-[640] ${number === at ? 'text-ink' : 'text-ink-3'}`}>
                {name}
              </span>
            </li>
          );
        })}
      </ol>
    </div>
  );
}
