import { checkPrice, inDollars, type Price } from '../../common/price';
import { energyCost } from '../../core/energy';
import type { Song } from '../../core/record/song';
import { whyNot } from '../../core/refusal';
import { closeModal, showModal } from '../../shell/overlays/modal';
import { Icon } from '../../ui/icon';
import { SheetRow } from '../../ui/sheet-row';
import { songWith } from '../catalog/find';
import { createVersion, refuseBesideNewVersion, VERSIONS, versionOf } from './versions';

export function openRemixCreator(id: number): void {
  const song = songWith(id);
  if (song) showModal(`Remix: ${song.title}`, VersionPicker, { song });
}

/** The price as text: "$500", "10 Energy" or "Free". */
export function costOf(price: Price): string {
  if (price.cash) return inDollars(price);
  const energy = energyCost(price.energy ?? 0);
  return energy > 0 ? `${energy} Energy` : 'Free';
}

function VersionPicker({ song }: { song: Song }) {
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
          obstacle={
            versionOf(song, kind)
              ? null
              : whyNot(() => {
                  refuseBesideNewVersion(song);
                  checkPrice(kind.price);
                })
          }
          line={`${kind.line} Cost: ${costOf(kind.price)}`}
          trailing={
            versionOf(song, kind) && (
              <span class="text-up">
                <Icon name="check" /> Out
              </span>
            )
          }
          onClick={() => make(kind.type)}
        />
      ))}
    </div>
  );
}
