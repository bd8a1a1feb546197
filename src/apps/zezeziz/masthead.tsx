/*
 * Draws the bar at the top of the pages, with the ways to all reviews, to the search and to the
 * menu of sections. Whether the menu is open is shared state: the bar draws the panel from it, and
 * the overlay registration reads it to offer a way to close. Choosing a section sets it first and
 * then visits the reviews page, which shows what was chosen.
 */
import { careerMemory, later } from '../../core/this-career';
import { liesInFront } from '../../shell/overlays/front';
import { LEVEL } from '../../shell/overlays/levels';
import { useDialog } from '../../shell/overlays/use-dialog';
import { SignButton } from '../../ui/sign-button';
import { useLive } from '../../ui/use-live';
import { Mark } from './marks';
import { choose, SECTIONS } from './sections';
import { way } from './way';
import css from './zezeziz.module.css';

/**
 * The reviews page gives this id to its search form, and toSearch looks it up, so both must use
 * this constant.
 */
export const SEARCH = 'zezeziz-search';

const isMenuOpen = careerMemory(() => false);
const closeMenu = () => isMenuOpen.set(false);
// Uses the same level as the dialog in Menu. Null means that nothing lies in front.
liesInFront(() => (isMenuOpen.value ? { level: LEVEL.sheet, close: closeMenu } : null));

/** The top of every page. It stays there while the page scrolls. */
export const Masthead = () => (
  <>
    <header class={`bar-text ${css.masthead}`}>
      <span class="way-back-room size-11 shrink-0" />
      <button type="button" aria-label="Zez Eziz, all reviews" class={css.brand} onClick={toAll}>
        <Mark class="h-[19px]" />
        Zez Eziz
      </button>
      <span class="flex">
        <SignButton icon="magnifying-glass" label="Search reviews" class="text-[17px]" onClick={toSearch} />
        <SignButton icon="bars" label="Menu" class="text-[17px]" onClick={() => isMenuOpen.set(true)} />
      </span>
    </header>
    {useLive(isMenuOpen) && <Menu />}
  </>
);

function toAll(): void {
  choose(SECTIONS[0]);
  way.visit('reviews');
}

function toSearch(): void {
  way.visit('reviews');
  // The focus waits for a later turn, because coming from a single review the search form may not
  // be drawn yet.
  later(0, () => document.getElementById(SEARCH)?.focus());
}

/** A panel at the side with all sections. */
function Menu() {
  const panel = useDialog<HTMLDivElement>(true, LEVEL.sheet);
  return (
    <div class={css.shade}>
      <button type="button" aria-label="Close" tabIndex={-1} class={css.outside} onClick={closeMenu} />
      <div ref={panel} tabIndex={-1} role="dialog" aria-label="Zez Eziz" class={css.menu}>
        <SignButton icon="xmark" label="Close menu" class="text-[17px]" onClick={closeMenu} />
        <h2>Zez Eziz</h2>
        {SECTIONS.map((section) => (
          <button
            key={section.id}
            type="button"
            class={css.menuRow}
            onClick={() => {
              closeMenu();
              choose(section);
              way.visit('reviews');
            }}
          >
            {section.name}
          </button>
        ))}
      </div>
    </div>
  );
}
