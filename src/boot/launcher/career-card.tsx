import type { ComponentChildren } from 'preact';
import { phoneDate } from '../../common/date-text';
import { formatCompact, formatMoney } from '../../core/format';
import { readGameDay } from '../../core/game-date';
import type { SlotMeta } from '../../core/saving/slot-registry';
import { inSense } from '../../i18n/in-language';
import { Icon } from '../../ui/icon';
import { dragPress, menuCard, pressCard, releaseCard, tapCard } from './card-gestures';
import type { CareerCard as Card } from './cards';
import css from './career-card.module.css';
import { CareerRecord } from './career-record';
import { pickCareer } from './open-career';

/** A career in the launcher. A tap opens it; a long press or three taps open its menu. */
export function CareerCard({ card }: { card: Card }) {
  const { slot } = card;
  return (
    <button
      type="button"
      data-slot={slot}
      class={css.card}
      onPointerDown={(event) => pressCard(slot, event.clientX, event.clientY)}
      onPointerMove={(event) => dragPress(event.clientX, event.clientY)}
      onPointerUp={releaseCard}
      onPointerCancel={releaseCard}
      onClick={(event) => {
        // Clicks without a pointer come from a keyboard or screen reader, so open the career at once.
        if (event.detail === 0) void pickCareer(slot);
        else tapCard(slot, event.detail);
      }}
      onContextMenu={(event) => {
        event.preventDefault();
        if ((event as unknown as PointerEvent).pointerType !== 'touch') menuCard(slot);
      }}
    >
      <CardContent card={card}>
        <Icon name="chevron-right" class={css.chevron} />
      </CardContent>
    </button>
  );
}

/** What a card says, whether it can be opened or moved. The children stand at its end. */
export function CardContent({ card, children }: { card: Card; children?: ComponentChildren }) {
  const played = lastPlayed(card);
  return (
    <>
      <CareerRecord career={card} class={css.record} />
      <span class={css.text}>
        <span class={css.name}>
          <span id={`cvtl-name-${card.slot}`} dir="auto">
            {card.name}
          </span>
          {card.isCurrent && <span class={css.chip}>{inSense('Current', 'a career')}</span>}
          {card.pinned && <Icon name="thumbtack" />}
        </span>
        <span class={css.facts}>
          <span>{card.genre || 'Pop'}</span>
          <span>Slot {card.slot}</span>
          <span>{gameDate(card)}</span>
        </span>
        <span class={css.figures}>
          <span>
            <Icon name="users" />
            {formatCompact(card.fans)}
          </span>
          <span>
            <Icon name="wallet" />
            {formatMoney(card.cash)}
          </span>
          {played && (
            <span class={css.played}>
              <bdi>{played}</bdi>
            </span>
          )}
        </span>
      </span>
      {children}
    </>
  );
}

/** The date of the career: "Week 2 of September, 2027". If it isn't known, only the number of the week. */
function gameDate({ date, week }: SlotMeta): string {
  const day = readGameDay(date, week);
  if (!day) return `Week ${week || 1}`;
  const month = day.toLocaleString('en', { month: 'long' });
  return `Week ${Math.ceil(day.getDate() / 7)} of ${month}, ${day.getFullYear()}`;
}

/** The day of the last save, written in the language of the phone. */
function lastPlayed({ updated }: SlotMeta): string | null {
  const day = new Date(updated || Number.NaN);
  if (Number.isNaN(day.getTime())) return null;
  return phoneDate(day, 'short');
}
