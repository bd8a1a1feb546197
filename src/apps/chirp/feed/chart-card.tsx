import { isDataImage } from '../../../core/images/picture';
import type { ChartCardRow, ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { chartCover, TOTAL_CHART_IMAGES } from '../../../data/pictures';
import { Cover } from '../../../ui/cover';
import css from './chart-card.module.css';
import { chartOf } from './chart-of';

const CHARTS = {
  hot100: { label: 'HOT 100', seal: '100', foot: 'Songs ranked by weekly performance', accent: '#9bf06b' },
  top200: { label: 'BILLBOARD 200', seal: '200', foot: 'Albums ranked by weekly units', accent: '#79b9ff' },
};

/** The top five of the week, as the chart accounts print them. */
export function ChartCard({ post }: { post: ChirpPost }) {
  const chart = chartOf(post);
  if (!chart) return null;
  const { label, seal, foot, accent } = CHARTS[chart.name];
  return (
    <section aria-label={label} class={`chirp-chart-card ${css.card}`} style={{ '--chart-accent': accent }}>
      <header class={css.head}>
        <div>
          <p>THE OFFICIAL WEEKLY CHART</p>
          <h3>{label}</h3>
          <p>Week {post.week || state.week}</p>
        </div>
        <span class={css.seal}>{seal}</span>
      </header>
      <ol>
        {chart.rows.slice(0, 5).map((row, index) => (
          <Row key={index} row={row} place={index + 1} />
        ))}
      </ol>
      <footer class={css.foot}>
        {foot} <span aria-hidden="true">›</span>
      </footer>
    </section>
  );
}

function Row({ row, place }: { row: ChartCardRow; place: number }) {
  const { title, artist, isPlayer, lastRank } = row;
  const picture = pictureOf(row);
  return (
    <li class={`${css.row} ${isPlayer ? `is-player ${css.mine}` : ''}`}>
      <b>{place}</b>
      {picture ? <Cover src={picture} size={36} /> : <span class={css.note}>♫</span>}
      <span class="min-w-0">
        <span class="block truncate font-extrabold">{title || 'Untitled'}</span>
        <span class={`block truncate ${css.artist}`}>{artist || 'Unknown artist'}</span>
      </span>
      <Movement place={place} before={lastRank} />
    </li>
  );
}

function Movement({ place, before }: { place: number; before: number | null }) {
  if (!before || before < 0) return <em class={css.fresh}>NEW</em>;
  if (before > place) return <em class={css.up}>▲ {before - place}</em>;
  return before < place ? <em class={css.down}>▼ {place - before}</em> : <em>—</em>;
}

/** Others never chart with a face or a cover that is the player's: they get one that comes with the game. */
function pictureOf({ title, artist, isPlayer, cover }: ChartCardRow): string | null {
  if (!cover || isPlayer) return cover || null;
  const isOwn = [...state.songs, ...state.projects].some(({ coverArt }) => coverArt === cover);
  return isOwn || isDataImage(cover) ? stockCover(`${artist}:${title}`) : cover;
}

function stockCover(text: string): string {
  const hash = [...text].reduce((sum, letter) => (Math.imul(sum, 31) + letter.charCodeAt(0)) >>> 0, 7);
  return chartCover((hash % TOTAL_CHART_IMAGES) + 1);
}
