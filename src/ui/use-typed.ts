import { useState } from 'preact/hooks';

interface Contents {
  text: string;
  /** Ids of songs or videos. */
  picked: readonly number[];
  picture: string | null;
}

interface Typed extends Contents {
  change(contents: Partial<Contents>): void;
  /** Empties the form, for the next one on the same screen. */
  end(): void;
}

const NOTHING: Contents = { text: '', picked: [], picture: null };

/** What the player types, picks or chooses in a small form. It's gone when they leave. */
export function useTyped(saved: Partial<Contents> = {}): Typed {
  const [contents, setContents] = useState<Contents>({ ...NOTHING, ...saved });
  return {
    ...contents,
    change: (changes) => setContents((now) => ({ ...now, ...changes })),
    end: () => setContents(NOTHING),
  };
}
