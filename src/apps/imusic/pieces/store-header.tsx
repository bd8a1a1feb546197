/*
 * Draws a bar with a button that closes the app, the store's name and a button that opens the
 * charts. The header element is handed to useBarAbove through its ref.
 */
import { closeApp } from '../../../shell/phone/open-app';
import { Icon } from '../../../ui/icon';
import { useBarAbove } from '../../../ui/picture-bar';
import { openCharts } from '../way';
import css from './store-header.module.css';

/** The top of every page of the store. */
export function StoreHeader() {
  return (
    <header ref={useBarAbove()} class={`bar-text ${css.header}`}>
      <button type="button" class={css.apps} onClick={closeApp}>
        <Icon name="chevron-left" /> Apps
      </button>
      <h1 class={css.name}>iMusic</h1>
      <button type="button" class={css.charts} onClick={openCharts}>
        Charts
      </button>
    </header>
  );
}
