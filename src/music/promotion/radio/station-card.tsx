/*
 * Draws a station as a card that depends on the player's buzz. Below the station's limit,
 * StationCard shows a grey card with a lock and the buzz needed. From the limit on, it adds
 * OpenStation with figures, the host and the actions, which open modals by name and pass only the
 * station's id. All values are read from the state while rendering, so a card is as fresh as its
 * last render.
 */
import { formatCompact, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import type { RadioStation } from '../../../data/radio-stations';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { About } from '../../../ui/about';
import { Icon } from '../../../ui/icon';
import { invitationNeeds, isInvited, relationLabel, relationWith } from './hosts';
import { Figures, HostBadge, SignalBars } from './pieces';
import { pitchCooldown } from './pitch';
import css from './radio.module.css';

/**
 * Names for the tier of a station. A new tier needs an entry here before its card can show a
 * level.
 */
const LEVELS = { 1: 'Local', 2: 'Regional', 3: 'National', 4: 'Global' } as const;

/** Stations stay closed to artists whom hardly anybody talks about. */
export const isOpenToPlayer = ({ reqBuzz }: RadioStation): boolean => state.buzz >= reqBuzz;

interface StationCardProps {
  station: RadioStation;
  /** True if there is a song to pitch and the player may have another one on the air. */
  takesPitches: boolean;
}

/**
 * The article carries the station's name as its label, since the buttons inside read the same on
 * each open card.
 */
export function StationCard({ station, takesPitches }: StationCardProps) {
  // The tier also sets the signal bars: SignalBars colours tier * 6 - 1 pixels, so tier 1 gives 5
  // and tier 4 gives 23.
  const { name, freq, genre, tier, reqBuzz, accent } = station;
  // Having exactly the required buzz is enough. The colours, the lock and the lower half of the
  // card all follow from this one value.
  const isOpen = isOpenToPlayer(station);
  return (
    <article
      class={`card ${isOpen ? '' : 'bg-night text-ink-2'}`}
      style={{ '--tint': isOpen ? accent : 'var(--color-ink-3)' }}
      aria-label={name}
    >
      <header class="flex items-center gap-3">
        <span class={`bar-text ${css.frequency}`}>
          <b class="figure">{freq}</b>
          FM
        </span>
        <div class="min-w-0 flex-1">
          <h3 class="title truncate text-[17px]">{name}</h3>
          <p class="small flex gap-2.5">
            <span class="truncate">{inSense(genre, 'radio')}</span>
            {!isOpen && (
              <b class="shrink-0 text-ink">
                <Icon name="lock" /> {formatCompact(reqBuzz)} Buzz
              </b>
            )}
          </p>
        </div>
        <SignalBars lit={tier} colour={isOpen ? accent : 'var(--color-ink-3)'} />
      </header>
      {isOpen ? (
        <OpenStation station={station} takesPitches={takesPitches} />
      ) : (
        <p class="small mt-3">Reach {formatCompact(reqBuzz)} Buzz to unlock this station.</p>
      )}
    </article>
  );
}

/**
 * Its three main buttons follow different rules. Pitching needs takesPitches, the interview needs
 * an invitation, and payola can be tapped at any time, even during a cooldown.
 */
function OpenStation({ station, takesPitches }: StationCardProps) {
  // The impact counts for a day in the figures below: 1,000 is shown as a reach of 7,000 a week.
  const { id, name, impact, cost, tier } = station;
  // A cooldown only takes the highlight from the pitch button and adds a chip with the weeks left.
  // The button still opens the card, where PitchCard explains the wait and closes the songs.
  const cooldown = pitchCooldown(station);
  return (
    <>
      <Figures
        of={[
          ['Reach/Wk', formatCompact(impact * 7)],
          ['Pitch Fee', formatMoney(cost)],
          ['Level', LEVELS[tier]],
        ]}
      >
        {cooldown > 0 && <span class={css.chip}>{cooldown}w Cooldown</span>}
      </Figures>
      <Host station={station} />
      <div class="mt-3.5 flex items-stretch gap-2">
        <button
          type="button"
          class={`${css.action} ${cooldown > 0 ? '' : css.main}`}
          disabled={!takesPitches}
          onClick={() => open('submitToRadioModal', { stationId: id })}
        >
          Pitch Track
          <About>{name}</About>
        </button>
        <button
          type="button"
          class={css.action}
          disabled={!isInvited(station)}
          onClick={() => open('radioInterviewModal', { stationId: id })}
        >
          Interview
          <About>{name}</About>
          {!isInvited(station) && <span class="small text-inherit">{invitationNeeds(station)}</span>}
        </button>
        <button
          type="button"
          title="Payola"
          class={`${css.action} ${css.square}`}
          onClick={() => open('payolaRadioModal', { stationId: id })}
        >
          <Icon name="money-bill-wave" label="Payola" />
          <About>{name}</About>
        </button>
      </div>
    </>
  );
}

/**
 * Shows the host beside a button for getting to know them. That button has only an icon, so its
 * label has to name the host.
 */
function Host({ station }: { station: RadioStation }) {
  const { id, dj, djTitle } = station;
  // Read once for the number and its label, so that the two agree. HostBadge reads the relation
  // itself for its ring.
  const relation = relationWith(station);
  return (
    <div class="mt-3.5 flex items-center gap-3">
      <HostBadge station={station} size={48} />
      <p class="min-w-0 flex-1">
        <b class="block truncate font-[680]">{dj}</b>
        <span class="small block truncate">{djTitle}</span>
        <span class="small block truncate text-ink">
          {relation}% — {inSense(relationLabel(relation), 'a host')}
        </span>
      </p>
      <button
        type="button"
        aria-label={sentence`Network with ${dj}`}
        class={`${css.action} ${css.square}`}
        onClick={() => open('networkWithDJ', { stationId: id })}
      >
        <Icon name="user-plus" />
      </button>
    </div>
  );
}
