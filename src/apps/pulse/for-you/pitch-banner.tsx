import { RowText } from '../../../ui/row-text';
import css from './for-you.module.css';

/** The way onto a playlist. */
export const PitchBanner = ({ onClick }: { onClick: () => unknown }) => (
  <div class={css.pitch}>
    <RowText onClick={onClick}>
      <b>Get On A Playlist</b>
      <span class="mt-1 block font-[600] text-[13px] leading-snug">
        Pitch your music to Pulse curators for a chance to blow up
      </span>
    </RowText>
    <span class={css.now}>Pitch Now</span>
  </div>
);
