import type { ComponentChildren } from 'preact';
import { Cover } from '../../../ui/cover';
import { PlainButton } from '../../../ui/plain-button';
import { type CoverOnShelf, coversOnShelf } from './catalogue';
import { isOn, putArtwork, putCover, upload } from './design';
import type { MerchDraft } from './draft';
import css from './studio.module.css';

interface ArtworkProps {
  product: MerchDraft;
  /** The text of the button. */
  children: string;
  /** Called when the picture is on the product. */
  onAdded?: () => void;
  /** Another button beside that for photos. */
  beside?: ComponentChildren;
}

/** Lets the player choose a picture: one of their own covers, or a photo. */
export function Artwork({ product, children, onAdded, beside }: ArtworkProps) {
  return (
    <>
      <OwnCovers
        isChosen={(cover) => isOn(product, cover)}
        onPick={(cover) => {
          putCover(cover);
          onAdded?.();
        }}
      />
      <div class={`mt-3 grid gap-2 large-text:grid-cols-1 ${beside ? 'grid-cols-2 [&>button]:px-3' : ''}`}>
        <PlainButton
          onClick={() =>
            upload((picture) => {
              putArtwork(picture);
              onAdded?.();
            })
          }
        >
          {children}
        </PlainButton>
        {beside}
      </div>
    </>
  );
}

interface OwnCoversProps {
  isChosen: (cover: string) => boolean;
  onPick: (cover: CoverOnShelf) => void;
}

/** The covers of the player's music, for those who have no photo at hand. */
export function OwnCovers({ isChosen, onPick }: OwnCoversProps) {
  const covers = coversOnShelf();
  if (covers.length === 0) return null;
  return (
    <>
      <p class="label mt-4 mb-2">From your music</p>
      <div class={css.covers}>
        {covers.map((cover) => (
          <button
            key={`${cover.kind} ${cover.work.id}`}
            type="button"
            aria-label={`Use the cover of ${cover.work.title}`}
            aria-pressed={isChosen(cover.work.coverArt)}
            onClick={() => onPick(cover)}
          >
            <Cover src={cover.work.coverArt} size={72} />
          </button>
        ))}
      </div>
    </>
  );
}
