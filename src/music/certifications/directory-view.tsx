/*
 * Shows the music with awards as a searchable wall of cards, with a menu on top. The outer
 * component works out the awards and passes them down, while the inner one follows the wish and
 * the menu. The wish first picks the country's works and then narrows them down to the cards on
 * show. Pressing a card opens the page of its plaque.
 */
import { formatNumber } from '../../core/format';
import { open } from '../../core/page';
import { COUNTRY_DATA } from '../../data/countries';
import { inLanguage, inSense, textOrName } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { goBack } from '../../shell/router/path';
import { Chip } from '../../ui/chip';
import { EmptyState } from '../../ui/empty-state';
import { Icon } from '../../ui/icon';
import { LongList } from '../../ui/long-list';
import { useLive } from '../../ui/use-live';
import { releaseLabelOf } from '../catalog/release-label';
import { weekText } from './award-weeks';
import css from './certifications.module.css';
import { honouredWorks } from './country-plaques';
import {
  artistName,
  awardLabel,
  type CertifiedWork,
  certifiedWorks,
  formatOf,
  isPressed,
  press,
  type Wish,
  wanted,
  wish as wishNow,
} from './directory';
import { Medal, Wordmark } from './medal';
import { Menu } from './menu';
import { isMenuOpen } from './way-out';

/** All music with awards. Each medal is the one for the chosen country. */
export function DirectoryView() {
  // Worked out when the career changes, but not at every letter of a search.
  const honoured = honouredWorks();
  // This map lives for one render of the outer component, so its lists can't outlast the awards
  // they were made from. The key null holds the general list.
  const listed = new Map<string | null, CertifiedWork[]>();
  // Going back to a country seen before reuses its list. An empty list is kept as well, since only
  // a missing entry is worked out.
  const worksIn = (country: string | null) => {
    const works = listed.get(country) ?? certifiedWorks(honoured, country);
    listed.set(country, works);
    return works;
  };
  return <Directory honoured={honoured} worksIn={worksIn} />;
}

/**
 * Both values stay the same while only the inner component renders again, which keeps typing in
 * the search cheap.
 */
interface DirectoryProps {
  honoured: ReturnType<typeof honouredWorks>;
  worksIn: (country: string | null) => CertifiedWork[];
}

/**
 * While the menu is open, the page behind it is inert and takes no clicks or focus. The menu
 * receives the same narrowed works as the wall.
 */
function Directory({ honoured, worksIn }: DirectoryProps) {
  const wish = useLive(wishNow);
  const isOpen = useLive(isMenuOpen);
  const all = worksIn(wish.country);
  const works = wanted(all, wish);
  return (
    <div class={css.page}>
      <div class="flex min-h-0 flex-1 flex-col" inert={isOpen}>
        <header class={css.header}>
          <button
            type="button"
            aria-label="Open certification menu"
            aria-expanded={isOpen}
            onClick={() => isMenuOpen.set(!isOpen)}
          >
            <Icon name="bars" />
          </button>
          <Wordmark />
          <button type="button" aria-label="Exit certifications" onClick={goBack}>
            <Icon name="xmark" />
          </button>
        </header>
        <Wall wish={wish} works={works} count={wish.search.trim() ? works.length : all.length} />
      </div>
      {isOpen && <Menu wish={wish} works={works} honoured={honoured} />}
    </div>
  );
}

interface WallProps {
  wish: Wish;
  works: readonly CertifiedWork[];
  /**
   * The number of works found if there is search text, otherwise all works of the country,
   * whatever chip is pressed. With 40 works of which 5 are albums, the Albums chip shows 5 cards
   * under a count of 40.
   */
  count: number;
}

/**
 * The keys of the list include the type because a song and an album may have the same id.
 */
function Wall({ wish, works, count }: WallProps) {
  const { country } = wish;
  return (
    <div class={`custom-scroll ${css.content}`}>
      <p class="label">
        {country
          ? `${inLanguage(COUNTRY_DATA[country]?.name ?? country)} ${inSense('awards', 'after a country')}`
          : 'General MIAA certifications'}
      </p>
      <h1 dir="auto" class={`figure line-clamp-2 ${css.artist}`}>
        {artistName()}
      </h1>
      <p class="small mt-1">
        {formatNumber(count)} Certification{count === 1 ? '' : 's'}
      </p>
      <Filters wish={wish} />
      {works.length > 0 ? (
        <LongList
          items={works}
          rowHeight={128}
          grows={1.3}
          above={200}
          keyOf={({ type, item }) => `${type} ${item.id}`}
          label="Certifications"
          row={(work) => <Card work={work} country={country} />}
        />
      ) : (
        <Nothing wish={wish} />
      )}
    </div>
  );
}

/**
 * The chips appear in this order. The first three choose the kind of work and the others a level,
 * but all of them go through the same press function, which takes the value on the left.
 */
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
  <div class="side-scroll mt-3 mb-3">
    {FILTERS.map(([value, name]) => (
      <Chip key={value} isOn={isPressed(wish, value)} onClick={() => press(value)}>
        {name}
      </Chip>
    ))}
  </div>
);

/**
 * The plaque page gets the type along with the id, to tell songs from albums, and the country, so
 * that it can show the award of the same place.
 */
function Card({ work, country }: { work: CertifiedWork; country: string | null }) {
  const { item, type, plaque, week } = work;
  // Used for both the medal and the text line, so the two agree.
  const award = awardLabel(plaque);
  return (
    <button
      type="button"
      aria-label={sentence`Open ${item.title} certification details`}
      class={css.card}
      onClick={() => open('plaque', { id: item.id, type, country })}
    >
      <Medal level={plaque.level} award={award} />
      <span class="min-w-0 flex-1">
        <span class="label block truncate">
          {formatOf(item, type)} · {award}
        </span>
        <b dir="auto" class="title mt-1 block truncate text-[17px]">
          {item.title}
        </b>
        <span dir="auto" class="small block truncate">
          {artistName()}
        </span>
        <span class={`small ${css.facts}`}>
          <Icon name="calendar" />
          <span>{weekText(week)}</span>
          <i class={css.divider} />
          <Icon name="building" />
          <span dir="auto" class="truncate">
            {textOrName(releaseLabelOf(item))}
          </span>
        </span>
      </span>
    </button>
  );
}

/**
 * The words for the message below. The empty one for "all" is falsy, which selects the message
 * without a kind.
 */
const KINDS = { all: '', song: 'single', project: 'album' };

function Nothing({ wish: { filter, tierFilter } }: { wish: Wish }) {
  // A chosen level goes before the kind of work: albums with the gold level give "No gold
  // certifications here". The kind is named only if no level is chosen.
  const kind = tierFilter === 'all' ? KINDS[filter] : tierFilter;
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
