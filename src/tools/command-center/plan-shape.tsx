/*
 * Draws the figures of a plan in words and, below them, a group of bars for each album. The bars
 * are hidden from screen readers, which get the same figures from the text. Their heights are only
 * a picture, since recordSongs draws the real qualities later.
 */
import { seeded } from '../../core/chance';
import { sentence } from '../../i18n/sentence';
import { counted } from '../../music/catalog/counted';
import { Figure } from '../../ui/figure';
import css from './center.module.css';
import { albumsIn, type BatchPlan, songsIn } from './plan';

/** The plan at a glance: a bar for each song, as high as the song may be good. */
export function PlanShape({ of: planned }: { of: BatchPlan }) {
  const { mode, type, albums, per, genre, low, high, promo } = planned;
  // Standalone songs belong to no album, so they share a single group that holds all of them.
  const records = albumsIn(planned) || 1;
  const each = mode === 'albums' ? per : songsIn(planned);
  // Each height lies between low and high: from 60 to 90, a draw of 0.5 gives 75%. The seed is
  // made of the places of record and track, so that a bar does not jump whenever the plan is drawn
  // again.
  return (
    <section class="card overflow-hidden" aria-label="The plan">
      <Figure size={30}>
        {mode === 'albums'
          ? `${albums} ${type}${albums > 1 ? 's' : ''}`
          : counted(songsIn(planned), 'standalone song')}
      </Figure>
      <p class="small mt-1.5">
        {mode === 'albums' && (
          <span class="block">
            {albums > 1
              ? sentence`${per} tracks each · ${songsIn(planned)} total new songs`
              : counted(per, 'track')}
          </span>
        )}
        {genre} · {low === high ? sentence`quality ${low}` : sentence`quality ${low}–${high}`} ·{' '}
        {promo === 'None' ? 'no promotion' : sentence`${promo} promotion`}
      </p>
      <div aria-hidden="true" class={css.records}>
        {Array.from({ length: records }, (_, record) => (
          <div key={record} class={css.record}>
            {Array.from({ length: each }, (_, track) => (
              <i key={track} style={{ height: `${low + (high - low) * seeded(`${record} ${track}`)()}%` }} />
            ))}
          </div>
        ))}
      </div>
    </section>
  );
}
