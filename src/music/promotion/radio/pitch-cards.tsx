/*
 * Shows the two ends of a pitch: the card on which a song is chosen, and the answer of the
 * station. PitchCard reads the fee, the bonuses and the cooldown from pitch.ts and hands the
 * tapped song to processRadioSubmission, which closes the modal itself. Verdict works from its
 * props alone and looks up no song.
 */
import { formatMoney } from '../../../core/format';
import type { RotationLevel } from '../../../core/record/song-promotion';
import type { RadioStation } from '../../../data/radio-stations';
import { sentence } from '../../../i18n/sentence';
import { Icon } from '../../../ui/icon';
import { Continue, LEVEL_COLOURS, Notice, SongsToPlay } from './pieces';
import { cooldownText, hostBonus, labelBonus, pitchCooldown, processRadioSubmission } from './pitch';
import css from './radio.module.css';

/** Lets the player choose a song to pitch to the station. */
export function PitchCard({ station }: { station: RadioStation }) {
  // A cooldown closes the list of songs but not the card, so the player can still read how long to
  // wait.
  const isCoolingDown = pitchCooldown(station) > 0;
  // A bonus of 0 leaves false in its place, and the paragraph below skips such parts.
  const odds = [
    'Odds: Song Quality',
    hostBonus(station) > 0 && `+${hostBonus(station)}% DJ Bonus`,
    labelBonus() > 0 && sentence`+${labelBonus()}% Label Boost`,
  ];
  return (
    <>
      <div class="list-top pb-3">
        <div class="flex items-baseline justify-between gap-3">
          <p class="min-w-0">
            <span class="label block">Station</span>
            <b class="text-ink">{station.name}</b>
          </p>
          <p class="text-right">
            <span class="label block">Fee</span>
            <b class="text-ink">{formatMoney(station.cost)}</b>
          </p>
        </div>
        <p class="small mt-1.5">{odds.map((part) => part && <span key={part}>{part} </span>)}</p>
        {isCoolingDown && (
          <p class="mt-3 flex gap-2.5 rounded-tile bg-riser p-3 text-[13px]">
            <Icon name="hourglass-half" class="mt-0.5 text-gold" />
            <span>
              <b class="block text-ink">Cooldown Active</b>
              {cooldownText(station)}
            </span>
          </p>
        )}
      </div>
      <SongsToPlay
        station={station}
        icon="paper-plane"
        isClosed={isCoolingDown}
        onPick={(song) => processRadioSubmission(station.id, song.id)}
      />
    </>
  );
}

interface VerdictProps {
  station: RadioStation;
  title: string;
  /**
   * Null if the station passed on the song.
   */
  level: RotationLevel | null;
}

/** The answer of the station. */
export function Verdict({ station, title, level }: VerdictProps) {
  // Both answers name the six weeks in plain words. They have to change together with
  // WEEKS_BETWEEN_PITCHES in pitch.ts.
  if (!level) {
    return (
      <>
        <Notice icon="xmark" colour="var(--color-down)" title="Track Passed" from={station}>
          {sentence`"${<bdi>{title}</bdi>}" didn't fit the current schedule. Build your relationship with ${station.dj} to improve your odds.`}
          <p class="small mt-4">You can resubmit in 6 weeks</p>
        </Notice>
        <Continue />
      </>
    );
  }
  // From here on there is a level, which picks the colour of the notice and the name of the
  // rotation.
  return (
    <>
      <Notice icon="tower-broadcast" colour={LEVEL_COLOURS[level]} title="Track Approved" from={station}>
        {sentence`"${<bdi>{title}</bdi>}" is now in rotation at ${station.name}.`}
        <p>
          <span class={css.level}>{level} Rotation</span>
        </p>
        <p class="small mt-4">Next pitch window opens in 6 weeks</p>
      </Notice>
      <Continue />
    </>
  );
}
