import css from '../evolution.module.css';

/** An animated sign for something that is happening now. */
export const Signal = ({ isTall }: { isTall?: boolean }) => (
  <span class={`${css.signal} ${isTall ? css.tall : ''}`} aria-hidden="true">
    <i />
    <i />
    <i />
    <i />
  </span>
);
