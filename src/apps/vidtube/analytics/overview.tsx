/*
 * Draws the first tab of the analytics: a grid of figures, the chart of weekly views and the card
 * for the badge. The large figures are summed over the videos that the career holds now, while the
 * weekly changes below them come from the stored history. The chart is exported because the tab
 * with all charts shows it too.
 */
import type { ComponentChildren } from 'preact';
import { subscribersShown } from '../../../common/video-channel';
import { formatCompact, formatMoney, moneyChange } from '../../../core/format';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { Change } from '../../../ui/change';
import { Figure } from '../../../ui/figure';
import { Icon } from '../../../ui/icon';
import { TileLabel } from '../../../ui/tile-label';
import { channelFigures, RPM, weeklyGains } from './figures';
import { VerificationCard } from './verification-card';
import { WeekBars } from './week-bars';

export function Overview() {
  const { views, videos, revenue, monetized, average, hours } = channelFigures();
  // Takes the newest gain: totals of 500 and then 900 give 400. With a single stored week its
  // whole total counts, and with none `at(-1)` finds nothing and the change is 0.
  const lastWeek = (of: 'views' | 'revenue') => weeklyGains(of).at(-1)?.value ?? 0;
  return (
    <>
      <div class="grid grid-cols-2 gap-2">
        <Tile icon="eye" colour="var(--app)" label="Total Views" figure={formatCompact(views)}>
          <Change by={lastWeek('views')} /> last week
        </Tile>
        <Tile icon="users" colour="#4ade80" label="Subscribers" figure={formatCompact(subscribersShown())}>
          {ofFans()}
        </Tile>
        <Tile icon="dollar-sign" colour="#f5b83d" label="Est. Revenue" figure={formatMoney(revenue)}>
          <Change by={lastWeek('revenue')} format={moneyChange} /> last week
        </Tile>
        <Tile icon="video" colour="#60a5fa" label="Videos" figure={String(videos)}>
          on your channel
        </Tile>
        <Tile icon="clock" colour="#a78bfa" label="Watch Hours" figure={`${formatCompact(hours)}h`}>
          3.2 minutes a view
        </Tile>
        <Tile icon="coins" colour="#fb923c" label="RPM" figure={`$${RPM.toFixed(2)}`}>
          VidTube average
        </Tile>
        <Tile icon="chart-line" colour="#38bdf8" label="Avg Views" figure={formatCompact(average)}>
          a video
        </Tile>
        <Tile
          icon="rectangle-ad"
          colour="#a3e635"
          label={inSense('Monetized', 'of videos')}
          figure={`${monetized}/${videos}`}
        >
          videos with ads
        </Tile>
      </div>
      <div class="mt-2">
        <WeeklyViews />
      </div>
      <VerificationCard />
    </>
  );
}

interface TileProps {
  icon: string;
  colour: string;
  label: string;
  /**
   * Already formatted, because the tiles mix counts, money, hours and pairs such as "3/7".
   */
  figure: string;
  /** A few words that explain the figure. */
  children: ComponentChildren;
}

/**
 * The colour goes to the icon and the figure, not to the label or the words below. `min-w-0` lets
 * the tile and its label become narrower than their content, which grid and flex items refuse by
 * default.
 */
const Tile = ({ icon, colour, label, figure, children }: TileProps) => (
  <div class="min-w-0 rounded-tile border border-line bg-stage p-3">
    <span class="flex items-center gap-1.5">
      <span class="text-[11px]" style={{ color: colour }}>
        <Icon name={icon} />
      </span>
      <span class="min-w-0 flex-1">
        <TileLabel>{label}</TileLabel>
      </span>
    </span>
    <span style={{ color: colour }}>
      <Figure size={23} class="mt-2 mb-1">
        {figure}
      </Figure>
    </span>
    <span class="small">{children}</span>
  </div>
);

function ofFans(): string {
  // 150,000 subscribers and 600,000 fans give 25. `Math.max` prevents a division by zero: without
  // fans, 3 subscribers give 300 and so the words for more than 100. The comparison comes after
  // rounding, so 1,004 subscribers to 1,000 fans still read "100% of your fans".
  const percent = Math.round((100 * subscribersShown()) / Math.max(1, state.fans));
  return percent > 100 ? 'more than all your fans' : `${percent}% of your fans`;
}

/**
 * Has one bar fewer than there are weeks, except when only one week is stored.
 */
export const WeeklyViews = () => (
  <WeekBars
    title="Weekly Views"
    points={weeklyGains('views')}
    colour="var(--app)"
    write={(views) => `${formatCompact(views)} views`}
  />
);
