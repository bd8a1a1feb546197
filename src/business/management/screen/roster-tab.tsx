/*
 * Lists the managers for hire, filtered by tier and by the shared search. Both filters live
 * outside the component, so the chips and the search field of ManagementView act on the same list.
 * A card leads to the contract page by the manager's id, and nothing is hired or paid here. Above
 * the list, LastWords repeats the newest entry of the activity log.
 */
import { formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { inBothLanguages, inLanguage, inSense } from '../../../i18n/in-language';
import { Chip } from '../../../ui/chip';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { SectionTitle } from '../../../ui/section-title';
import { useLive } from '../../../ui/use-live';
import { ManagerMark } from '../manager-face';
import { type ManagerProfile, ROSTER, TIERS, type Tier } from '../roster';
import { NothingFound } from './pieces';
import { isFound, managementSearch, tierFilter } from './shown';

/**
 * The value 0 stands for all tiers. ofTier relies on it being falsy, so a real tier must not use
 * it.
 */
const FILTERS: readonly (readonly [Tier | 0, string])[] = [
  [0, 'All'],
  [1, 'Tier 1'],
  [2, 'Tier 2'],
  [3, 'Tier 3'],
];
/**
 * The visible height of a card in pixels. A row is 10 taller, 272, and the card subtracts the same
 * 10 from its height, which leaves the gap between cards. The two tens must change together.
 */
const CARD = 262;

const ofTier = (tier: Tier | 0) => ROSTER.filter((manager) => !tier || manager.tier === tier);

/** All managers who can be hired. */
export function RosterTab() {
  const tier = useLive(tierFilter);
  const query = useLive(managementSearch);
  // A manager must pass both filters. The chips count with ofTier alone, so their numbers stay the
  // same while the player types.
  const found = ofTier(tier).filter((manager) => isFound(...termsOf(manager)));
  // The message for no matches needs a query. If a tier had no managers and nothing was typed, the
  // list would simply be empty. The number beside the title is that of the whole roster, whatever
  // the filters say.
  return (
    <>
      <fieldset aria-label="Filter managers by tier" class="side-scroll">
        {FILTERS.map(([value, name]) => (
          <Chip key={value} isOn={value === tier} onClick={() => tierFilter.set(value)}>
            {inSense(name, 'of people')} <span class="pl-1 opacity-80">{ofTier(value).length}</span>
          </Chip>
        ))}
      </fieldset>
      <SectionTitle title="Managers" aside={`${ROSTER.length} AVAILABLE`} />
      <p class="small mb-3">
        One manager at a time. Contracts renew every four game weeks; you approve the first payment.
      </p>
      <LastWords />
      {query && found.length === 0 ? (
        <NothingFound />
      ) : (
        <LongList
          items={found}
          rowHeight={CARD + 10}
          grows={0.85}
          keyOf={({ id }) => id}
          label="Managers"
          row={(manager) => <ManagerCard manager={manager} />}
        />
      )}
    </>
  );
}

/**
 * The name is searched as written, while the role and the capabilities go through inBothLanguages.
 * Salary and tier number are not among the terms.
 */
const termsOf = ({ name, tier }: ManagerProfile): readonly string[] => [
  name,
  ...[TIERS[tier].role, ...TIERS[tier].capabilities].map(inBothLanguages),
];

/** Explains why the last manager left. */
function LastWords() {
  // Takes the first entry because the log runs from the latest to the oldest. It is shown whatever
  // it is about, and a player without any entries sees no box.
  const last = state.management.activity[0];
  if (!last) return null;
  return (
    <p class="mb-3 flex gap-3 rounded-tile bg-riser p-3 text-[13px] text-ink-2">
      <Icon name="clock-rotate-left" class="pt-0.5" />
      <span>
        <b class="text-ink">Week {last.week}</b> · {last.text}
      </span>
    </p>
  );
}

/**
 * Takes its height from the row of LongList, so the content has to fit: long names are cut off and
 * the button is pushed to the bottom edge.
 */
function ManagerCard({ manager }: { manager: ManagerProfile }) {
  const { id, name, tier, salary, lift } = manager;
  const { role, capabilities, name: tierName } = TIERS[tier];
  // The salary is marked as short only when it exceeds the cash, so an exact match counts as
  // affordable, as in ContractView. The mark changes the colour alone, and the contract can still
  // be opened. The lift is rounded here: 12.4 shows as 12.
  return (
    <article class="card flex h-[calc(100%-10px)] flex-col overflow-hidden">
      <div class="flex items-center gap-3">
        <ManagerMark of={manager} size={42} />
        <div class="min-w-0 flex-1">
          <h3 class="truncate font-[700] text-[17px] leading-tight large-text:whitespace-normal">{name}</h3>
          <p class="small truncate large-text:whitespace-normal">{role}</p>
        </div>
        <span class="label shrink-0 self-start pt-1">TIER {tier}</span>
      </div>
      <div class="mt-3.5 grid grid-cols-[minmax(max-content,1.25fr)_1fr_1fr] gap-3">
        <Fact label="Tier" value={inLanguage(tierName)} />
        <Fact label="Per month" value={formatMoney(salary)} isShort={salary > state.cash} />
        <Fact label="Campaign lift" value={String(Math.round(lift))} />
      </div>
      {/* Hidden with large text, because the contract lists them, too. */}
      <ul class="small mt-3 grid gap-[3px] large-text:hidden">
        {capabilities.map((capability) => (
          <li key={capability} class="flex items-center gap-2">
            <Icon name="check" class="text-[10px] text-violet-light" />
            <span class="truncate">{capability}</span>
          </li>
        ))}
      </ul>
      <button
        type="button"
        class="finger mt-auto min-h-10 w-full rounded-full bg-violet-soft px-3 py-2 font-[680] text-[13px] text-violet-pale active:opacity-60"
        onClick={() => open('manager-contract', { id })}
      >
        Review contract
      </button>
    </article>
  );
}

const Fact = ({ label, value, isShort }: { label: string; value: string; isShort?: boolean }) => (
  <div>
    <p class="small text-[11px]">{label}</p>
    <p class={`figure mt-1 text-[17px] ${isShort ? 'text-ink-3' : ''}`}>{value}</p>
  </div>
);
