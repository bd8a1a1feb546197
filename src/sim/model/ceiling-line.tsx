import { formatCompact } from '../../core/format';
import { sentence } from '../../i18n/sentence';
import { ceilingOf, getLevelCeilings } from './level-ceilings';

/** Explains up to which streams it pays to spend money on quality or promotion at the player's level. */
export function CeilingLine({ quality = 50 }: { quality?: number }) {
  const most = formatCompact(ceilingOf({ quality }, getLevelCeilings().streamPerSong));
  const streams = <b class="whitespace-nowrap text-ink">{most} streams</b>;
  return (
    <p class="small">
      {quality < 50
        ? sentence`At your level, a song with a quality of ${quality} can't get more than ${streams} a week unless it goes viral.`
        : sentence`At your level, a song can't get more than ${streams} a week unless it goes viral.`}
    </p>
  );
}
