import { useState } from 'preact/hooks';
import { BARS, HEIGHT, mirrorOf, shapeOf, waveOf } from '../pieces/wave';
import css from './playing.module.css';

/** The part of the song that has been played when the page opens. */
const BEGINS = 0.37;

const asTime = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`;

/** The song as a wave, played up to the white line. A tap moves the line. */
export function WaveForm({ id, seconds }: { id: number; seconds: number }) {
  const [second, seek] = useState(BEGINS * seconds);
  const heights = waveOf(id);
  const played = Math.ceil((second / seconds) * BARS);
  const tap = (event: MouseEvent) => {
    const { left, width } = (event.currentTarget as HTMLElement).getBoundingClientRect();
    // The keyboard has no position, so it moves on by ten seconds.
    const next = event.detail === 0 ? second + 10 : ((event.clientX - left) / width) * seconds;
    seek(Math.min(seconds, Math.max(0, next)));
  };
  return (
    <>
      <button type="button" aria-label="Seek" class={css.wave} onClick={tap}>
        <svg viewBox={`0 0 ${BARS} 76`} preserveAspectRatio="none" aria-hidden="true">
          <linearGradient id="played-wave" x2="0" y2="1">
            <stop stop-color="#ff8a1f" />
            <stop offset="1" stop-color="#ff2a00" />
          </linearGradient>
          <path d={shapeOf(heights, 0, played)} fill="url(#played-wave)" />
          <path d={shapeOf(heights, played, BARS)} fill="#fff" opacity="0.42" />
          <path d={reflection(heights, 0, played)} fill="#ff5a00" opacity="0.45" />
          <path d={reflection(heights, played, BARS)} fill="#fff" opacity="0.16" />
        </svg>
        <i class={css.head} style={{ left: `${(100 * second) / seconds}%` }} />
      </button>
      <p class="mt-1 flex justify-between text-[13px]">
        <b class="text-[#ff7a2e]">{asTime(second)}</b>
        <span>-{asTime(seconds - second)}</span>
      </p>
    </>
  );
}

const reflection = (heights: readonly number[], from: number, to: number): string =>
  heights
    .slice(from, to)
    .map((height, place) => `M${from + place + 0.15} ${HEIGHT + 2}h.7v${Math.min(18, mirrorOf(height))}h-.7z`)
    .join('');
