import { closeBottomSheet } from '../../shell/overlays/sheet';
import { Cover } from '../../ui/cover';
import { GAME_ARTWORKS } from './game-artworks.data';

/** The game's own pictures; each is loaded as it is seen. */
export function ArtworkPicker({ use }: { use: (path: string) => unknown }) {
  return (
    <div class="grid grid-cols-3 gap-[9px] pb-20">
      {GAME_ARTWORKS.map(({ src, label }) => (
        <button
          key={src}
          type="button"
          title={label}
          class="relative aspect-square overflow-hidden rounded-[11px] transition-transform active:scale-95"
          onClick={() => {
            closeBottomSheet();
            use(src);
          }}
        >
          <Cover src={src} size="100%" radius={11} />
          <span class="absolute inset-x-0 bottom-0 truncate bg-linear-to-t from-black/85 to-transparent px-1.5 pt-5 pb-1.5 text-[10px] font-extrabold text-white">
            {label}
          </span>
        </button>
      ))}
    </div>
  );
}
