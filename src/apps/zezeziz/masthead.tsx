import type { ComponentChildren } from 'preact';
import { closeBottomSheet, openPaperSheet } from '../../shell/overlays/sheet';
import { Icon } from '../../ui/icon';
import { SheetRow } from '../../ui/sheet-row';
import { Mark } from './marks';
import { choose, SECTIONS } from './sections';
import { way } from './way';
import css from './zezeziz.module.css';

/** The top of every page. It stays there while the page scrolls. */
export const Masthead = ({ children }: { children?: ComponentChildren }) => (
  <header class={`bar-text ${css.masthead}`}>
    <span class="way-back-room size-11 shrink-0" />
    <button type="button" aria-label="Zez Eziz, all reviews" class={css.brand} onClick={toAll}>
      <Mark class="h-[19px]" />
      Zez Eziz
    </button>
    <span class="flex">
      {children}
      <button
        type="button"
        aria-label="Menu"
        class={css.tool}
        onClick={() => openPaperSheet(() => '#ffffff', 'Zez Eziz', Menu)}
      >
        <Icon name="bars" />
      </button>
    </span>
  </header>
);

function toAll(): void {
  choose(SECTIONS[0]);
  way.visit('reviews');
}

const Menu = () => (
  <>
    {SECTIONS.map((section) => (
      <SheetRow
        key={section.id}
        value={section.name}
        onClick={() => {
          closeBottomSheet();
          choose(section);
          way.visit('reviews');
        }}
      />
    ))}
  </>
);
