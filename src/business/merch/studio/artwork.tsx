import type { ComponentChildren } from 'preact';
import { Cover } from '../../../ui/cover';
import { PlainButton } from '../../../ui/plain-button';
import { coversOnShelf } from './catalogue';
import { putArtwork, uploadArtwork } from './design';
import css from './studio.module.css';

interface ArtworkProps {
  /** The text of the button. */
  children: string;
  /** Called when the picture is on the product. */
  onAdded?: () => void;
  /** Another button beside that for photos. */
  beside?: ComponentChildren;
}

/** Lets the player choose a picture: one of their own covers, or a photo. */
export function Artwork({ children, onAdded, beside }: ArtworkProps) {
  return (
    <>
      <OwnCovers
        onPick={(cover) => {
          putArtwork(cover);
          onAdded?.();
        }}
      />
      <div class={`mt-3 grid gap-2 large-text:grid-cols-1 ${beside ? 'grid-cols-2 [&>button]:px-3' : ''}`}>
        <PlainButton onClick={async () => (await uploadArtwork()) && onAdded?.()}>{children}</PlainButton>
        {beside}
      </div>
    </>
  );
}

/** The covers of the player's music. One of them is used like a photo. */
export function OwnCovers({ onPick }: { onPick: (cover: string) => void }) {
  const covers = coversOnShelf();
  if (covers.length === 0) return null;
  return (
    <>
      <p class="label mt-4 mb-2">From your music</p>
      <div class={css.covers}>
        {covers.map(({ title, coverArt }) => (
          <button
            key={coverArt}
            type="button"
            aria-label={`Use the cover of ${title}`}
            onClick={() => onPick(coverArt)}
          >
            <Cover src={coverArt} size={72} />
          </button>
        ))}
      </div>
    </>
  );
}
