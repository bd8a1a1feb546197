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
  // It stays here if the player writes something else on another screen in front of this one.
  const own = useRef<typeof latest>(null);
  if (latest?.place === place) own.current = latest;
  else if (own.current?.place !== place) own.current = null;
  const end = () => {
    const { current } = own;
    own.current = null;
    // Another draft may be the latest by now, or another career may be open.
    if (current && smallDraft.value?.id === current.id) smallDraft.set(null);
  };
  useEffect(() => (saved ? end : undefined), []);

  const { text, picked, picture } = own.current ?? { ...NOTHING, ...saved };
  return {
    text,
    picked,
    picture,
    change(contents) {
      if (smallDraft.value?.place === place) smallDraft.change(contents);
      else smallDraft.set({ place, text, picked, picture, ...contents });
      own.current = smallDraft.value;
    },
    end,
  };
}
