/*
 * Shows the bribe before and after it is paid. The first card states the fee, the weekly streams
 * at Heavy rotation and the fine, then lists the songs; picking one runs `executePayola` at once,
 * with no further question. The second card tells how it ended. Both take the fine from `fineFor`,
 * so the warning and the outcome agree.
 */
import { formatCompact, formatMoney } from '../../../core/format';
import { type RadioStation, weeklyPlays } from '../../../data/radio-stations';
import { sentence } from '../../../i18n/sentence';
import { closeModal } from '../../../shell/overlays/modal';
import { Icon } from '../../../ui/icon';
import { bribeFor, executePayola, fineFor, SCANDAL } from './payola';
import { Continue, Notice, SongsToPlay } from './pieces';

/** Lets the player pay the station for playing a song. */
export const PayolaCard = ({ station }: { station: RadioStation }) => (
  <>
    <div class="list-top pb-3">
      <p class="flex gap-2.5 rounded-tile border border-down/40 p-3 text-[13px]">
        <Icon name="triangle-exclamation" class="mt-0.5 text-down" />
        <span>
          <b class="block text-down">Illegal Broadcasting Bribe</b>
          Guarantees Heavy Rotation but carries a 20% chance of being caught by federal regulators.
        </span>
      </p>
      <p class="mt-3 flex items-baseline justify-between">
        <span class="label">Under the Table Fee</span>
        <b class="figure text-[20px] text-ink">{formatMoney(bribeFor(station).cash)}</b>
      </p>
      <p class="mt-2 flex items-baseline justify-between">
        <span class="label">Weekly Streams</span>
        <b class="text-ink">{formatCompact(weeklyPlays(station, 'Heavy'))}</b>
      </p>
      <p class="mt-2 flex items-baseline justify-between">
        <span class="label">Fine if You're Caught</span>
        <b class="text-down">{formatMoney(fineFor(station))}</b>
      </p>
    </div>
    <SongsToPlay
      station={station}
      icon="money-bill-wave"
      onPick={(song) => {
        // Runs while the card is still open, so if it throws, the card stays and the player can
        // pick again.
        executePayola(station, song);
        closeModal();
      }}
    />
  </>
);

interface PayolaOutcomeProps {
  station: RadioStation;
  title: string;
  /**
   * Settled before the card opens; the card only chooses the notice by it.
   */
  isExposed: boolean;
}

/**
 * The 8 weeks are plain text, while `putOnAir` takes the length from `ROTATIONS`. If the Heavy
 * entry changes there, this sentence has to change with it.
 */
export const PayolaOutcome = ({ station, title, isExposed }: PayolaOutcomeProps) => (
  <>
    {isExposed ? (
      <Notice icon="scale-balanced" colour="var(--color-down)" title="FCC Investigation">
        Your payola scheme was exposed by an investigative journalist.
        <p class="mt-4 font-[680] text-down">-${formatCompact(fineFor(station))} Fine</p>
        <p class="font-[680] text-down">-{SCANDAL} Buzz (Scandal)</p>
      </Notice>
    ) : (
      <Notice icon="handshake" colour="var(--color-up)" title="Heavy Rotation Secured">
        {sentence`The DJ got the wire. "${title}" will play every hour for 8 weeks.`}
      </Notice>
    )}
    <Continue />
  </>
);
