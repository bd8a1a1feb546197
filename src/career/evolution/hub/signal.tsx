import css from '../evolution.module.css';

/** Four rising bars, for something that is happening now. */
export const Signal = () => (
  <span class={css.signal} aria-hidden="true">
    <i />
    <i />
    <i />
    <i />
  </span>
);
