import { useState } from 'preact/hooks';
import { formatNumber } from '../../core/format';
import { state } from '../../core/state';
import { Growing } from '../../ui/growing';
import { SectionTitle } from '../../ui/section-title';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { CareerLeaders } from './career-leaders';
import { catalogue, type Entry } from './catalogue';
import {
  bestSelling,
  type Leader,
  leaders,
  type Market,
  markets,
  mostPlayedOnSoundify,
  mostPlayedOnTunix,
  SERVICES,
  type Service,
} from './estimates';
import { Footnote, Headline } from './headline';
import css from './rirezaz.module.css';

const TABS = [
  ['worldwide', 'Worldwide'],
  ['countries', 'Countries'],
  ['careers', 'Careers'],
] as const;

const STORE = SERVICES.find(({ name }) => name === 'iMusic');

/** Services with charts of their own. For the others, the magazine estimates who leads. */
const CHARTS: Partial<Record<Service['name'], (country?: string) => Leader[]>> = {
  Soundify: mostPlayedOnSoundify,
  Tunix: mostPlayedOnTunix,
};

type Tab = (typeof TABS)[number][0];

const HEADLINES: Readonly<Record<Tab, readonly [title: string, line: string]>> = {
  worldwide: ['Current Charts', 'Platform rankings from your simulated music industry'],
  countries: ['Country Charts', 'Top simulated songs across major markets'],
  careers: ['Career Charts', 'What the artists in your industry have done so far'],
};

/** The top songs of each service, worldwide and by country, and the artists with the biggest careers. */
export function PlatformLeaders() {
  const { songs, artists } = catalogue();
  const [tab, show] = useState<Tab>('worldwide');
  const [title, line] = HEADLINES[tab];
  return (
    <>
      <Headline title={title}>
        {line} · Week {formatNumber(state.week)}
      </Headline>
      <SegmentedTabs label="Where" tabs={TABS} current={tab} onChange={show} />
      {tab === 'worldwide' && <Worldwide songs={songs} />}
      {tab === 'countries' && <Countries songs={songs} />}
      {tab === 'careers' && <CareerLeaders artists={artists} />}
    </>
  );
}

function Worldwide({ songs }: { songs: readonly Entry[] }) {
  const charts = SERVICES.map((service) => ({
    service,
    unit: service === STORE ? ' sold' : '',
    top:
      service === STORE ? bestSelling() : (CHARTS[service.name]?.() ?? leaders(songs, service).slice(0, 10)),
  }));
  return (
    <>
      <SectionTitle title="Worldwide platform leaders" aside="Estimated weekly plays" />
      {songs.length === 0 && <p class="text-ink-2">No charted songs yet.</p>}
      {charts.map(
        ({ service, unit, top: [first] }) =>
          first && (
            <Played
              key={service.key}
              mark={service.name}
              song={first.song}
              figure={formatNumber(first.plays) + unit}
            />
          ),
      )}
      <SectionTitle title="Top 10 by platform" />
      {charts.map(({ service, unit, top }) => (
        <section key={service.key} class="mb-5">
          <h3 class="label text-(--app)">{service.name}</h3>
          {top.map(({ song, plays }, place) => (
            <Played
              key={`${song.id} ${song.name}`}
              mark={String(place + 1)}
              song={song}
              figure={formatNumber(plays) + unit}
            />
          ))}
        </section>
      ))}
      <Footnote>
        NPC platform plays are estimates; player platform figures use saved splits when available.
      </Footnote>
    </>
  );
}

function Played({ mark, song, figure }: { mark: string; song: Leader['song']; figure: string }) {
  return (
    <div class="flex min-h-11 items-center gap-3 border-line border-b py-1.5">
      <span class={`bar-text shrink-0 font-[700] text-[13px] ${mark.length > 2 ? 'w-[74px]' : 'w-6'}`}>
        {mark}
      </span>
      <Song of={song} />
      <b class="bar-text text-[14px]">{figure}</b>
    </div>
  );
}

const Song = ({ of: { name, artist, isMine } }: { of: Leader['song'] }) => (
  <span class={`min-w-0 flex-1 leading-[1.25] ${isMine ? 'text-(--app)' : ''}`}>
    <span dir="auto" class="block truncate font-[640] text-[14px]">
      {name}
    </span>
    <span dir="auto" class="small block truncate">
      {artist}
    </span>
  </span>
);

const IN_COUNTRIES = ['Soundify', 'Tunix', 'VidTube', 'iMusic'].map(
  (wanted) => SERVICES.find(({ name }) => name === wanted)!,
);

function Countries({ songs }: { songs: readonly Entry[] }) {
  return (
    <>
      <Growing onePhone={5}>
        {markets().map((country) => (
          <Country key={country.code} country={country} songs={songs} />
        ))}
      </Growing>
      <Footnote>
        Country leaders are estimates from the current simulated song chart and each market’s artist pool—not
        live results.
      </Footnote>
    </>
  );
}

function Country({ country, songs }: { country: Market; songs: readonly Entry[] }) {
  return (
    <section>
      <SectionTitle title={`${country.flag} ${country.name}`} />
      <div class={css.country}>
        {IN_COUNTRIES.map((service) => {
          const [first] = CHARTS[service.name]?.(country.code) ?? leaders(songs, service, country);
          return (
            <div key={service.key} class="min-w-0">
              <span class="label">{service.name}</span>
              {first ? <Song of={first.song} /> : <p>—</p>}
            </div>
          );
        })}
      </div>
    </section>
  );
}
