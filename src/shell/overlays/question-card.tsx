/*
 * Draws the pending question as an alert dialog and turns its buttons, a tap beside the card and
 * Escape into calls of `answer`. Nothing here closes the dialog directly: it goes because `answer`
 * sets `question` to null, which `useLive` passes on.
 */
import { useLive } from '../../ui/use-live';
import { LEVEL } from './levels';
import './overlays.css';
import { answer, question } from './question';
import { useDialog } from './use-dialog';
import { useKeyOf, useLingering } from './use-lingering';

/** Asks for confirmation before something that can't be undone. */
export function Question() {
  const open = useLive(question);
  // Can still hold the question when `open` is already null. The overlay is then hidden and inert,
  // but keeps its text.
  const shown = useLingering(open);
  const key = useKeyOf(shown);
  // Names the question that is drawn, not the current one, so a tap on one that was answered or
  // replaced does nothing: `answer` compares the two.
  const refuse = () => shown && answer(shown, false);
  // Has to stay above the early return, as hooks must run in the same order on every render. The
  // fallback level only counts while nothing is shown.
  const card = useDialog<HTMLDivElement>(open, shown?.level ?? LEVEL.question);
  if (!shown) return null;
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the keyboard answers with Escape
    <div
      id="game-confirm-overlay"
      key={key}
      class={`overlay grid place-items-center bg-black/55 p-8 font-['Nunito_Variable',system-ui,sans-serif] ${open ? '' : 'hidden'}`}
      style={{ zIndex: shown.level }}
      inert={!open}
      onClick={(event) => event.target === event.currentTarget && refuse()}
      onKeyDown={(event) => {
        // Other keys keep their usual effect, so Enter and Space still press the focused button.
        if (event.key !== 'Escape') return;
        event.preventDefault();
        refuse();
      }}
    >
      <div
        ref={card}
        role="alertdialog"
        aria-modal="true"
        aria-labelledby="game-confirm-title"
        aria-describedby="game-confirm-message"
        tabIndex={-1}
        data-theme={shown.isLight ? 'light' : undefined}
        class="overlay-card flex max-h-full min-h-0 w-full max-w-[300px] flex-col overflow-hidden rounded-[24px] border border-line bg-riser text-center shadow-[0_32px_80px_-16px_#000] outline-none"
      >
        <div class="min-h-0 overflow-y-auto px-6 pt-6 pb-5 break-words">
          <h2 id="game-confirm-title" class="text-[18px] leading-snug font-extrabold text-ink">
            {shown.title}
          </h2>
          <div id="game-confirm-message" class="mt-1.5 text-[14px] leading-snug text-ink-2">
            {shown.message}
          </div>
        </div>
        <div class="grid shrink-0 grid-cols-2 divide-x divide-white/10 border-t border-white/10 text-[16px]">
          <button id="game-confirm-no" type="button" class="answer font-semibold text-ink" onClick={refuse}>
            {shown.noLabel}
          </button>
          <button
            id="game-confirm-yes"
            type="button"
            data-binds="true"
            class={`answer font-extrabold ${shown.danger ? 'text-down' : 'text-blue-400'}`}
            onClick={() => answer(shown, true)}
          >
            {shown.yesLabel}
          </button>
        </div>
      </div>
    </div>
  );
}
