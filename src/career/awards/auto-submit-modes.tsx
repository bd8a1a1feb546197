/*
 * Draws one button for each way of choosing a work, with the current one pressed; a tap stores the
 * new choice.
 */
import { autoSubmitMode, SUBMIT_MODES, setAutoSubmitMode } from './auto-submit';

/**
 * The order on the screen. Each word must be a key of SUBMIT_MODES, which supplies the texts.
 */
const MODES = ['best', 'balanced', 'lower'] as const;

/** Lets the player choose in the settings which of their works the game enters. */
export const AutoSubmitModes = () => (
  <div id="autosubmit-modes" class="grid grid-cols-3 gap-2 border-line py-3 not-last:border-b">
    {MODES.map((mode) => {
      const [name, line] = SUBMIT_MODES[mode];
      // The getter falls back to 'best', so a button is pressed even before the player has chosen.
      const isOn = mode === autoSubmitMode();
      return (
        <button
          key={mode}
          type="button"
          id={`asmode-${mode}`}
          aria-pressed={isOn}
          class={`min-h-14 rounded-tile px-1 py-2 text-center leading-tight outline-1 outline-solid ${isOn ? 'on bg-violet-deep text-white outline-transparent' : 'bg-riser text-ink outline-line'}`}
          onClick={() => setAutoSubmitMode(mode)}
        >
          <b class="block font-[680] text-[13px]">{name}</b>
          <span class="block text-[11px] opacity-90">{line}</span>
        </button>
      );
    })}
  </div>
);
