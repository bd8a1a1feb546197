/*
 * Asks the player how to learn the game: by reading the guide or by taking the tour. One flag,
 * `guideHub`, drives it all: `openGuideHub` sets it, `GuideHub` draws the panel while it is set,
 * and each way out clears it.
 */
import { open } from '../../core/page';
import { careerMemory } from '../../core/this-career';
import { Icon } from '../../ui/icon';
import { PlainButton } from '../../ui/plain-button';
import { useLive } from '../../ui/use-live';
import { liesInFront } from '../overlays/front';
import { LEVEL } from '../overlays/levels';
import { useDialog } from '../overlays/use-dialog';
import css from './guide.module.css';
import { startGuideTour } from './tour';

/** True while the player is asked how they want to learn the game. */
const guideHub = careerMemory(() => false);
// `closeGuideHub` is set only further down. That works because this function reads it only while
// the flag is true, not when it is handed over.
liesInFront(() => (guideHub.value ? { level: LEVEL.sheet, close: closeGuideHub } : null));

export const openGuideHub = (): void => guideHub.set(true);
const closeGuideHub = (): void => guideHub.set(false);

/**
 * The panel exists only while the flag is true, so its hooks start with each opening and are
 * cleaned up with each closing.
 */
export const GuideHub = () => (useLive(guideHub) ? <Panel /> : null);

function Panel() {
  // Always `true`, as a closed panel isn't drawn at all. The level must agree with the one
  // registered above and with the `zIndex` below.
  const panel = useDialog<HTMLDivElement>(true, LEVEL.sheet);
  // Gives back a handler and runs nothing yet, so `choose(startGuideTour)` starts the tour on a
  // tap and not while drawing.
  const choose = (act: () => void) => () => {
    // Comes first, so that the flag is already cleared when the guide opens or the tour starts.
    closeGuideHub();
    act();
  };
  return (
    <div
      id="cvt-guide-hub"
      class="absolute inset-0 flex flex-col items-center justify-end bg-black/70 backdrop-blur-[8px]"
      style={{ zIndex: LEVEL.sheet }}
    >
      <div
        ref={panel}
        role="dialog"
        aria-modal="true"
        aria-label="How to Play"
        tabIndex={-1}
        class="flex max-h-full w-full max-w-[480px] flex-col gap-2.5 overflow-y-auto rounded-t-[32px] border-line border-t bg-stage px-edge pt-2.5 pb-[max(env(safe-area-inset-bottom),20px)] outline-none [animation:slides-up_0.35s_ease-out] *:shrink-0"
      >
        <span class="mx-auto h-[5px] w-9 rounded-full bg-white/25" />
        <header class="flex items-center gap-3 py-2">
          <span class="icon-tile">
            <Icon name="book-open" />
          </span>
          <div>
            <h2 class="title">How to Play</h2>
            <p class="small">Choose your experience</p>
          </div>
        </header>
        <Choice
          icon="file-lines"
          hue="#60a5fa"
          title="Read Guide"
          line="Complete written breakdown of every game system — stats, music, social, world, and more."
          onClick={choose(() => open('read-guide'))}
        />
        <Choice
          icon="play"
          hue="#4ade80"
          title="Interactive Tour"
          line="Auto-navigate through every screen with live tooltips highlighting key features as you go."
          onClick={choose(startGuideTour)}
        />
        <PlainButton onClick={closeGuideHub}>Close</PlainButton>
      </div>
    </div>
  );
}

interface ChoiceProps {
  icon: string;
  /**
   * A CSS colour, passed on as the custom property `--hue` for the styles of the module.
   */
  hue: string;
  title: string;
  line: string;
  onClick: () => void;
}

const Choice = ({ icon, hue, title, line, onClick }: ChoiceProps) => (
  <button type="button" class={css.choice} style={{ '--hue': hue }} onClick={onClick}>
    <span class={css.glyph}>
      <Icon name={icon} />
    </span>
    <span class="min-w-0 flex-1">
      <b class="block">{title}</b>
      <span class="small mt-0.5 block">{line}</span>
    </span>
    <Icon name="chevron-right" class="text-small text-ink-3" />
  </button>
);
