import { formatNumber } from '../../core/format';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { COUNTRY_DATA } from '../../data/countries';
import { textOrName } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { openSheet } from '../../shell/overlays/sheet';
import { Chip } from '../../ui/chip';
import { EmptyState } from '../../ui/empty-state';
import { Icon } from '../../ui/icon';
import { LongList } from '../../ui/long-list';
import { Pill } from '../../ui/pill';
import { Plaque as Framed } from '../../ui/plaque';
import { RowText } from '../../ui/row-text';
import { ScreenHeader } from '../../ui/screen-header';
import { SearchField } from '../../ui/search-field';
import { useLive } from '../../ui/use-live';
import { releaseLabelOf } from '../catalog/release-label';
import css from './certifications.module.css';
import { type Honoured, honouredWorks } from './country-plaques';
import { CountrySheet } from './country-sheet';
import {
  awardLabel,
  type CertifiedWork,
  certifiedWorks,
  countriesOf,
  hungIn,
  isPressed,
  press,
  searchFor,
  type Wish,
  wanted,
  wish as wishNow,
} from './directory';
import { openGuide } from './guide';
import { ORDERS, OrderSheet } from './order-sheet';
import { coverOf, creditOf, formatOf } from './work-facts';

/** All music with awards. Each plaque is the one for the chosen country. */
export function DirectoryView() {
  // Worked out when the career changes, but not at every letter of a search.
  const honoured = honouredWorks();
  const listed = new Map<string | null, CertifiedWork[]>();
  const worksIn = (country: string | null) => {
    const works = listed.get(country) ?? certifiedWorks(honoured, country);
    listed.set(country, works);
    return works;
  };
  return (
    <div class={css.page}>
      <ScreenHeader
        title="MIAA"
        trailing={
          <button type="button" aria-label="Info & rules" class={css.info} onClick={openGuide}>
            <Icon name="circle-info" />
          </button>
        }
      />
      <Wall honoured={honoured} worksIn={worksIn} />
    </div>
  );
}

interface WallProps {
  honoured: readonly Honoured[];
  worksIn: (country: string | null) => CertifiedWork[];
}

function Wall({ honoured, worksIn }: WallProps) {
  const wish = useLive(wishNow);
  const { country, search, order } = wish;
  const all = worksIn(country);
  const works = wanted(all, wish);
  const count = search.trim() ? works.length : all.length;
  const here = country ? (COUNTRY_DATA[country] ?? { name: country, flag: '🌐' }) : null;
  return (
    <div class={`custom-scroll ${css.content}`}>
      <p class="label">{here ? `${here.name} certifications` : 'General MIAA certifications'}</p>
      <h2 dir="auto" class={`figure ${css.artist}`}>
        {state.name || 'Artist'}
      </h2>
      <p class="small mt-1">
        {formatNumber(count)} Certification{count === 1 ? '' : 's'}
      </p>
      <SearchField label="Search artist, title, label" value={search} onInput={searchFor} class="mt-4" />
      <div class="mt-3 flex flex-wrap gap-2">
        <Pill
          icon={here ? undefined : 'earth-americas'}
          trailingIcon="chevron-down"
          class="min-h-9"
          onClick={() => openSheet('Countries', CountrySheet, { countries: countriesOf(honoured) })}
        >
          {here ? `${here.flag} ${here.name}` : 'Countries'}
        </Pill>
        <Pill
          icon="arrow-down-wide-short"
          trailingIcon="chevron-down"
          class="min-h-9"
          onClick={() => openSheet('Sort awards', OrderSheet)}
        >
          {ORDERS[order]}
        </Pill>
      </div>
      <Filters wish={wish} />
      {works.length > 0 ? (
        <LongList
          items={works}
          rowHeight={136}
          grows={0.9}
          above={250}
          keyOf={({ type, item }) => `${type} ${item.id}`}
          label="Certifications"
          row={(work) => <Row work={work} country={country} />}
        />
      ) : (
        <Nothing wish={wish} />
      )}
    </div>
  );
}

const FILTERS = [
  ['all', 'All'],
  ['song', 'Singles'],
  ['project', 'Albums'],
  ['diamond', 'Diamond'],
  ['platinum', 'Platinum'],
  ['gold', 'Gold'],
  ['silver', 'Silver'],
  ['certified', 'Certified'],
] as const;

const Filters = ({ wish }: { wish: Wish }) => (
  <div class="side-scroll mt-2 mb-3">
    {FILTERS.map(([value, name]) => (
      <Chip key={value} isOn={isPressed(wish, value)} onClick={() => press(value)}>
        {name}
      </Chip>
    ))}
  </div>
);

function Row({ work, country }: { work: CertifiedWork; country: string | null }) {
  const { item, type, plaque } = work;
  const award = awardLabel(plaque);
  return (
    <div class="song-row">
      <Framed metal={plaque.level} award={award} cover={coverOf(item, type)} size={96} />
      <RowText onClick={() => open('plaque', { id: item.id, type, country })}>
        <span class="label block">
          {formatOf(item, type)} ·{' '}
          <b class={css.award} data-metal={plaque.level}>
            {award}
          </b>
        </span>
        <span dir="auto" class="title mt-1 line-clamp-2 break-words text-[17px]">
          {item.title}
        </span>
        <span dir="auto" class="small block truncate">
          {creditOf(item, type)}
        </span>
        <span class="small mt-1 block text-ink-3">
          <Icon name="calendar" class="mr-1.5" />
          {hungIn(plaque)}
        </span>
        <span dir="auto" class="small block truncate text-ink-3">
          <Icon name="building" class="mr-1.5" />
          {textOrName(releaseLabelOf(item))}
        </span>
      </RowText>
    </div>
  );
}

const KINDS = { all: '', song: 'single', project: 'album' };

function Nothing({ wish: { filter, tierFilter, search } }: { wish: Wish }) {
  const kind = tierFilter === 'all' ? KINDS[filter] : tierFilter;
  if (search.trim()) return <EmptyState icon="record-vinyl" title="No matching certifications" />;
  return kind ? (
    <EmptyState icon="record-vinyl" title={sentence`No ${kind} certifications here`}>
      Try another filter or country to see your other awards.
    </EmptyState>
  ) : (
    <EmptyState icon="record-vinyl" title="No MIAA awards yet">
      Released songs and albums appear here after they earn a certification.
    </EmptyState>
  );
}
