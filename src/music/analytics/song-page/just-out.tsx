/*
 * Renders a forecast card above a closed fold. The card shows the number from firstWeekAhead in
 * compact form, and its sentence about a competing release appears only if the song has a
 * rivalDropped. The fold is a details element without an open attribute, so it starts closed and
 * the browser opens it without any state here. The children go inside it and are part of the page
 * even while it is closed.
 */
import type { ComponentChildren } from 'preact';
import { formatCompact } from '../../../core/format';
import type { Song } from '../../../core/record/song';
import { sentence } from '../../../i18n/sentence';
import { Icon } from '../../../ui/icon';
import { Section } from '../../../ui/section';
import { firstWeekAhead } from '../../release/likely-week';
import css from './song-page.module.css';

interface JustOutProps {
  /**
   * Read for the forecast and for rivalDropped.
   */
  song: Song;
  /** Shown instead of figures. */
  children: ComponentChildren;
}

/** The page of a song in its first week, before anything has been counted. */
export const JustOut = ({ song, children }: JustOutProps) => (
  <>
    <Section label="Out this week" title="Out now">
      <div class="card border-violet/40 bg-violet-soft">
        <p class="mb-2 flex items-baseline justify-between gap-3">
          <span class="label">Likely first week</span>
          <span class="small">
            <b class="figure text-[21px] text-ink">{formatCompact(firstWeekAhead(song))}</b> streams
          </span>
        </p>
        <p class="small">
          {song.rivalDropped &&
            sentence`${song.rivalDropped} released something the same day and will take some of its listeners. `}
          You'll see its first streams next week. Until then, promote it.
        </p>
      </div>
    </Section>
    <details class={`mt-2 ${css.fold}`}>
      <summary class="card flex cursor-pointer items-center gap-3 py-3.5">
        <span class="min-w-0 flex-1">
          <b class="block font-[640]">Figures and records</b>
          <span class="small">You'll see them after its first week.</span>
        </span>
        <Icon name="chevron-down" class="text-ink-3 text-small" />
      </summary>
      {children}
    </details>
  </>
);
