/*
 * Draws the head of a launcher sheet, with optional content before the title and a button that
 * closes the sheet. The heading's id is fixed, so only one may be on the page at a time.
 */
import type { ComponentChildren } from 'preact';
import { Icon } from '../../ui/icon';
import css from './launcher-sheets.module.css';
import { closeLauncherSheet } from './sheets';

interface SheetHeadProps {
  title: string;
  line: string;
  /** In front of the title. */
  children?: ComponentChildren;
}

export function SheetHead({ title, line, children }: SheetHeadProps) {
  return (
    <header class={css.head}>
      {children}
      <div class="min-w-0 flex-1">
        <h2 id="launcher-sheet-title" dir="auto">
          {title}
        </h2>
        <p>{line}</p>
      </div>
      <button type="button" aria-label="Close" class="round-button finger" onClick={closeLauncherSheet}>
        <Icon name="xmark" />
      </button>
    </header>
  );
}
