import { formatCompact } from '../../core/format';
import { ceilingOf, getLevelCeilings } from './level-ceilings';

/** Says where money for quality or promotion ends: at what the level lets a song have. */
export function CeilingLine({ quality = 50 }: { quality?: number }) {
  const most = formatCompact(ceilingOf({ quality }, getLevelCeilings().streamPerSong));
  return (
    <p class="small">
      At your level{quality < 50 && ` and a quality of ${quality}`} a song can't pass{' '}
      <b class="whitespace-nowrap text-ink">{most} streams</b> a week, unless it goes viral.
    </p>
  );
}
