import { useEffect, useRef } from 'preact/hooks';
import { type SmallDraft, smallDraft } from '../core/small-draft';
import { useLive } from './use-live';

type Contents = Omit<SmallDraft, 'place'>;

interface Draft extends Contents {
  change(contents: Partial<Contents>): void;
  /** Call this when it is sent or thrown away. */
  end(): void;
}

const NOTHING: Contents = { text: '', picked: [], picture: null };

/**
 * Like `useState`, for a reply, a biography or a playlist, which must still be there after the phone has closed the game.
 * `place` names the screen and what it is about. With `saved`, which is what the player begins with, the draft also ends
 * when they leave the screen.
 */
export function useSmallDraft(place: string, saved?: Partial<Contents>): Draft {
  const latest = useLive(smallDraft);
  const own = latest?.place === place ? latest : null;
  const id = useRef<number | null>(null);
  id.current = own?.id ?? null;
  const end = () => {
    // Another career may be open by now.
    if (smallDraft.value && smallDraft.value.id === id.current) smallDraft.set(null);
  };
  useEffect(() => (saved ? end : undefined), []);

  const { text, picked, picture } = own ?? { ...NOTHING, ...saved };
  return {
    text,
    picked,
    picture,
    change(contents) {
      if (smallDraft.value?.place === place) smallDraft.change(contents);
      else smallDraft.set({ place, text, picked, picture, ...contents });
      id.current = smallDraft.value!.id;
    },
    end,
  };
}
