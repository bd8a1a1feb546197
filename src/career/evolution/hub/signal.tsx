import css from '../evolution.module.css';

/** Something is in the air. */
export const Signal = ({ isTall }: { isTall?: boolean }) => (
  <span class={`${css.signal} ${isTall ? css.tall : ''}`} aria-hidden="true">
    <i />
    <i />
    <i />
    <i />
  </span>
);
