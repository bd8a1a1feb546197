/*
 * Draws one card with what is coming up: the nearest events, the number of questions from the
 * manager, and an offer from a label. The events and the offer come from functions that other
 * features attach to their views, so this card needs no import of those features. It reads them
 * afresh at each drawing and keeps nothing itself. A tap on an event runs the `go` that came with
 * it, while the other rows open a page.
 */
import { inWeeks as distance } from '../../common/distance';
import { managerQuestions } from '../../common/manager-questions';
import { orNothing } from '../../core/or-nothing';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { viewOf } from '../../shell/features';
import { Icon } from '../../ui/icon';
import { RowText } from '../../ui/row-text';

/**
 * This limits only the shows and ceremonies. The rows for questions and offers come on top, so the
 * card can have up to four rows.
 */
const MOST = 2;

/** The player's next shows and ceremonies, the closest first, and who is waiting for an answer. */
export function Ahead() {
  // A view that is missing or has no `awaits` adds an empty list. The last fallback gives the sort
  // below an array even if `orNothing` returns nothing.
  const nights =
    orNothing('Ahead', () => [
      ...['festivals', 'cinema-hub'].flatMap((view) => viewOf(view)?.awaits?.() ?? []),
    ]) ?? [];
  // Sorting has to come before the cut: waits of 6, 1 and 3 weeks leave those of 1 and 3.
  const next = nights.sort((one, other) => one.inWeeks - other.inWeeks).slice(0, MOST);
  // The text of the offer also decides whether its row is drawn. For a signed player this is
  // false, and the invitations aren't asked for.
  const offers = !state.label.signed && viewOf('label')?.invites?.()?.call;
  const questions = managerQuestions();
  // Without this, an empty card would still take up space.
  if (next.length === 0 && !offers && questions === 0) return null;
  return (
    <ul aria-label="Coming up" class="card mt-2 divide-y divide-line py-1">
      {next.map(({ name, line, icon, inWeeks, go }) => (
        <li key={name} class="relative flex min-h-11 items-center gap-3 py-2 large-text:flex-wrap">
          <Icon name={icon} class="w-5 text-center text-[15px] text-ink-2" />
          <RowText onClick={go}>
            <span class="line-clamp-2 break-words text-[14px] leading-snug">
              <b class="font-[680]">{name}</b> <span class="text-ink-2">· {line}</span>
            </span>
          </RowText>
          <span class="small ml-auto shrink-0">{distance(inWeeks)}</span>
        </li>
      ))}
      {questions > 0 && (
        <li class="relative flex min-h-11 items-center gap-3 py-2 large-text:flex-wrap">
          <Icon name="user-tie" class="w-5 text-center text-[15px] text-ink-2" />
          <RowText onClick={() => open('openManagement')}>
            <span class="block truncate text-[14px]">
              <b class="font-[680]">Management</b> <span class="text-ink-2">· Waiting for your OK</span>
            </span>
          </RowText>
          <span class="small ml-auto shrink-0">{questions}</span>
        </li>
      )}
      {offers && (
        <li class="relative flex min-h-11 items-center gap-3 py-2 large-text:flex-wrap">
          <Icon name="handshake" class="w-5 text-center text-[15px] text-ink-2" />
          <RowText onClick={() => open('openLabelHub')}>
            <span class="block text-[14px]">{offers}</span>
          </RowText>
          <Icon name="chevron-right" class="shrink-0 text-ink-3 text-small" />
        </li>
      )}
    </ul>
  );
}
