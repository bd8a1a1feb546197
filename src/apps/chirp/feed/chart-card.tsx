/*
 * Draws chart rows as a card with a header, a numbered list and a footer. The chart's name selects
 * the wording and accent colour, while the position in the list gives the number shown and the
 * movement since last week.
 */
import type { ChartCardRow } from '../../../core/record/chirp';
import { Cover } from '../../../ui/cover';
import style from './chart-card.module.css';
import { type ChartCard as Chart, coverOnCard } from './shown-chart';

/**
 * Keyed by the chart names that a post can carry. A new chart name needs an entry here, or taking
 * its fields apart in ChartCard throws.
 */
const LOOKS = {
  hot100: { name: 'HOT 100', seal: '100', accent: '#9bf06b', rule: 'Songs ranked by weekly performance' },
  top200: { name: 'TALLY 200', seal: '200', accent: '#79b9ff', rule: 'Albums ranked by weekly units' },
};

/** The top of a printed chart, inside a post. */
export function ChartCard({ chart, week, rows }: Chart) {
  // The accent goes to the stylesheet as a custom property, so the rules there needn't know which
  // chart is drawn.
  const { name, seal, accent, rule } = LOOKS[chart];
  return (
    <section
      class={`chirp-chart-card ${style.card}`}
      style={{ '--chart-accent': accent }}
      aria-label={`${name}, week ${week}`}
    >
      <header class={style.head}>
        <small>THE OFFICIAL WEEKLY CHART</small>
        <b>{name}</b>
        <span>Week {week}</span>
        <i aria-hidden="true">{seal}</i>
      </header>
      <ol>
        {rows.map((row, place) => (
          <li key={row.rank} class={`${style.row} ${row.isPlayer ? `is-player ${style.mine}` : ''}`}>
            <b class={style.place}>{place + 1}</b>
            <Picture cover={coverOnCard(row, chart)} />
            <span class={style.work}>
              <b dir="auto">{row.title || 'Untitled'}</b>
              <small>{row.artist || 'Unknown artist'}</small>
            </span>
            <Move {...row} place={place + 1} />
          </li>
        ))}
      </ol>
      <footer class={style.foot}>
        {rule} <span aria-hidden="true">›</span>
      </footer>
    </section>
  );
}

/**
 * Keeps the place of the cover filled with a note sign if there is none, whether that is null,
 * undefined or an empty string.
 */
const Picture = ({ cover }: { cover: string | null | undefined }) =>
  cover ? <Cover src={cover} size={40} /> : <span class={style.noCover}>♫</span>;

/**
 * Compares last week's rank with the place now, where a smaller number is better. From 5 to 2
 * gives "▲ 3", from 1 to 4 gives "▼ 3".
 */
function Move({ lastRank, place }: Pick<ChartCardRow, 'lastRank'> & { place: number }) {
  // A missing rank, 0 or a negative one counts as not charted before. This has to come first, or
  // the subtraction below would work on such a value.
  if (!lastRank || lastRank < 1) return <span class={style.new}>NEW</span>;
  if (lastRank === place) return <span class={style.same}>—</span>;
  return lastRank > place ? (
    <span class={style.up}>▲ {lastRank - place}</span>
  ) : (
    <span class={style.down}>▼ {place - lastRank}</span>
  );
}
