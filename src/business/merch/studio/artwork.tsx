import type { ComponentChildren } from 'preact';
import { Cover } from '../../../ui/cover';
import { PlainButton } from '../../../ui/plain-button';
import { coversOnShelf } from './catalogue';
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
  const covers = coversOnShelf();
  return (
    <>
      {covers.length > 0 && (
        <>
          <p class="label mt-4 mb-2">From your music</p>
          <div class={css.covers}>
            {covers.map((cover) => (
              <button
                key={`${cover.kind} ${cover.work.id}`}
                type="button"
                aria-label={`Use the cover of ${cover.work.title}`}
                aria-pressed={isOn(product, cover.work.coverArt)}
                onClick={() => {
                  putCover(cover);
                  onAdded?.();
                }}
              >
                <Cover src={cover.work.coverArt} size={72} />
              </button>
            ))}
          </div>
        </>
      )}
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
