/*
 * Shows estimated charts in three tabs: by service, by country and by career. The page takes songs
 * and artists from one catalogue and passes them to the chosen tab, so only that tab's rankings
 * are worked out. Both song tabs get their order from `leaders`, without a country for the
 * worldwide view and with one for each cell of the country table. The tab itself lives outside the
 * component, in `chartTab`.
 */
import { formatNumber } from '../../core/format';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { SectionTitle } from '../../ui/section-title';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { useLive } from '../../ui/use-live';
import { CareerLeaders } from './career-leaders';
import { catalogue, type Entry } from './catalogue';
import { leaders, markets, SERVICES } from './estimates';
import { Footnote, Headline, Table } from './pieces';
import css from './rirezaz.module.css';
import { chartTab } from './way';

const TABS = [
  ['worldwide', 'Worldwide'],
  ['countries', 'Countries'],
  ['careers', 'Careers'],
] as const;

/**
 * Derived from `TABS`, so a new tab also needs an entry in `HEADLINES` before the types check.
 */
type ChartTab = (typeof TABS)[number][0];

const HEADLINES: Readonly<Record<ChartTab, readonly [title: string, line: string]>> = {
  worldwide: ['Current Charts', 'Platform rankings from your simulated music industry'],
  countries: ['Country Charts', 'Top simulated songs across major markets'],
  careers: ['Career Charts', 'What the artists in your industry have done so far'],
};

/** The top songs of each service, worldwide and by country, and the artists with the biggest careers. */
export function PlatformLeaders() {
  const { songs, artists } = catalogue();
  // Subscribes to the shared value, so setting it from the tabs or from elsewhere renders the page
  // anew.
  const tab = useLive(chartTab);
  const [title, line] = HEADLINES[tab];
  return (
    <>
      <Headline title={title}>
        {line} · Week {formatNumber(state.week)}
      </Headline>
      <SegmentedTabs label="Where" tabs={TABS} current={tab} onChange={chartTab.set} />
      {tab === 'worldwide' && <Worldwide songs={songs} />}
      {tab === 'countries' && <Countries songs={songs} />}
      {tab === 'careers' && <CareerLeaders artists={artists} />}
    </>
  );
}

/**
 * `bdi` isolates the text, so a name written from right to left doesn't reorder what stands around
 * it.
 */
const named = ({ artist, name }: Pick<Entry, 'artist' | 'name'>) => (
  <bdi class={css.title}>
    {artist} — {name}
  </bdi>
);

function Worldwide({ songs }: { songs: readonly Entry[] }) {
  // Ranks the songs once per service for both parts below: the first of each ten fills the
  // summary, and all ten fill the service's own table. Without songs each `top` is empty and gives
  // the summary no row.
  const charts = SERVICES.map((service) => ({ service, top: leaders(songs, service).slice(0, 10) }));
  return (
    <>
      <SectionTitle title="Worldwide platform leaders" />
      {songs.length === 0 ? (
        <p class="text-ink-2">No charted songs yet.</p>
      ) : (
        <Table
          label="Worldwide platform leaders"
          heads={['Platform', 'Artist and title', 'Estimated weekly plays']}
          rows={charts.flatMap(({ service: { key, name }, top: [first] }) =>
            first
              ? {
                  key,
                  isMine: first.song.isMine,
                  cells: [name, named(first.song), formatNumber(first.plays)],
                }
              : [],
          )}
        />
      )}
      <SectionTitle title="Top 10 by platform" />
      {charts.map(({ service, top }) => (
        <section key={service.key} class="mb-5">
          <h3 class="label text-(--app)">{service.name}</h3>
          <Table
            label={service.name}
            heads={['Pos', 'Artist and title', 'Estimated plays']}
            rows={top.map(({ song, plays }, place) => ({
              key: `${song.id} ${song.name}`,
              isMine: song.isMine,
              cells: [place + 1, named(song), formatNumber(plays)],
            }))}
          />
        </section>
      ))}
      <Footnote>
        NPC platform plays are estimates; player platform figures use saved splits when available.
      </Footnote>
    </>
  );
}

/**
 * The order here is the order of the columns. Each name must also exist in `SERVICES`: the `!`
 * only quiets the types, and an unknown name would leave undefined here and break the table's
 * heads.
 */
const IN_COUNTRIES = ['Soundify', 'Tunix', 'VidTube', 'iMusic'].map(
  (wanted) => SERVICES.find(({ name }) => name === wanted)!,
);

const Countries = ({ songs }: { songs: readonly Entry[] }) => (
  <>
    <div class="mt-3">
      <Table
        label="Country Charts"
        heads={[inSense('Country', 'nation'), ...IN_COUNTRIES.map(({ name }) => name)]}
        rows={markets().map((country) => ({
          key: country.code,
          cells: [
            `${country.flag} ${country.name}`,
            ...IN_COUNTRIES.map((service) => {
              // Each cell ranks up to 100 songs anew, which makes up to 160 rankings for 40
              // countries and four services. The plays aren't shown, only who comes first. Native
              // artists weigh more, so the leader can differ from country to country.
              const [first] = leaders(songs, service, country);
              // With no songs there is no leader in any country, and the cells show a dash.
              return first ? named(first.song) : '—';
            }),
          ],
        }))}
      />
    </div>
    <Footnote>
      Country leaders are estimates from the current simulated song chart and each market’s artist pool—not
      live results.
    </Footnote>
  </>
);
