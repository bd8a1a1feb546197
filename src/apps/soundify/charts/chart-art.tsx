import type { ComponentChildren } from 'preact';
import type { Chart } from './charts.data';
import css from './charts.module.css';

interface ChartArtProps {
  of: Pick<Chart, 'picture' | 'accent'>;
  children: ComponentChildren;
}

/** The sleeve of a chart: a picture under the colour of its market, and big words. */
export const ChartArt = ({ of: { picture, accent }, children }: ChartArtProps) => (
  <span class={css.art} style={{ '--accent': accent }}>
    <img src={picture} alt="" loading="lazy" decoding="async" draggable={false} />
    <SoundifyMark />
    {children}
  </span>
);

export const SoundifyMark = () => (
  <span aria-hidden="true" class={css.mark}>
    S
  </span>
);
