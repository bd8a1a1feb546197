/*
 * Draws a card for a break that is under way, with a ring for the time that has passed and the
 * weeks that are left. The type of the break selects its name and colour from `CAREER_BREAKS`; the
 * rest comes from `state`. A tap opens the career page at its section on breaks.
 */
import { CAREER_BREAKS } from '../../common/career-breaks.data';
import { formatCompact } from '../../core/format';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { Icon } from '../../ui/icon';
import { ProgressRing } from '../../ui/progress-ring';
import { RowText } from '../../ui/row-text';

/** Shows on the dashboard how long the artist's break will last. */
export function BreakCard() {
  const pause = state.careerEvolution?.break;
  // This covers a career without any break as well as a break that is stored but no longer active.
  if (!pause?.active) return null;
  const { name, colour } = CAREER_BREAKS[pause.type];
  const { remainingWeeks: left, plannedWeeks, frozenBuzz } = pause;
  // The ring fills as the break goes by: with 3 of 12 weeks left its share is 1 - 3 / 12 = 0.75.
  // At least 0.02 is drawn, so the ring isn't empty at the start, and a planned length of 0 can't
  // cause a division by zero.
  return (
    <section class="card relative mb-2 flex items-center gap-3.5 py-3">
      <ProgressRing
        size={46}
        thickness={4}
        parts={[{ share: Math.max(0.02, 1 - left / Math.max(1, plannedWeeks)), colour }]}
      >
        <Icon name="moon" class="text-[15px] text-ink-2" />
      </ProgressRing>
      <RowText onClick={() => open('openCareerEvolutionHub', { section: 'break' })}>
        <span class="block font-[680]">On {name}</span>
        <span class="small block">
          {left === 1 ? '1 week' : `${left} weeks`} left · your buzz stays at {formatCompact(frozenBuzz)}
        </span>
      </RowText>
      <Icon name="chevron-right" class="text-ink-3 text-small" />
    </section>
  );
}
