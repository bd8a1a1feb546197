import { formatCompact } from '../../core/format';
import { Icon } from '../../ui/icon';
import './career-card.css';
import { dragPress, menuCard, pressCard, releaseCard, tapCard } from './card-gestures';
import { cashOf, gameDate, lastPlayed, nameWidth } from './card-text';
import type { CareerCard as Card } from './cards';
import { CareerRecord } from './career-record';
import { pickCareer } from './open-career';

/** One career of the shelf. A tap opens it; a long press or three taps open what can be done with it. */
export function CareerCard({ card, isFirst }: { card: Card; isFirst: boolean }) {
  const { slot, name, genre, isCurrent } = card;
  const played = lastPlayed(card);
  return (
    <button
      type="button"
      data-slot={slot}
      class={`cvtl-card ${isCurrent ? 'cvtl-cur' : ''} ${isFirst ? 'cvtl-first' : ''}`}
      onPointerDown={(event) => pressCard(slot, event.clientX, event.clientY)}
      onPointerMove={(event) => dragPress(event.clientX, event.clientY)}
      onPointerUp={releaseCard}
      onPointerCancel={releaseCard}
      onClick={(event) => {
        // A click without a pointer comes from the keyboard or a screen reader.
        if (event.detail === 0) void pickCareer(slot);
        else tapCard(slot, event.detail);
      }}
      onContextMenu={(event) => {
        event.preventDefault();
        if ((event as unknown as PointerEvent).pointerType !== 'touch') menuCard(slot);
      }}
    >
      <CareerRecord career={card} isPlaying={isCurrent} />
      <span class="cvtl-text">
        <span class="cvtl-name" style={{ '--ems': nameWidth(name) }}>
          <span dir="auto">{name}</span>
          {isCurrent && <span class="cvtl-chip">Current</span>}
          {card.pinned && <Icon name="thumbtack" />}
          <Icon name="chevron-right" />
        </span>
        <span class="cvtl-figures">
          <span>
            <Icon name="users" />
            {formatCompact(card.fans)}
          </span>
          <span>
            <Icon name="wallet" />
            {cashOf(card)}
          </span>
        </span>
        <span class="cvtl-facts">
          <span>{genre || 'Pop'}</span>
          <span>Slot {slot}</span>
          <span>{gameDate(card)}</span>
        </span>
        {played && <span class="cvtl-played">{played}</span>}
      </span>
    </button>
  );
}
