import { formatCompact } from '../../core/format';
import { sentence } from '../../i18n/sentence';
import { ceilingOf, getLevelCeilings } from './level-ceilings';

/** Says where money for quality or promotion ends: at what the level lets a song have. */
export function CeilingLine({ quality = 50 }: { quality?: number }) {
  const most = formatCompact(ceilingOf({ quality }, getLevelCeilings().streamPerSong));
  const streams = <b class="whitespace-nowrap text-ink">{most} streams</b>;
  return (
    <p class="small">
      {quality < 50
        ? sentence`At your level and a quality of ${quality} a song can't pass ${streams} a week, unless it goes viral.`
        : sentence`At your level a song can't pass ${streams} a week, unless it goes viral.`}
    </p>
  );
}
