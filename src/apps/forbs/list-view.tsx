/*
 * Draws the printed rich list with a search field above it. Every render takes the ranking from
 * richList, narrows it by the typed query, and hands each remaining entry to a row together with
 * its place in the whole ranking. A tap on a row opens PersonSheet with that same entry and place,
 * so list and sheet agree.
 */
import { useState } from 'preact/hooks';
import { searchedBy } from '../../common/search';
import { state } from '../../core/state';
import { openPaperSheet } from '../../shell/overlays/sheet';
import { Avatar } from '../../ui/avatar';
import { RowText } from '../../ui/row-text';
import { SearchField } from '../../ui/search-field';
import { listed } from './amounts';
import css from './forbs.module.css';
import { PersonSheet } from './person-sheet';
import { type RichListEntry, richList } from './rich-list';
import { Trend } from './trend';

/** The 50 richest artists. */
export function ListView() {
  const [query, search] = useState('');
  // This runs again on each keystroke. The figures of the other artists don't jump, because
  // richList keeps them in memory, while the player's entry is built afresh from the state.
  const { printed } = richList();
  const finds = searchedBy(query);
  // The place is fixed before anything is filtered out, so a search doesn't renumber the list: if
  // only the 37th artist matches, the single row still says 37. Filtering first would turn that
  // into 1.
  const found = printed.flatMap((entry, index) => (finds(entry.name) ? [{ entry, place: index + 1 }] : []));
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
          CHANGES IN WEALTH KEY: <Trend change={1} /> UP <Trend change={-1} /> DOWN{' '}
          <span class="whitespace-nowrap">
            <Trend change={0} /> UNCHANGED
          </span>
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
    </>
  );
}

/**
 * The figure at the end ignores the pointer, so a tap on it goes to whatever lies beneath. The
 * player's own row gets an extra class and a crown.
 */
function Row({ entry, place }: { entry: RichListEntry; place: number }) {
  const { name, pic, netWorth, change, isPlayer } = entry;
  return (
    <div class={`forbs-row ${css.row} ${isPlayer ? css.mine : ''}`}>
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
      </RowText>
      <b class="pointer-events-none text-[15px]">{listed(netWorth)}</b>
    </div>
  );
}
