import css from './arrow-on-picture.module.css';

/** Room for the frame's arrow on a picture that scrolls away under it. */
export const ArrowOnPicture = () => (
  <div class={css.back}>
    <span class="way-back-room" />
  </div>
);
