/*
 * Shows the game's artworks as a grid of buttons, with one for a random cover at the end. Each
 * button passes the path of a picture to `use`, and what happens with it is up to the caller. The
 * picker keeps no choice of its own, only whether a picture has failed to load.
 */
import { useState } from 'preact/hooks';
import { getRandomLocalCover } from '../../data/pictures';
import { Cover } from '../../ui/cover';
import { Growing } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { GAME_ARTWORKS } from './game-artworks.data';

/** Lets the player choose a stock picture. Pictures are loaded when they become visible. */
export function ArtworkPicker({ use }: { use: (path: string) => unknown }) {
  // Stays true until the picker is closed, even if later pictures load.
  const [isMissing, setMissing] = useState(false);
  // Error events of images don't bubble, so the outer element has to catch them on their way down.
  // One handler then covers all pictures in the grid, and a single failure is enough to show the
  // notice.
  return (
    <div class="pb-20" onErrorCapture={() => setMissing(true)}>
      {isMissing && (
        <p role="status" class="small sticky top-0 z-1 mb-2 rounded-tile bg-stage py-2">
          Some pictures didn't load. Check your connection.
        </p>
      )}
      <div class="grid grid-cols-3 gap-[9px]">
        <Growing onePhone={24}>
          {[
            ...GAME_ARTWORKS.map(({ src, label }) => (
              <button
                key={src}
                type="button"
                title={label}
                class="relative aspect-square overflow-hidden rounded-[11px] transition-transform active:scale-95"
                onClick={() => use(src)}
              >
                <Cover src={src} size="100%" radius={11} />
                <span class="absolute inset-x-0 bottom-0 text-balance bg-linear-to-t from-black/85 to-transparent px-1.5 pt-5 pb-1.5 text-[10px] font-extrabold text-white leading-tight">
                  {label}
                </span>
              </button>
            )),
            <button
              key="random"
              type="button"
              class="grid aspect-square place-content-center justify-items-center gap-2 rounded-[11px] bg-violet-soft text-violet-light transition-transform active:scale-95"
              onClick={() => use(getRandomLocalCover())}
            >
              <Icon name="dice" class="text-title" />
              <span class="text-[12px] font-bold">Random cover</span>
            </button>,
          ]}
        </Growing>
      </div>
    </div>
  );
}
