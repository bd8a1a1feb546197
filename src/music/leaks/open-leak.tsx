/*
 * Draws a button for the leak that waits for an answer and opens the decision modal on a tap.
 * leakToAnswer picks the leak, and without one nothing is drawn. The line beside the title depends
 * on how fresh the leak is and on whether the player keeps to an earlier plan.
 */
import { formatCompact } from '../../core/format';
import { open } from '../../core/page';
import { sentence } from '../../i18n/sentence';
import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';
import { coverOf, isFresh, keepsPlan, leakToAnswer } from '../catalog/leak-incidents';
import css from './leaks.module.css';

/** Shows the open leak if the player can still react this week. */
export function OpenLeak() {
  const leak = leakToAnswer();
  if (!leak) return null;
  const { id, title } = leak;
  const plays = formatCompact(leak.plays);
  // This wording is used only if the player keeps the plan; otherwise the next line asks for a
  // response, fresh or not.
  const waiting = isFresh(leak) ? sentence`· ${plays} plays · still spreading` : sentence`· ${plays} plays`;
  const line = keepsPlan(leak) ? waiting : sentence`· ${plays} plays · needs your response`;
  return (
    <button type="button" class={css.open} onClick={() => open('showDecisionModal', { id })}>
      <span class={css.spreading}>
        <Cover src={coverOf(leak)} size={44} />
      </span>
      <span class="min-w-0 flex-1">
        <b dir="auto" class="block truncate text-left font-[680]">
          {title}
        </b>
        <span class="small block">
          <span class="text-down">Leaked</span> {line}
        </span>
      </span>
      <Icon name="chevron-right" class="text-ink-3 text-small" />
    </button>
  );
}
