import type { Given } from '../../core/page';
import { careerMemory } from '../../core/this-career';
import type { Contents, Drawn } from './contents';
import { liesInFront } from './front';
import { LEVEL } from './levels';

interface Sheet extends Contents {
  title: string;
  /** Small, above the title. */
  heading?: string;
  /** The colour of the paper, while its room is light. */
  paper?: () => string | false | undefined;
  /** It covers the whole screen. */
  isWhole?: boolean;
  /** The title stands in small capitals, above something larger. */
  hasSmallTitle?: boolean;
}

/** The open bottom sheet. */
export const sheet = careerMemory<Sheet | null>(() => null);
liesInFront(() => sheet.value && { level: LEVEL.sheet, close: closeBottomSheet });

/**
 * Opens a sheet from the bottom edge, for pickers and lists of options. Without a title, the content needs its own
 * header.
 */
export function openSheet<Props extends object>(
  title: string,
  draw: Drawn<Props>,
  ...[props]: Given<Props>
): void {
  sheet.set({ title, draw, props });
}

/** The same for a long list, which gets the whole screen. */
export function openWholeSheet<Props extends object>(
  title: string,
  draw: Drawn<Props>,
  ...[props]: Given<Props>
): void {
  sheet.set({ title, draw, props, isWhole: true });
}

/** Like `openSheet`, in the colour of the light room that it belongs to. A small heading can stand above the title. */
export function openPaperSheet<Props extends object>(
  paper: NonNullable<Sheet['paper']>,
  name: string | readonly [heading: string, title: string],
  draw: Drawn<Props>,
  ...[props]: Given<Props>
): void {
  const [heading, title] = typeof name === 'string' ? [undefined, name] : name;
  sheet.set({ title, draw, props, paper, heading });
}

/** Like `openSheet`, with a small heading above the title. */
export function openSheetUnder<Props extends object>(
  heading: string,
  title: string,
  draw: Drawn<Props>,
  ...[props]: Given<Props>
): void {
  sheet.set({ title, draw, props, heading });
}

export function closeBottomSheet(): void {
  sheet.set(null);
}
