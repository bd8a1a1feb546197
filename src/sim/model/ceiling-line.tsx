import { formatCompact } from '../../core/format';
import { sentence } from '../../i18n/sentence';
import { ceilingOf, getLevelCeilings } from './level-ceilings';

interface CeilingLineProps {
  quality?: number;
  /** The streams that the song will probably get. If they are far below the limit, it isn't mentioned. */
  likely?: number;
}

/** Explains up to which streams it pays to spend money on quality or promotion at the player's level. */
export function CeilingLine({ quality = 50, likely }: CeilingLineProps) {
  const most = ceilingOf({ quality }, getLevelCeilings().streamPerSong);
  if (likely !== undefined && likely < most / 20) return null;
  const streams = <b class="whitespace-nowrap text-ink">{formatCompact(most)} streams</b>;
  return (
    <p class="small">
      {quality < 50
        ? sentence`At your level, a song with a quality of ${quality} can't get more than ${streams} a week unless it goes viral.`
        : sentence`At your level, a song can't get more than ${streams} a week unless it goes viral.`}
    </p>
  );
}
