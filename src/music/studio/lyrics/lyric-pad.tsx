/*
 * Lets the player write lyrics for the current song and get help with them. The text isn't kept
 * here: typing and both helpers change the session, and `useLive` brings the new value back to the
 * field. Only the waiting notice and the scrolling are local state. The assistant works in a sheet
 * and calls `think` when its text is already in the session.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { later } from '../../../core/this-career';
import { inLanguage } from '../../../i18n/in-language';
import { openSheet } from '../../../shell/overlays/sheet';
import { Pill } from '../../../ui/pill';
import { ScreenHeader } from '../../../ui/screen-header';
import { useLive } from '../../../ui/use-live';
import { changeSession, session } from '../session';
import css from '../studio.module.css';
import { LyricAssistant } from './lyric-assistant';
import { ASSISTANT, checkAssistantPrice, generateAiLyrics, LONGEST_LYRICS } from './lyrics';

/**
 * How long the notice hides a text that is already there. Nothing is computed meanwhile.
 */
const THINKING = 800;

/** A page for writing lyrics. */
export function LyricPad() {
  const made = useLive(session);
  const field = useRef<HTMLTextAreaElement>(null);
  const [isThinking, setThinking] = useState(false);
  // Counts the generated texts. Each one is added at the end, so the page scrolls there.
  const [helped, setHelped] = useState(0);
  // Runs when the new text is in the field but not yet painted, so no jump is seen. `helped` is 0
  // at first, so opening the page doesn't scroll.
  useLayoutEffect(() => {
    if (helped && field.current) field.current.scrollTop = field.current.scrollHeight;
  }, [helped]);
  // Leaving the studio sets the session to null. This return must stay below the hooks, which have
  // to run in the same order at each drawing.
  if (!made) return null;

  // A full pad makes the first call throw, and then nothing scrolls.
  const quickLine = () => {
    generateAiLyrics();
    setHelped(helped + 1);
  };
  // The price is checked before the sheet opens, so a player with too little money isn't asked for
  // wishes first. Nothing is paid yet.
  const openAiLyricAssistant = () => {
    checkAssistantPrice();
    openSheet('AI Lyric Assistant', LyricAssistant, { onWritten: think });
  };
  // The sheet holds on to this function from an earlier drawing, so the count is raised from its
  // current value, not from the `helped` seen then. The field is only made invisible and stays in
  // place, so it can scroll meanwhile.
  const think = () => {
    setThinking(true);
    setHelped((before) => before + 1);
    later(THINKING, () => setThinking(false));
  };
  return (
    <div class={css.lyrics}>
      <ScreenHeader title="Lyrics" />
      <header class={css.heading}>
        <h2 dir="auto" class="figure line-clamp-3 break-words text-[24px] leading-[1.1]">
          {made.title || inLanguage('Your next track')}
        </h2>
        <p class="small mt-0.5 truncate">{made.themes.join(' · ')}</p>
      </header>
      <div class="relative min-h-0 flex-1">
        <textarea
          ref={field}
          id="lyrics-input"
          dir="auto"
          aria-label="Lyrics"
          placeholder="It starts with a line…"
          maxLength={LONGEST_LYRICS}
          class={`${css.pad} ${isThinking ? 'invisible' : ''}`}
          value={made.lyrics}
          onInput={({ currentTarget }) => changeSession({ lyrics: currentTarget.value })}
        />
        {isThinking && (
          <p role="status" class={`${css.pad} absolute inset-0 text-ink-3`}>
            Generating...
          </p>
        )}
      </div>
      <footer class="shrink-0 px-edge pt-2 pb-[max(env(safe-area-inset-bottom),16px)]">
        <div class="flex flex-wrap gap-2">
          <Pill icon="dice" onClick={quickLine}>
            Quick line
          </Pill>
          <Pill icon="wand-magic-sparkles" onClick={openAiLyricAssistant}>
            AI Lyric Assistant · ${ASSISTANT.cash}
          </Pill>
        </div>
        <p class="small mt-3">Saved with this song. Lyrics don't change its quality.</p>
      </footer>
    </div>
  );
}
