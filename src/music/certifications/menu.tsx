/*
 * Draws the menu over the award list: links to its sections or, once something is typed, the
 * matching works. Choices are written to the shared wish, from which the list takes its filters,
 * while sheets, the guide and plaques open on top. The menu is shown and hidden through
 * isMenuOpen, which a choice of a section or a result sets to false before it goes on.
 */
import { useEffect } from 'preact/hooks';
import { open } from '../../core/page';
import { LEVEL } from '../../shell/overlays/levels';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { useDialog } from '../../shell/overlays/use-dialog';
import { CloseButton } from '../../ui/close-button';
import { Growing } from '../../ui/growing';
import { SearchField } from '../../ui/search-field';
import { SheetRow } from '../../ui/sheet-row';
import { useLive } from '../../ui/use-live';
import css from './certifications.module.css';
import type { Honoured } from './country-plaques';
import { CountrySheet } from './country-sheet';
import {
  artistName,
  awardLabel,
  type CertifiedWork,
  changeWish,
  countriesOf,
  type FormatFilter,
  type Order,
  searchFor,
  type Wish,
  wish,
} from './directory';
import { openGuide } from './guide';
import { Wordmark } from './medal';
import { isMenuOpen } from './way-out';

interface MenuProps {
  wish: Wish;
  /**
   * Expected to be searched and filtered already, because the results are drawn from it as they
   * are.
   */
  works: readonly CertifiedWork[];
  /**
   * Independent of the current wish, so the country sheet can count plaques that the list is
   * hiding.
   */
  honoured: readonly Honoured[];
}

const close = (): void => isMenuOpen.set(false);
/**
 * Clears the level, the search and the country as well, so that a section shows all of its works.
 * The order stays.
 */
const show = (filter: FormatFilter): void =>
  changeWish({ filter, tierFilter: 'all', search: '', country: null });

/** The sections of the awards, and a search. It covers the screen. */
export function Menu({ wish, works, honoured }: MenuProps) {
  // This wish is the prop and hides the imported one of the same name, which the order sheet reads
  // itself.
  const { search, filter, country } = wish;
  const panel = useDialog<HTMLElement>(true, LEVEL.sheet);
  // Runs once, when the menu appears, so that it starts at its top.
  useEffect(() => panel.current?.scrollTo(0, 0), []);
  // The work behind each section waits for the tap; countriesOf, for one, goes through all plaques
  // only then. Sections that open a sheet or the guide have no third entry and are never marked as
  // current.
  const sections: readonly [name: string, go: () => unknown, isHere?: boolean][] = [
    ['General certifications', () => show('all'), country === null && filter === 'all'],
    ['Singles', () => show('song'), filter === 'song'],
    ['Albums', () => show('project'), filter === 'project'],
    ['Countries', () => openSheet('Countries', CountrySheet, { countries: countriesOf(honoured) })],
    ['Sort awards', () => openSheet('Sort awards', OrderSheet)],
    ['Info & rules', openGuide],
  ];
  return (
    <nav ref={panel} tabIndex={-1} aria-label="Certification sections" class={`custom-scroll ${css.menu}`}>
      <div class="flex items-center justify-between">
        <Wordmark />
        <CloseButton label="Close menu" onClick={close} />
      </div>
      <SearchField
        label="Search MIAA awards"
        placeholder="Search artist, title, label"
        value={search}
        onInput={searchFor}
        class="mt-4 mb-3"
      />
      {search.trim() ? (
        <Results works={works} />
      ) : (
        sections.map(([name, go, isHere]) => (
          <button
            key={name}
            type="button"
            aria-current={isHere ? 'true' : undefined}
            class={css.section}
            onClick={() => {
              // Closed first, so that go does not open a sheet while the menu still counts as
              // open.
              close();
              go();
            }}
          >
            {name}
          </button>
        ))
      )}
    </nav>
  );
}

/** The rows that fill a phone. */
const ONE_PHONE = 12;

function Results({ works }: Pick<MenuProps, 'works'>) {
  if (works.length === 0) return <p class="small py-4">No matching certifications</p>;
  return (
    <Growing onePhone={ONE_PHONE}>
      {works.map(({ item, type, plaque }) => (
        <SheetRow
          key={`${type} ${item.id}`}
          value={<bdi>{item.title}</bdi>}
          line={
            <>
              <bdi>{artistName()}</bdi> · {awardLabel(plaque)}
            </>
          }
          onClick={() => {
            // Same order as for the sections: the menu is gone before the plaque page opens.
            close();
            // A null country asks for the plaque in general: the one from HOME if there is one,
            // otherwise the highest.
            open('plaque', { id: item.id, type, country: null });
          }}
        />
      ))}
    </Growing>
  );
}

/**
 * A list and not a record, because its order is that of the rows.
 */
const ORDERS: readonly [order: Order, name: string][] = [
  ['newest', 'Newest certification'],
  ['tier', 'Highest certification'],
];

function OrderSheet() {
  // Read live, so the mark follows the wish even though the sheet is opened without props.
  const { order } = useLive(wish);
  return (
    <div class="pb-4">
      {ORDERS.map(([each, name]) => (
        <SheetRow
          key={each}
          value={name}
          isChosen={each === order}
          onClick={() => {
            changeWish({ order: each });
            closeBottomSheet();
          }}
        />
      ))}
    </div>
  );
}
