import { formatCompact } from '../../core/format';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { ceilingOf, getLevelCeilings } from './level-ceilings';

interface CeilingLineProps {
  quality?: number;
  /** The streams that the song will probably get, if there is a forecast. */
  likely?: number;
}

/** The best week that any of the player's songs has had. */
const bestWeek = (): number => Math.max(0, ...state.songs.map((song) => song.peakWeeklyStreams));

/**
 * Explains up to which streams it pays to spend money on quality or promotion at the player's level. Artists who are
 * far below the limit don't see it: to them it would sound like a promise.
 */
export function CeilingLine({ quality = 50, likely = bestWeek() }: CeilingLineProps) {
  const most = ceilingOf({ quality }, getLevelCeilings().streamPerSong);
  if (likely < most / 20) return null;
  const streams = <b class="whitespace-nowrap text-ink">{formatCompact(most)} streams</b>;
  return (
    <p class="small">
      {quality < 50
        ? sentence`At your level, a song with a quality of ${quality} can't get more than ${streams} a week unless it goes viral.`
        : sentence`At your level, a song can't get more than ${streams} a week unless it goes viral.`}
    </p>
  );
}
