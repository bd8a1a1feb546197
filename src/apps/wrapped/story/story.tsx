import type { ComponentType } from 'preact';
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { goBack } from '../../../shell/router/path';
import { holdPage } from '../../../ui/hold-page';
import { wrapWith } from '../wrap';
import { fadeOut } from './fade-out';
import { Closing, Opening, Plays, YearPoster } from './frame-cards';
import { Albums, ChartedAlbums, ChartedSongs, Songs, TopSong, Videos } from './music-cards';
import { Audience, Moves, Services } from './people-cards';
import type { CardProps } from './pieces';
import css from './story.module.css';

/** The story in its order. */
const CARDS: readonly ComponentType<CardProps>[] = [
  Opening,
  Plays,
  TopSong,
  Songs,
  Albums,
  Videos,
  Services,
  ChartedSongs,
  ChartedAlbums,
  Audience,
  Moves,
  YearPoster,
  Closing,
];

/**
 * The story of a year, one card at a time. It only shows what was written down when the year was told. The player
 * swipes, taps the edges or presses the arrow keys.
 */
export function StoryView({ id }: { id: number }) {
  const wrap = wrapWith(id);
  return wrap ? <Story wrap={wrap} /> : null;
}

function Story({ wrap }: CardProps) {
  const [{ place, way }, move] = useState({ place: 0, way: 1 });
  const here = useRef(place);
  const turn = (by: number) => {
    const next = Math.max(0, here.current + by);
    if (next >= CARDS.length || next === here.current) return;
    here.current = next;
    move({ place: next, way: by });
  };

  // Before the first card is painted: whoever sees it may press a key at once.
  useLayoutEffect(() => {
    const follow = ({ key }: KeyboardEvent) => {
      if (key === 'ArrowRight') turn(1);
      if (key === 'ArrowLeft') turn(-1);
    };
    document.addEventListener('keydown', follow);
    return () => document.removeEventListener('keydown', follow);
  }, []);

  useLayoutEffect(() => () => fadeOut(document.getElementById('cinematic-wrapped')), []);

  const began = useRef<{ x: number; y: number } | null>(null);
  const card = useRef<HTMLDivElement>(null);
  const drag = (dx: number) => card.current?.style.setProperty('--drag', `${dx}px`);
  const end = (x?: number) => {
    if (began.current && x !== undefined) turn(cardsSwiped(x - began.current.x));
    began.current = null;
    drag(0);
  };

  const Card = CARDS[place]!;
  return (
    <div
      id="cinematic-wrapped"
      class={css.story}
      onTouchStart={({ touches }) => {
        const [finger] = touches;
        began.current = finger ? { x: finger.clientX, y: finger.clientY } : null;
      }}
      onTouchMove={(event) => {
        const [finger] = event.touches;
        if (!began.current || !finger) return;
        holdPage(event, began.current);
        drag(finger.clientX - began.current.x);
      }}
      onTouchEnd={({ changedTouches }) => end(changedTouches[0]?.clientX)}
      onTouchCancel={() => end()}
    >
      <div class={css.stage}>
        <div
          role="progressbar"
          aria-label="Wrap progress"
          aria-valuemin={1}
          aria-valuemax={CARDS.length}
          aria-valuenow={place + 1}
          class={css.progress}
        >
          {CARDS.map((_card, index) => (
            <i key={index} data-done={index <= place} />
          ))}
        </div>
        <button type="button" aria-label="Close Wrap" class={css.close} onClick={goBack}>
          ×
        </button>
        <div
          ref={card}
          id="wrapped-slides-area"
          aria-live="polite"
          class={css.cards}
          data-way={way > 0 ? 'on' : 'back'}
        >
          <Card key={place} wrap={wrap} />
        </div>
        <button
          type="button"
          aria-label="Previous card"
          class={`${css.edge} ${css.before}`}
          onClick={() => turn(-1)}
        />
        <button
          type="button"
          aria-label="Next card"
          class={`${css.edge} ${css.after}`}
          onClick={() => turn(1)}
        />
      </div>
    </div>
  );
}

/** A finger that moves less than this many pixels to the side only rests on the card. */
const REST_PX = 55;

/** How many cards a swipe moves on: to the left is forward. */
export const cardsSwiped = (dx: number): number => (Math.abs(dx) > REST_PX ? -Math.sign(dx) : 0);
