import type { ComponentChildren } from 'preact';
import { useEffect, useRef, useState } from 'preact/hooks';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { closeCover, showCover } from '../../shell/overlays/covers';
import { Icon } from '../../ui/icon';
import { WholeWords } from '../../ui/whole-words';
import css from './intro.module.css';
import { nameType } from './stage-name';

const OVERLAY = 'intro-overlay';
const FADE_MS = 1_000;

/** Plays the introduction: six slides, each until the next tap. `callback` runs once, after the last one. */
export function playIntroSequence(callback: () => void): void {
  const end = () => {
    closeCover(OVERLAY);
    callback();
  };
  showCover(OVERLAY, 'Welcome', Intro, { onEnd: end });
}

function slides(name: string): readonly ComponentChildren[] {
  const { isOneLine } = nameType(name);
  const greeting = sentence`Good Luck, ${<bdi class={isOneLine ? 'whitespace-nowrap' : ''}>{name}</bdi>}.`;
  // "Sammy Jr." brings the full stop along. Some languages end with another sign, or none.
  if (name.endsWith('.') && greeting.at(-1) === '.') greeting.pop();
  return [
    <WholeWords class={css.loud}>Welcome to the Industry</WholeWords>,
    <>
      <WholeWords class={css.line}>Your Journey Starts Now</WholeWords>
      <span class={css.aside}>Start from the bottom...</span>
    </>,
    <Goal icon="microphone" colour="text-violet">
      Make Hits.
    </Goal>,
    <Goal icon="users" colour="text-blue-400">
      Build a Fanbase.
    </Goal>,
    <Goal icon="crown" colour="text-gold">
      Become a Legend.
    </Goal>,
    <WholeWords class={css.loud} style={typeFor(name)}>
      {greeting}
    </WholeWords>,
  ];
}

function typeFor(name: string) {
  const { size, stretch, isOneLine } = nameType(name);
  // Lines of equal length would part "Good" from "Luck, Ida."
  const textWrap = isOneLine ? 'wrap' : undefined;
  return { fontSize: `min(${size}px, 11.5cqi)`, fontStretch: `${stretch}%`, textWrap };
}

function Goal({ icon, colour, children }: { icon: string; colour: string; children: string }) {
  return (
    <>
      <Icon name={icon} class={`${css.icon} ${colour}`} />
      <WholeWords class={css.line}>{children}</WholeWords>
    </>
  );
}

function Intro({ onEnd }: { onEnd: () => void }) {
  const [place, setPlace] = useState(0);
  const all = slides(state.name);
  const isOver = place >= all.length;
  const goOn = () => {
    if (isOver) return;
    setPlace(place + 1);
    if (place + 1 === all.length) setTimeout(onEnd, FADE_MS);
  };
  const shown = Math.min(place, all.length - 1);
  const next = useRef<HTMLButtonElement>(null);
  // Any key that presses a button goes on, as a tap anywhere does.
  useEffect(() => next.current!.focus(), []);
  return (
    <div class={`${css.stage} rests-first ${isOver ? css.ends : ''}`}>
      <div aria-live="polite" class={css.intro}>
        <div key={shown} class={css.slide}>
          {all[shown]}
        </div>
      </div>
      <button
        ref={next}
        type="button"
        class={css.next}
        // The key that began the career may still be held.
        onKeyDown={(event) => event.repeat && event.preventDefault()}
        onClick={goOn}
      >
        <span class={css.hint}>Tap to continue</span>
      </button>
    </div>
  );
}
