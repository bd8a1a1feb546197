import { seeded } from '../../core/chance';
import { formatCompact, formatMoney } from '../../core/format';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { closeBottomSheet } from '../../shell/overlays/sheet';
import { Avatar } from '../../ui/avatar';
import { CloseButton } from '../../ui/close-button';
import { FactList } from '../../ui/fact-list';
import css from './forbs.module.css';
import { portraitOf, type RichListEntry } from './rich-list';
import { Trend } from './trend';
import { WealthLine } from './wealth-line';

interface PersonSheetProps {
  entry: RichListEntry;
  place: number;
}

/** What the magazine knows about somebody on the list. */
export function PersonSheet({ entry, place }: PersonSheetProps) {
  const { name, pic, netWorth, change } = entry;
  const { age, country, source, streams, bio } = portraitOf(entry);
  return (
    <div class={`px-edge pb-[max(env(safe-area-inset-bottom),24px)] ${css.sheet}`}>
      <header class="flex items-start gap-3 border-black border-b-2 pb-3">
        <b class={`${css.serif} text-[30px] text-ink-3`}>{place}</b>
        <h2 dir="auto" class={`${css.serif} min-w-0 flex-1 text-[30px]`}>
          {name}
        </h2>
        <CloseButton label="Close" onClick={closeBottomSheet} />
      </header>
      <div class="mt-4 flex items-center gap-4">
        <Avatar name={name} picture={pic} size={120} square />
        <div class="min-w-0">
          <p class={css.spaced}>Net Worth</p>
          <p class={`${css.serif} mt-1 text-[32px]`}>{formatMoney(netWorth)}</p>
          <p class="small mt-1">
            <Trend change={change} /> {change > 0 ? 'Up' : change < 0 ? 'Down' : 'Unchanged'} this week
          </p>
        </div>
      </div>
      <FactList
        class="mt-4"
        facts={[
          ['Age', age],
          [inSense('Country', 'nation'), country],
          [inSense('Source', 'of wealth'), source],
          ['Total Streams', formatCompact(streams)],
        ]}
      />
      <p class="mt-4 text-[15px] leading-relaxed">{bio}</p>
      <h3 class={`${css.serif} mt-6 text-[20px]`}>Corvanta Wealth History</h3>
      <p class="small mt-1">Our editors' estimate.</p>
      <WealthLine values={lastMonths(entry)} />
    </div>
  );
}

const POINTS = 7;

/** An estimate of the last months, which ends near today's fortune. It stays the same for a week. */
function lastMonths({ name, netWorth }: RichListEntry): number[] {
  const luck = seeded(`${name} ${state.week}`);
  return Array.from({ length: POINTS }, (_, place) =>
    Math.max(0, netWorth * (1 - (POINTS - 1 - place) * 0.12 + (luck() - 0.5) * 0.05)),
  );
}
