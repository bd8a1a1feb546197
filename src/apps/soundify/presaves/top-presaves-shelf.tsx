/*
 * Draws the pre-save ranking as a shelf of covers, each with its place, weeks left and count. The
 * cards arrive ranked and numbered, so nothing is sorted here, and the place can serve as the key.
 * Whether a card has a destination decides if it can be tapped, and one card without any is enough
 * to set the shelf's onlyShows.
 */
import { formatCompact } from '../../../core/format';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { RowText } from '../../../ui/row-text';
import { Shelf } from '../pieces/shelf';
import { follow } from '../way';
import css from './presaves.module.css';
import type { PresaveCard } from './top-presaves';

/** The most awaited releases. */
export const TopPresaves = ({ cards }: { cards: readonly PresaveCard[] }) => (
  <Shelf
    title="Top Pre-Saves"
    icon="far fa-bookmark"
    note="Coming Soon"
    onlyShows={cards.some(({ to }) => !to)}
  >
    {cards.map((card) => (
      <PresaveCover key={card.place} card={card} />
    ))}
  </Shelf>
);

function PresaveCover({ card }: { card: PresaveCard }) {
  const { place, title, artist, cover, count, weeksLeft, isMine, to } = card;
  // Without a destination, as with other artists' releases, RowText gets no click handler. Place 1
  // has a style of its own, and the player's cards carry a mark that screen readers hear as
  // "Yours".
  return (
    <div class={css.card}>
      <span class="relative block">
        <Cover src={cover} size="100%" radius={6} />
        <b class={`${css.rank} ${place === 1 ? css.first : ''}`}>{place}</b>
        <b class={css.left}>{weeksLeft}w left</b>
        {isMine && (
          <span class={css.mine}>
            <Icon name="user" />
            <span class="sr-only">Yours</span>
          </span>
        )}
      </span>
      {/* Makes the text exactly as wide as the cover. */}
      <div class="flex">
        <RowText onClick={to && (() => follow(to))}>
          <span dir="auto" class="mt-2 block truncate font-[620]">
            {title}
          </span>
          <span dir="auto" class="block truncate text-[12px] text-ink-2">
            {artist}
          </span>
          <span class="block font-[620] text-(--app) text-[12px]">{formatCompact(count)} pre-saves</span>
        </RowText>
      </div>
    </div>
  );
}
