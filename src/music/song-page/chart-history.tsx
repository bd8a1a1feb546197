import { useLayoutEffect, useRef } from 'preact/hooks';
import { Section } from '../../ui/section';
import type { ChartRunFacts } from '../analytics/figures/song-chart';
import css from './song-page.module.css';

const SHOWN = 16;

/** The song's latest weeks on the Hot 100. Taller columns mean better ranks. */
export function ChartHistory({ run, peak, now }: ChartRunFacts) {
  const shelf = useRef<HTMLOListElement>(null);
  useLayoutEffect(() => {
    // Scroll to the latest week.
    if (shelf.current) shelf.current.scrollLeft = shelf.current.scrollWidth;
  }, [run.length]);
  return (
    <Section label="Hot 100" title="Chart history" aside={now === null ? 'Off chart' : `Now #${now}`}>
      {run.length === 0 ? (
        <p class="card small text-[13px]">This song has no Hot 100 chart entry yet.</p>
      ) : (
        <ol ref={shelf} class={`side-scroll ${css.run}`}>
          {run.slice(-SHOWN).map(({ week, rank }) => (
            <li key={week} class={css.week}>
              <span class={css.column} data-peak={rank === peak} style={{ '--height': heightOf(rank) }} />
              <b class={`figure text-[14px] ${rank === 1 ? 'text-gold' : ''}`}>#{rank}</b>
              <span class="small whitespace-nowrap text-label text-ink-3">WK {week}</span>
            </li>
          ))}
        </ol>
      )}
    </Section>
  );
}

/** A logarithmic scale: from 100 to 10 is as far as from 10 to 1. */
const heightOf = (rank: number): number => Math.max(0, 1 - Math.log10(rank) / 2);
