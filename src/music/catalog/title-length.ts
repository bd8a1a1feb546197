import { Refusal } from '../../core/refusal';
import { sentence } from '../../i18n/sentence';

/** In letters, so that it fits on covers and charts. */
export const LONGEST_TITLE = 120;

export function refuseLongTitle(title: string): void {
  const { length } = [...title];
  if (length <= LONGEST_TITLE) return;
  throw new Refusal(
    'Error',
    sentence`Titles can have up to ${LONGEST_TITLE} characters. Yours has ${length}.`,
  );
}
