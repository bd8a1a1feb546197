/*
 * Finds the album's most streamed track in one pass over the rows and shows it as a card. A row
 * with a song opens its details when tapped; a row without one still competes and is shown, but
 * has no link or chevron.
 */
import { formatCompact, formatMoney } from '../../core/format';
import { open } from '../../core/page';
import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';
import { RowText } from '../../ui/row-text';
import { Section } from '../../ui/section';
import type { SectionProps } from './section-props';

/** The most successful track of the album. */
export function TopTrack({ tracks }: SectionProps) {
  const [first, ...others] = tracks;
  if (!first) return null;
  // Only a strictly higher count replaces the best so far, so among 500, 500 and 300 the earlier
  // track stays.
  const top = others.reduce((best, track) => (track.streams > best.streams ? track : best), first);
  const { song, title, coverArt, streams, earnings } = top;
  return (
    <Section label="Top track" title="The album's biggest song">
      <div class="card relative flex items-center gap-3.5 p-3">
        <Cover src={coverArt} size={64} />
        <RowText onClick={song ? () => open('showSongDetails', { id: song.id }) : undefined}>
          <span dir="auto" class="line-clamp-2 break-words font-[680]">
            {title || 'Untitled'}
          </span>
          <span class="small mt-0.5 block">
            {formatCompact(streams)} streams · {formatMoney(earnings)}
          </span>
        </RowText>
        {song && <Icon name="chevron-right" class="mr-1 text-ink-3 text-small" />}
      </div>
    </Section>
  );
}
