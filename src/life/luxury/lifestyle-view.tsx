import { formatCompact } from '../../core/format';
import { state } from '../../core/state';
import { Icon } from '../../ui/icon';
import { ScreenHeader } from '../../ui/screen-header';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { useLive } from '../../ui/use-live';
import { CATEGORIES, currentLifestyleTab, type LifestyleTab } from './categories';
import css from './luxury.module.css';
import { Portfolio } from './portfolio';
import { Showroom } from './showroom';

const TABS = [
  ...CATEGORIES.map(({ type, name, icon }) => [type, name, icon] as const),
  ['assets', 'Portfolio', 'gem'] as const,
];

const LAMPS: Record<LifestyleTab, string> = {
  vehicle: '#a855f7',
  airplane: '#3b82f6',
  house: '#f59e0b',
  assets: '#ffd770',
};

export function LifestyleView() {
  const tab = useLive(currentLifestyleTab);
  const category = CATEGORIES.find(({ type }) => type === tab);
  return (
    <div class={`flex h-full flex-col ${css.room}`} style={{ '--lamp': LAMPS[tab] }}>
      <ScreenHeader
        title="Luxury"
        trailing={
          <span class="rounded-full bg-riser px-2.5 py-1.5 font-bold text-ink">
            <Icon name="wallet" /> ${formatCompact(state.cash)}
          </span>
        }
      />
      <div class="px-edge">
        <SegmentedTabs
          label="Luxury"
          tabs={TABS}
          current={tab}
          onChange={(next) => currentLifestyleTab.set(next)}
        />
      </div>
      <div
        key={tab}
        // biome-ignore lint/a11y/noNoninteractiveTabindex: who can't buy anything scrolls with keys all the same.
        tabIndex={0}
        class="-outline-offset-2 min-h-0 flex-1 overflow-y-auto overscroll-contain px-edge pb-[max(env(safe-area-inset-bottom),24px)]"
      >
        {category ? <Showroom category={category} /> : <Portfolio />}
      </div>
    </div>
  );
}
