/*
 * Shows one ranking with a search field and sorting. The search text, sort key and direction live
 * in the shared `order`: the controls write to it through `change`, and `useLive` renders the page
 * again with the new choice. The catalogue is read on each render and then filtered, sorted and
 * cut, in that order.
 */
import { formatNumber } from '../../core/format';
import { state } from '../../core/state';
import { Chip } from '../../ui/chip';
import { SearchField } from '../../ui/search-field';
import { useLive } from '../../ui/use-live';
import { catalogue, found, type Ranking, type SortKey } from './catalogue';
import { Footnote, Headline } from './pieces';
import { RankingTable } from './ranking-table';
import { change, order } from './way';

const HEADINGS: Readonly<Record<Ranking, string>> = {
  artists: 'Global Digital Artist Ranking',
  songs: 'Worldwide Songs Chart',
  albums: 'Worldwide Albums Chart',
};
const SEARCHES: Readonly<Record<Ranking, string>> = {
  artists: 'Search artists',
  songs: 'Search worldwide songs',
  albums: 'Search worldwide albums',
};
const MOST_ROWS = 100;

/** One of the three rankings, with search and sorting. */
export function RankingPage({ ranking }: { ranking: Ranking }) {
  const chosen = useLive(order);
  const { query, sort, descending } = chosen;
  const entries = catalogue()[ranking];
  // The cut comes last, so a search also finds entries that the full list has no room for: the
  // artist in place 140 appears when the search leaves fewer than 100 before it. The headline
  // counts `entries`, so its number stays the same while searching.
  const rows = found(entries, chosen).slice(0, MOST_ROWS);
  // Built per render, because the same `streams` key is called Units for albums, whose `figure`
  // holds units.
  const keys: [SortKey, string][] = [
    ['rank', 'Position'],
    ['streams', ranking === 'albums' ? 'Units' : 'Streams'],
    ['peak', 'Peak'],
  ];
  return (
    <>
      <Headline title={HEADINGS[ranking]}>
        In-game chart data · Week {formatNumber(state.week)} · {formatNumber(entries.length)} entries
      </Headline>
      <SearchField
        id="kw-search"
        label={SEARCHES[ranking]}
        placeholder={`${SEARCHES[ranking]}…`}
        value={query}
        onInput={(query) => change({ query })}
      />
      <fieldset aria-label="Sort by" class="bar-text my-3 flex items-center gap-2">
        {keys.map(([key, name]) => (
          <Chip key={key} isOn={key === sort} onClick={() => change({ sort: key })}>
            {name}
          </Chip>
        ))}
        <button
          type="button"
          aria-label="Reverse sort order"
          class="ml-auto size-11 rounded-full text-[18px] text-(--app)"
          onClick={() => change({ descending: !descending })}
        >
          {descending ? '↓' : '↑'}
        </button>
      </fieldset>
      <RankingTable label={HEADINGS[ranking]} ranking={ranking} entries={rows} />
      <Footnote>
        Rankings reflect your current save’s simulated music industry. Figures update as your career advances.
      </Footnote>
    </>
  );
}
