import type { ComponentChildren } from 'preact';
import type { Chart } from './charts.data';
import css from './charts.module.css';

interface ChartArtProps {
  of: Pick<Chart, 'picture' | 'accent'>;
  children: ComponentChildren;
}

/** The cover of a chart: a picture in the colour of its country, with large words. */
export const ChartArt = ({ of: { picture, accent }, children }: ChartArtProps) => (
  <span class={css.art} style={{ '--accent': accent }}>
    <img class="fills-frame" src={picture} alt="" loading="lazy" decoding="async" draggable={false} />
    <SoundifyMark />
    {children}
  </span>
);

export const SoundifyMark = () => (
  <span aria-hidden="true" class={css.mark}>
    S
  </span>
);
