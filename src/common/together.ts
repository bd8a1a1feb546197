import { sentence } from '../i18n/sentence';

/** "Kira Bell, Ida Marlow and Tom Ray", for a sentence that is translated. */
export function together(names: readonly string[]): string {
  const last = names.at(-1) ?? '';
  return names.length > 1 ? sentence`${names.slice(0, -1).join(', ')} and ${last}` : last;
}
