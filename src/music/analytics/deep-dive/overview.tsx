/*
 * Draws the overview tab from figures that are already worked out. `metricCards` builds the cards
 * in a fixed order and `Overview` then drops those the player turned off, so the settings decide
 * which cards appear but not their order. The panel on era health doesn't depend on these
 * settings.
 */
import { counted } from '../../../common/counted';
import { formatCompact, formatMoney } from '../../../core/format';
import { Figure } from '../../../ui/figure';
import { Icon } from '../../../ui/icon';
import { ProgressBar } from '../../../ui/progress-bar';
import { TileLabel } from '../../../ui/tile-label';
import css from './deep-dive.module.css';
import type { DeepDiveFigures } from './figures';
import { Panel } from './panel';
import type { Metric } from './preferences';

/**
 * The `charts` card names a track, so it gets wrapping text that follows the title's own
 * direction; the other cards show short figures in large type. For the hopeful sentence, half of
 * the tracks, rounded up, must be rising: 3 of 5, or 2 of 4.
 */
export function Overview({ figures, shown }: { figures: DeepDiveFigures; shown: Record<Metric, boolean> }) {
  const { quality, rising, ranked } = figures;
  return (
    <>
      <div class="grid grid-cols-2 gap-2">
        {metricCards(figures)
          .filter(({ metric }) => shown[metric])
          .map(({ metric, icon, label, figure, note }) => (
            <article key={metric} class={css.panel}>
              <Icon name={icon} class={css.accent} />
              <p class="mt-2.5">
                <TileLabel>{label}</TileLabel>
              </p>
              {metric === 'charts' ? (
                <p dir="auto" class="title my-1 line-clamp-2 break-words text-[16px]">
                  {figure}
                </p>
              ) : (
                <Figure size={23} class="mt-2 mb-1.5">
                  {figure}
                </Figure>
              )}
              <p class="small">{note}</p>
            </article>
          ))}
      </div>
      <Panel title="Era health" aside={<b class={css.accent}>{quality}/100</b>}>
        <ProgressBar value={quality / 100} label="Era health" colour="var(--accent)" />
        <p class="small mt-3">
          {rising >= Math.ceil(ranked.length / 2)
            ? 'This era still has strong forward momentum.'
            : 'The era is settling; another single or promotion could lift it.'}
        </p>
      </Panel>
    </>
  );
}

interface MetricCard {
  /**
   * Links the card to the player's switch and serves as its list key, so no two cards may share
   * one.
   */
  metric: Metric;
  icon: string;
  /**
   * The customizer takes its names from `METRICS` instead, so Momentum here is called Growth
   * signal there.
   */
  label: string;
  figure: string;
  note: string;
}

function metricCards(figures: DeepDiveFigures): MetricCard[] {
  const { streams, weekly, perDay, earnings, listeners, rising, ranked } = figures;
  // The ranking puts the most streamed track first. Without tracks this is undefined, and the last
  // card shows a dash.
  const best = ranked[0];
  return [
    {
      metric: 'streams',
      icon: 'headphones',
      label: 'Total streams',
      figure: formatCompact(streams),
      note: counted(ranked.length, 'track'),
    },
    {
      metric: 'weekly',
      icon: 'calendar-week',
      label: 'This week',
      figure: formatCompact(weekly),
      note: `${formatCompact(perDay)}/day`,
    },
    {
      metric: 'earnings',
      icon: 'sack-dollar',
      label: 'Revenue',
      figure: formatMoney(earnings),
      note: 'All-time estimate',
    },
    {
      metric: 'listeners',
      icon: 'users',
      label: 'Listeners',
      figure: formatCompact(listeners),
      note: 'Estimated active audience',
    },
    {
      metric: 'growth',
      icon: 'arrow-trend-up',
      label: 'Momentum',
      figure: `${rising}/${ranked.length}`,
      note: rising > 0 ? 'tracks are rising' : 'catalog is steady',
    },
    {
      metric: 'charts',
      icon: 'trophy',
      label: 'Best track',
      figure: best?.title ?? '—',
      note: best ? `${formatCompact(best.streams)} streams` : 'No chart data',
    },
  ];
}
