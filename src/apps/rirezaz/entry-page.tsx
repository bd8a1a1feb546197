/*
 * Shows the page of one artist, song or album. The page finds its entry in a fresh catalogue and
 * hands both on, so that the works listed below an artist come from the same charts as the figures
 * above them. Artists get their charting songs and albums, and rivals a career as well, while
 * songs and albums get their chart history instead. Platform totals appear only when there are
 * any.
 */
import { formatNumber } from '../../core/format';
import { asNamed } from '../../i18n/in-language';
import { useLeaveIfGone } from '../../shell/phone/app-pages';
import { goBack } from '../../shell/router/path';
import { FactList } from '../../ui/fact-list';
import { FigureTile } from '../../ui/figure-tile';
import { Icon } from '../../ui/icon';
import { SectionTitle } from '../../ui/section-title';
import { careerOf } from './careers';
import { type Catalogue, catalogue, type Entry, found, historyOf, type Ranking } from './catalogue';
import { platformTotals } from './estimates';
import { Headline, Table } from './pieces';
import { RankingTable } from './ranking-table';
import { order, type Pages } from './way';

const NAMES: Readonly<Record<Ranking, string>> = {
  artists: 'Artists',
  songs: 'Worldwide Songs',
  albums: 'Worldwide Albums',
};

/** All figures of an artist, a song or an album. */
export function EntryPage({ ranking, id, name }: Pages['entry']) {
  const lists = catalogue();
  // Both id and name must match, because a chart row without an id gets an empty string as its id,
  // and several rows can share that.
  const entry = lists[ranking].find((each) => each.id === id && each.name === name);
  // The hook runs before the choice between page and null, so it is called on each render, also
  // with an undefined entry.
  useLeaveIfGone(entry);
  return entry ? <Facts ranking={ranking} entry={entry} lists={lists} /> : null;
}

/**
 * `entry` is required here: `EntryPage` renders the facts only once it has found one, so nothing
 * below checks for a missing entry.
 */
interface FactsProps {
  ranking: Ranking;
  entry: Entry;
  lists: Catalogue;
}

function Facts({ ranking, entry, lists }: FactsProps) {
  // A `peak` of 0 means that none is recorded, so the tile shows a dash instead of #0.
  const { name, artist, isMine, rank, peak, weeks, figure } = entry;
  // Empty for other artists' entries, and for own entries that match no released song. The whole
  // section, title included, is then left out.
  const totals = platformTotals(ranking, entry);
  return (
    <>
      <button
        type="button"
        class="mt-2 flex min-h-11 items-center gap-2 font-[700] text-(--app)"
        onClick={goBack}
      >
        <Icon name="arrow-left" /> Back to {NAMES[ranking]}
      </button>
      <Headline title={asNamed(name)}>
        {ranking === 'artists'
          ? 'Artist chart performance'
          : `${artist} · ${ranking === 'songs' ? 'Song' : 'Album'}`}
      </Headline>
      <div class="grid grid-cols-2 gap-2">
        <FigureTile label="Current position" figure={`#${formatNumber(rank)}`} />
        <FigureTile label="Peak position" figure={peak ? `#${formatNumber(peak)}` : '—'} />
        <FigureTile label="Weeks on chart" figure={formatNumber(weeks)} />
        <FigureTile
          label={ranking === 'albums' ? 'Weekly units' : 'Weekly streams'}
          figure={formatNumber(figure)}
        />
      </div>
      {totals.length > 0 && (
        <>
          <SectionTitle title="Platform streams" />
          <Table
            label="Platform streams"
            heads={['Service', 'Total streams']}
            rows={totals.map(([service, streams]) => ({
              key: service,
              cells: [service, formatNumber(streams)],
            }))}
          />
        </>
      )}
      {ranking === 'artists' ? (
        <>
          <Works title="Charting songs" ranking="songs" of={entry} entries={lists.songs} most={30} />
          <Works title="Charting albums" ranking="albums" of={entry} entries={lists.albums} most={20} />
          {!isMine && <Career of={name} />}
        </>
      ) : (
        <History ranking={ranking} entry={entry} />
      )}
    </>
  );
}

/**
 * The facts come from the stats of NPC artists, looked up by name, so this is rendered only for
 * entries that aren't the player's.
 */
function Career({ of }: { of: string }) {
  return (
    <>
      <SectionTitle title="Career" />
      <FactList class="" facts={careerOf(of)} />
    </>
  );
}

interface WorksProps {
  title: string;
  ranking: 'songs' | 'albums';
  of: Entry;
  entries: readonly Entry[];
  /**
   * The limit applies after filtering and sorting, so it keeps the first works in the chosen
   * order.
   */
  most: number;
}

function Works({ title, ranking, of, entries, most }: WorksProps) {
  // Works belong to the artist if the credited name is equal. The player's works also match by
  // `isMine`, so they are listed even when a row credits another name. The search and order chosen
  // on the ranking page then apply to this list too.
  const own = entries.filter(({ artist, isMine }) => artist === of.name || (of.isMine && isMine));
  return (
    <>
      <SectionTitle title={title} />
      <RankingTable label={title} ranking={ranking} entries={found(own, order.value).slice(0, most)} />
    </>
  );
}

function History({ ranking, entry }: { ranking: 'songs' | 'albums'; entry: Entry }) {
  // Each stored chart adds at most one row, so the week number is unique and can serve as the key.
  const weeks = historyOf(ranking, entry);
  return (
    <>
      <SectionTitle title="Chart history" />
      {weeks.length === 0 ? (
        <p class="text-ink-2">No previous chart positions recorded.</p>
      ) : (
        <Table
          label="Chart history"
          heads={['Chart week', 'Position', 'Streams / units']}
          rows={weeks.map(({ week, rank, figure }) => ({
            key: String(week),
            cells: [`Week ${formatNumber(week)}`, `#${formatNumber(rank)}`, formatNumber(figure)],
          }))}
        />
      )}
    </>
  );
}
