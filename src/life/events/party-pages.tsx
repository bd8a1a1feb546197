/*
 * Draws the two pages of a hosted party: the planner before it and the summary after it. Each
 * choice in the planner writes a new party to planned, from which the price and the pressed
 * buttons follow. The button in the bill calls executeHostedEvent, which pays, settles the night,
 * clears planned and fills given. The summary shows that result until its button clears given
 * again.
 */
import { whyNotPay } from '../../common/price';
import { formatCompact, formatMoney } from '../../core/format';
import { sentence } from '../../i18n/sentence';
import { Chip } from '../../ui/chip';
import { FactList } from '../../ui/fact-list';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { ScreenHeader } from '../../ui/screen-header';
import { SectionTitle } from '../../ui/section-title';
import css from './events.module.css';
import {
  executeHostedEvent,
  extrasCost,
  given,
  type Party,
  partyPrice,
  planned,
  type PartyResult as Result,
} from './party';
import { EXTRAS, type Extra, GUESTS, THEMES } from './party.data';
import { hubTab } from './record';

/** Who comes, how it looks and what it costs. */
export function Planner({ party }: { party: Party }) {
  const { venue, guestList, theme, extras } = party;
  // Stores a copy with the changes laid over the party that was passed in, so that object itself
  // is never altered. The fields left out of changes keep their values.
  const change = (changes: Partial<Party>) => planned.set({ ...party, ...changes });
  // Adds or removes by id: 'dj' turns ['dj', 'media'] into ['media'], and 'openbar' turns it into
  // ['dj', 'media', 'openbar']. The order of clicking has no effect on cost or buzz, because
  // party.ts looks the ids up in EXTRAS.
  const toggle = (id: Extra['id']) =>
    change({ extras: extras.includes(id) ? extras.filter((each) => each !== id) : [...extras, id] });
  return (
    <div id="events-content" class="flex h-full flex-col large-text:block large-text:overflow-y-auto">
      <ScreenHeader
        title={
          <>
            <span class="small block">Hosting at</span> {venue.name}
          </>
        }
      />
      <div class="min-h-0 flex-1 overflow-y-auto px-edge pb-4">
        <img src={venue.img} alt="" class={css.place} draggable={false} />
        <SectionTitle title="Guest Strategy" aside="Affects buzz & revenue" />
        <div class="grid grid-cols-3 gap-2">
          {GUESTS.map(({ id, name, line }) => (
            <button
              key={id}
              type="button"
              aria-pressed={id === guestList}
              class={css.option}
              onClick={() => change({ guestList: id })}
            >
              <b class="block text-[14px]">{name}</b>
              <span class="small">{line}</span>
            </button>
          ))}
        </div>
        <SectionTitle title="Event Theme" />
        <div class="flex flex-wrap gap-2">
          {THEMES.map(([id, name]) => (
            <Chip key={id} isOn={id === theme} onClick={() => change({ theme: id })}>
              {name}
            </Chip>
          ))}
        </div>
        <SectionTitle title="Add-Ons" aside="Optional upgrades" />
        <div class="grid gap-2">
          {EXTRAS.map((extra) => (
            <AddOn
              key={extra.id}
              extra={extra}
              isOn={extras.includes(extra.id)}
              onClick={() => toggle(extra.id)}
            />
          ))}
        </div>
        <div class="mt-5">
          <FactList
            facts={[
              ['Venue Fee', formatMoney(venue.cost)],
              ['Extras', formatMoney(extrasCost(party))],
              ['Total', formatMoney(partyPrice(party).cash)],
            ]}
          />
        </div>
        <p class="small mt-3">
          Base buzz reward: <b class="text-ink">+{formatCompact(venue.buzzGain)}</b> (scales with add-ons)
        </p>
      </div>
      <Bill party={party} />
    </div>
  );
}

/**
 * The button keeps no state: isOn is worked out from party.extras, and a click goes back to toggle
 * in the planner.
 */
interface AddOnProps {
  extra: Extra;
  isOn: boolean;
  onClick: () => void;
}

function AddOn({ extra: { name, line, cost, tag }, isOn, onClick }: AddOnProps) {
  return (
    <button type="button" aria-pressed={isOn} class={`${css.option} ${css.extra}`} onClick={onClick}>
      <span class="min-w-0 flex-1">
        <b class="block">{name}</b>
        <span class="small">{line}</span>
      </span>
      <span class="shrink-0 text-end">
        <b class="block">{formatMoney(cost)}</b>
        <span class="small">{tag}</span>
      </span>
    </button>
  );
}

function Bill({ party }: { party: Party }) {
  // The same function prices the actual payment, so the budget shown, the obstacle on the button
  // and the charge rest on one sum. A club with a DJ comes to 5,000 + 500 = 5,500 dollars, and the
  // price also asks for 20 energy.
  const price = partyPrice(party);
  // executeHostedEvent gets no party from here but reads planned itself, so the party that is
  // drawn has to be the planned one.
  return (
    <footer class={css.bill}>
      <p class="mb-3 flex items-baseline justify-between">
        <span class="small">Budget</span>
        <b class="figure text-[21px]">{formatMoney(price.cash)}</b>
      </p>
      <MainButton onClick={executeHostedEvent} obstacle={whyNotPay(price)}>
        Send Invites
      </MainButton>
    </footer>
  );
}

export function PartyResult({ party, buzz, fans, door }: Result) {
  // Chooses the tab before the result goes away, so the hub opens on the memories, where
  // executeHostedEvent has already entered this party.
  const leave = () => {
    hubTab.set('history');
    given.set(null);
  };
  // Spending is worked out again from the party and shown as a negative sum, without taking off
  // the door money. The fourth tile appears just when guests paid: a fans-only mansion with 300
  // fans lets in 50 at 20 dollars and shows a door of 1,000. The const assertion keeps each tile a
  // pair of label and figure.
  const tiles = [
    ['Buzz', `+${formatCompact(buzz)}`],
    ['Fans', `+${formatCompact(fans)}`],
    ['Spent', formatMoney(-partyPrice(party).cash)],
    ...(door > 0 ? [['At the door', `+$${formatCompact(door)}`]] : []),
  ] as const;
  return (
    <div id="events-content" class={css.evening} style={{ '--accent': '#d4af37' }}>
      <div class={`${css.page} flex flex-col`}>
        <div class="my-auto text-center">
          <span class={css.crest}>
            <Icon name="champagne-glasses" />
          </span>
          <h2 class={css.title}>It's a Wrap!</h2>
          <p class="mx-auto mt-3 max-w-[300px] text-balance">
            {sentence`${party.venue.name} — Your event is the talk of the town.`}
          </p>
          <dl class={css.facts}>
            {tiles.map(([name, figure]) => (
              <div key={name}>
                <dt>{name}</dt>
                <dd>{figure}</dd>
              </div>
            ))}
          </dl>
        </div>
        <div class="rests-first">
          <MainButton onClick={leave}>View Memories</MainButton>
        </div>
      </div>
    </div>
  );
}
