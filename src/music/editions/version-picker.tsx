/*
 * Lists the kinds of version that a song can get and makes the one that is clicked. An unknown
 * song id shows nothing. The checking, paying and releasing happen in createVersion.
 */
import { inDollars, type Price, whyNotPay } from '../../common/price';
import type { Song } from '../../core/record/song';
import { closeModal, showModal } from '../../shell/overlays/modal';
import { Icon } from '../../ui/icon';
import { SheetRow } from '../../ui/sheet-row';
import { songWith } from '../catalog/find';
import { createVersion, VERSIONS, versionOf } from './versions';

export function openRemixCreator(id: number): void {
  const song = songWith(id);
  if (song) showModal(`Remix: ${song.title}`, VersionPicker, { song });
}

/** The price as text: "$500", "10 Energy" or "Free". */
export function costOf(price: Price): string {
  // Cash wins: a price with both shows only the cash, and a cash of 0 falls through to energy.
  if (price.cash) return inDollars(price);
  return price.energy ? `${price.energy} Energy` : 'Free';
}

/**
 * A row whose version exists gets a check mark and no obstacle, so a lack of money isn't shown for
 * it.
 */
function VersionPicker({ song }: { song: Song }) {
  // createVersion throws when it refuses, so closeModal isn't reached and the list stays open.
  const make = (type: string) => {
    createVersion(song.id, type);
    closeModal();
  };
  return (
    <div class="text-ink">
      {VERSIONS.map((kind) => (
        <SheetRow
          key={kind.type}
          icon={kind.icon}
          value={kind.name}
          obstacle={versionOf(song, kind) ? null : whyNotPay(kind.price)}
          line={`${kind.line} Cost: ${costOf(kind.price)}`}
          trailing={
            <span class={`small ${versionOf(song, kind) ? 'text-up' : ''}`}>
              {versionOf(song, kind) && <Icon name="check" />} {kind.tag}
            </span>
          }
          onClick={() => make(kind.type)}
        />
      ))}
    </div>
  );
}
