import { useState } from 'preact/hooks';
import { formatMoney } from '../../core/format';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { openPaperSheet } from '../../shell/overlays/sheet';
import { Avatar } from '../../ui/avatar';
import { RowText } from '../../ui/row-text';
import { SearchField } from '../../ui/search-field';
import css from './forbs.module.css';
import { PersonSheet } from './person-sheet';
import { PRINTED, type RichListEntry, richList } from './rich-list';
import { Trend } from './trend';

/** The 50 richest artists. Players who aren't among them see how far it still is. */
export function ListView() {
  const [query, search] = useState('');
  const { entries, place } = richList();
  const printed = entries.slice(0, PRINTED);
  const wanted = query.trim().toLowerCase();
  const found = printed.flatMap((entry, index) =>
    entry.name.toLowerCase().includes(wanted) ? [{ entry, place: index + 1 }] : [],
  );
  const isPrinted = place <= PRINTED;
  return (
    <>
      <div class={css.cover}>
        <p class={`${css.serif} text-[20px]`}>Corvanta</p>
        <p class={css.fifty}>50</p>
        <p class={`${css.spaced} mt-4 leading-relaxed`}>
          The Definitive Ranking
          <br />
          Of Music's Wealthiest Artists
        </p>
        <p class={`${css.spaced} mt-2 text-white/65`}>Week {state.week} · Updated Live</p>
      </div>
      <div class="px-edge pt-6 pb-4">
        <h2 class={`${css.serif} text-[30px]`}>
          The 50 Wealthiest
          <br />
          Artists in Music
        </h2>
        <p class={`${css.spaced} mt-4`}>
          CHANGES IN WEALTH KEY: <Trend change={1} /> UP <Trend change={-1} /> DOWN <Trend change={0} />{' '}
          UNCHANGED
        </p>
        <SearchField
          id="forbs-search-input"
          class="mt-4"
          label="Search this list"
          value={query}
          onInput={search}
        />
      </div>
      <div class={`${css.spaced} bar-text flex gap-3 border-black border-b-2 px-edge pb-2`}>
        <span class="min-w-10 text-center">Rank</span>
        <span class="flex-1">Name</span>
        <span>Net Worth</span>
      </div>
      {found.length === 0 && <p class="px-edge py-8 text-center text-ink-2">Not among the 50 wealthiest.</p>}
      <ol>
        {found.map(({ entry, place }) => (
          <li key={`${place} ${entry.name}`}>
            <Row entry={entry} place={place} />
          </li>
        ))}
      </ol>
      <p class={`${css.spaced} px-edge py-6 text-center text-ink-2`}>
        Forbs Music Rich List · Week {state.week}
      </p>
      {!isPrinted && (
        <Row
          entry={entries[place - 1]!}
          place={place}
          note={sentence`${formatMoney(printed.at(-1)!.netWorth - entries[place - 1]!.netWorth)} to the top ${PRINTED}`}
        />
      )}
    </>
  );
}

interface RowProps {
  entry: RichListEntry;
  place: number;
  /** For a player below the printed places. */
  note?: string;
}

function Row({ entry, place, note }: RowProps) {
  const { name, pic, netWorth, change, isPlayer } = entry;
  return (
    <div class={`forbs-row ${css.row} ${isPlayer ? css.mine : ''} ${note ? css.below : ''}`}>
      <span class={css.rank}>
        {place}
        <Trend change={change} isBelow />
      </span>
      <Avatar name={name} picture={pic} size={44} square />
      <RowText onClick={() => openPaperSheet(() => '#ffffff', '', PersonSheet, { entry, place })}>
        <span class={`${css.person} block truncate`}>
          <bdi>{name}</bdi>
          {isPlayer && ' 👑'}
        </span>
        {note && <span class="small block">{note}</span>}
      </RowText>
      <b class="pointer-events-none text-[15px]">{formatMoney(netWorth)}</b>
    </div>
  );
}
