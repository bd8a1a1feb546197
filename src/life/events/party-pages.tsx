import { effort, inOneLine, whyNotPay } from '../../common/price';
import { formatCompact } from '../../core/format';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { Chip } from '../../ui/chip';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { ScreenHeader } from '../../ui/screen-header';
import { SectionTitle } from '../../ui/section-title';
import { KNOWN } from './crowd';
import css from './events.module.css';
import { hubTab } from './hub-tab';
import {
  buzzGained,
  doorMoney,
  executeHostedEvent,
  extrasCost,
  given,
  type Party,
  partyOutlook,
  partyPrice,
  planned,
  type PartyResult as Result,
} from './party';
import { EXTRAS, type Extra, GUESTS, THEMES } from './party.data';
import { range } from './range';

/** Who comes, how it looks and what it costs, with what the evening is likely to bring. */
export function Planner({ party }: { party: Party }) {
  const { venue, guestList, theme, extras } = party;
  const change = (changes: Partial<Party>) => planned.set({ ...party, ...changes });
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
      <div class="min-h-0 flex-1 overflow-y-auto overscroll-contain px-edge pb-4">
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
              <span class="small">
                {line || more(buzzGained({ ...party, guestList: 'mix' }, { guestList: id }))}
              </span>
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
              party={party}
              isOn={extras.includes(extra.id)}
              onClick={() => toggle(extra.id)}
            />
          ))}
        </div>
      </div>
      <Bill party={party} />
    </div>
  );
}

interface AddOnProps {
  extra: Extra;
  party: Party;
  isOn: boolean;
  onClick: () => void;
}

function AddOn({ extra: { id, name, line, cost, tag }, party, isOn, onClick }: AddOnProps) {
  const others = party.extras.filter((each) => each !== id);
  return (
    <button type="button" aria-pressed={isOn} class={`${css.option} ${css.extra}`} onClick={onClick}>
      <span class="min-w-0 flex-1">
        <b class="block">{name}</b>
        <span class="small">{line}</span>
      </span>
      <span class="shrink-0 text-end">
        <b class="block">${formatCompact(cost)}</b>
        <span class="small">
          {tag ?? more(buzzGained({ ...party, extras: others }, { extras: [...others, id] }))}
        </span>
      </span>
    </button>
  );
}

const more = (buzz: number): string => sentence`+${formatCompact(buzz)} buzz`;

/** What the evening should bring, above the button that pays for it. */
function Bill({ party }: { party: Party }) {
  const price = partyPrice(party);
  const outlook = partyOutlook(party);
  const door = doorMoney(party);
  return (
    <footer class={css.bill}>
      <dl class="grid grid-cols-3 gap-2 text-center">
        <div>
          <dt class="small">Buzz</dt>
          <dd class="font-[700]">+{range(outlook.buzz)}</dd>
        </div>
        <div>
          <dt class="small">Fans</dt>
          <dd class="font-[700]">
            {state.buzz < KNOWN ? sentence`From ${KNOWN} buzz` : `+${range(outlook.fans)}`}
          </dd>
        </div>
        <div>
          <dt class="small">{door > 0 ? 'At the door' : 'Extras'}</dt>
          <dd class="font-[700]">
            {door > 0 ? `+$${formatCompact(door)}` : `$${formatCompact(extrasCost(party))}`}
          </dd>
        </div>
      </dl>
      {!party.extras.includes('security') && (door > 0 || outlook.fans[1] > 0) && (
        <p class="small mt-2 text-balance text-center">
          {door > 0
            ? 'Without security, one night in seven gets out of hand, and everyone gets their money back.'
            : "Without security, one night in seven gets out of hand and doesn't win you any fans."}
        </p>
      )}
      <div class="mt-3">
        <MainButton onClick={executeHostedEvent} obstacle={whyNotPay(price)}>
          {inOneLine('Send Invites', `$${formatCompact(price.cash)}`, effort(price.energy ?? 0))}
        </MainButton>
      </div>
    </footer>
  );
}

export function PartyResult({ party, buzz, fans, door, isScandal }: Result) {
  const leave = () => {
    hubTab.set('history');
    given.set(null);
  };
  const tiles = [
    ['Buzz', `+${formatCompact(buzz)}`],
    ['Fans', `+${formatCompact(fans)}`],
    ['Spent', `−$${formatCompact(partyPrice(party).cash)}`],
    ...(door > 0 ? [['At the door', `+$${formatCompact(door)}`]] : []),
  ] as const;
  return (
    <div id="events-content" class={css.evening} style={{ '--accent': isScandal ? '#f87171' : '#d4af37' }}>
      <div class={`${css.page} flex flex-col`}>
        <div class="my-auto text-center">
          <span class={css.crest}>
            <Icon name={isScandal ? 'triangle-exclamation' : 'champagne-glasses'} />
          </span>
          <h2 class={css.title}>{isScandal ? 'It Got Out of Hand' : "It's a Wrap!"}</h2>
          <p class="mx-auto mt-3 max-w-[300px] text-balance">
            {isScandal
              ? party.guestList === 'fans'
                ? sentence`${party.venue.name} — Strangers climbed in, the police came, and everyone got their money back. Security would have kept them out.`
                : sentence`${party.venue.name} — Strangers climbed in, and the police came. Security would have kept them out.`
              : sentence`${party.venue.name} — Your event is the talk of the town.`}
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
        <MainButton onClick={leave}>View Memories</MainButton>
      </div>
    </div>
  );
}
