import { Cover } from '../../../ui/cover';
import { coversOnShelf } from './catalogue';
import css from './studio.module.css';

interface OwnCoversProps {
  /** Whether the product carries this cover, where it has just one. Eyes see it on the product. */
  isUsed?: (cover: string) => boolean;
  onPick: (cover: string) => void;
}

/** The covers of the player's music. One of them is used like a photo. */
export function OwnCovers({ isUsed, onPick }: OwnCoversProps) {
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
            aria-pressed={isUsed?.(coverArt)}
            onClick={() => onPick(coverArt)}
          >
            <Cover src={coverArt} size={72} />
          </button>
        ))}
      </div>
    </>
  );
}
