/*
 * Draws the luxury shop: the cash in hand, the tabs and, below them, either a showroom or the
 * portfolio. The open tab lives in `currentLifestyleTab`. Choosing another one sets it there, and
 * `useLive` brings the new value back into the view.
 */
import { formatMoney } from '../../core/format';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { Icon } from '../../ui/icon';
import { Page } from '../../ui/page';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { useLive } from '../../ui/use-live';
import { CATEGORIES, currentLifestyleTab, type LifestyleTab } from './categories';
import css from './luxury.module.css';
import { Portfolio } from './portfolio';
import { Showroom } from './showroom';

/**
 * A function, so that `inSense` runs at each drawing and not once at import.
 */
const tabs = () => [
  ...CATEGORIES.map(({ type, name, icon }) => [type, name, icon] as const),
  ['assets', inSense('Portfolio', 'luxury'), 'gem'] as const,
];

/**
 * The accent colour of the room, passed to the styles as `--lamp`. The `Record` type makes a new
 * tab without a colour a compile error.
 */
const LAMPS: Record<LifestyleTab, string> = {
  vehicle: '#a855f7',
  airplane: '#3b82f6',
  house: '#f59e0b',
  assets: '#ffd770',
};

export function LifestyleView() {
  const tab = useLive(currentLifestyleTab);
  // Undefined on the 'assets' tab, and that is what selects the portfolio below.
  const category = CATEGORIES.find(({ type }) => type === tab);
  return (
    <div class={css.room} style={{ '--lamp': LAMPS[tab] }}>
      <Page
        title="Luxury"
        trailing={
          <span class="rounded-full bg-riser px-2.5 py-1.5 font-bold text-ink">
            <Icon name="wallet" /> {formatMoney(state.cash)}
          </span>
        }
        top={
          <SegmentedTabs
            label="Luxury"
            tabs={tabs()}
            current={tab}
            onChange={(next) => currentLifestyleTab.set(next)}
          />
        }
        list={tab}
      >
        {category ? <Showroom category={category} /> : <Portfolio />}
      </Page>
    </div>
  );
}
