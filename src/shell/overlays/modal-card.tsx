/*
 * Draws the card that `modal` holds, centred over a dimmed screen. Taps take three ways:
 * `answerModal` listens in the capture phase and so hears a tap before the button under it does, a
 * tap on the overlay itself goes to `tapBeside`, and the close button calls `turnAway`. What the
 * card shows comes from `shown`, which may outlast `open` while the card disappears.
 */
import { inLanguage } from '../../i18n/in-language';
import { CloseButton } from '../../ui/close-button';
import { useLive } from '../../ui/use-live';
import { ShowContents } from './contents';
import { LEVEL } from './levels';
import { answerModal, modal, tapBeside, turnAway } from './modal';
import './overlays.css';
import { useDialog } from './use-dialog';
import { useKeyOf, useLingering } from './use-lingering';

/** A card in the middle, in front of everything else. */
export function Modal() {
  const open = useLive(modal);
  // Title, font, theme and contents are read from this value, so the card keeps its looks when
  // `open` has become null.
  const shown = useLingering(open);
  // Sits on the contents section and not on the card. New contents start at the top with fresh
  // state, while the frame and its heading stay in place.
  const key = useKeyOf(shown);
  // A question that a card asks has the level 100_191, one above the 100_190 used here, so it
  // appears in front of the card that asked.
  const card = useDialog<HTMLDivElement>(open, LEVEL.modal);
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the keyboard closes the card with Escape
    // biome-ignore lint/a11y/useKeyWithClickEvents: the keyboard closes the card with Escape
    <div
      id="modal-overlay"
      class={`overlay grid place-items-center bg-black/65 px-5 pt-[max(env(safe-area-inset-top),24px)] pb-[max(env(safe-area-inset-bottom),24px)] ${open ? 'modal-stands' : 'hidden'}`}
      style={{ zIndex: LEVEL.modal }}
      inert={!open}
      onClickCapture={answerModal}
      onClick={(event) => event.target === event.currentTarget && tapBeside(event.currentTarget)}
    >
      <div
        ref={card}
        role="dialog"
        aria-modal="true"
        aria-labelledby="modal-title"
        tabIndex={-1}
        data-theme={shown?.isLight ? 'light' : undefined}
        class="overlay-card flex max-h-full min-h-0 w-full max-w-[380px] flex-col overflow-hidden rounded-[28px] border border-line bg-stage shadow-[0_32px_80px_-16px_#000] outline-none"
      >
        <header class="bar-text flex items-start gap-3 pt-4 pr-3 pb-2 pl-5">
          <h2
            id="modal-title"
            dir="auto"
            class="min-w-0 flex-1 title pt-1.5 text-balance break-words"
            style={{ fontFamily: shown?.font }}
          >
            {shown && inLanguage(shown.title)}
          </h2>
          <CloseButton onClick={turnAway} />
        </header>
        <section
          key={key}
          id="modal-content"
          data-binds={Boolean(shown?.turnAway)}
          aria-labelledby="modal-title"
          // biome-ignore lint/a11y/noNoninteractiveTabindex: keys scroll what they can reach
          tabIndex={0}
          class="-outline-offset-2 min-h-0 flex-1 overflow-y-auto px-5 pt-1 pb-5 text-body text-ink-2"
        >
          {shown && <ShowContents of={shown} isLeaving={!open} />}
        </section>
      </div>
    </div>
  );
}
