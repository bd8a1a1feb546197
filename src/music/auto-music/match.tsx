/*
 * Draws one row of the search results, where a tap on the text loads the details through review.
 * The cover beside it goes through the item's addresses as the browser fails to load them, and
 * then asks withCover for a picture. That picture stays in the row's own state and is not written
 * back to finder.
 */
import { useEffect, useState } from 'preact/hooks';
import { sentence } from '../../i18n/sentence';
import { Icon } from '../../ui/icon';
import { RowText } from '../../ui/row-text';
import { minutes } from '../catalog/minutes';
import type { CatalogueItem } from './catalogue-item';
import { withCover } from './covers';
import { finder, review } from './finder';

/** A search result. */
export function Match({ item }: { item: CatalogueItem }) {
  const { title, artist, date, length, type } = item;
  return (
    <div class="relative flex h-full items-center gap-3">
      <MatchCover item={item} />
      <RowText onClick={() => review(item)}>
        <span dir="auto" class="block truncate font-[640] leading-tight">
          {title}
        </span>
        <span dir="auto" class="small block truncate">
          {[artist, date.slice(0, 4)].filter(Boolean).join(' · ')}
        </span>
        <span class="block text-[11px] text-ink-3">
          {finder.value.kind === 'song' ? minutes(length) || '—:—' : type}
        </span>
      </RowText>
      <Icon name="chevron-right" class="text-small text-ink-3" />
    </div>
  );
}

/** Only drawn near the visible part of the list, so that no other covers are loaded. */
function MatchCover({ item }: { item: CatalogueItem }) {
  const { title, coverArt, coverAlternates } = item;
  const [failed, setFailed] = useState(0);
  const [instead, setInstead] = useState('');
  const addresses = [...new Set([coverArt, ...coverAlternates])].filter(Boolean);
  // With two addresses, failed goes from 0 to 2, and at 2 none is left. An item without addresses
  // never gets there and keeps the plain icon.
  const hasNone = addresses.length > 0 && failed >= addresses.length;
  // Runs again only when hasNone changes, so withCover is asked once after the last address has
  // failed. The cleanup clears isShown, and a picture that arrives after the row has gone is
  // dropped.
  useEffect(() => {
    let isShown = true;
    if (hasNone)
      withCover(item).then(
        ({ coverArt: picture }) => isShown && setInstead(picture),
        () => {},
      );
    return () => {
      isShown = false;
    };
  }, [hasNone]);

  // If the substitute fails too, instead becomes empty and failed already points past the end, so
  // that only the icon remains.
  const src = instead || addresses[failed];
  return (
    <span class="relative grid size-15 shrink-0 place-items-center overflow-hidden rounded-[10px] bg-riser text-ink-3">
      <Icon name="music" />
      {src && (
        <img
          key={src}
          src={src}
          alt={sentence`${title} cover art`}
          loading="lazy"
          decoding="async"
          draggable={false}
          class="fills-frame bg-riser"
          onError={() => (instead ? setInstead('') : setFailed(failed + 1))}
        />
      )}
    </span>
  );
}
