import css from './arrow-on-picture.module.css';

/** Leaves room for the frame's back arrow on a picture that scrolls away. */
export const ArrowOnPicture = () => (
  <div class={css.back}>
    <span class="way-back-room" />
  </div>
);
