export type Shared = 'shared' | 'copied' | 'not copied' | 'impossible';

/** Shares a text through the device, or copies it to the clipboard. */
export async function shareText(text: string, title?: string): Promise<Shared> {
  if (!('share' in navigator)) return copyText(text);
  try {
    await navigator.share({ text, ...(title && { title }) });
  } catch (fault) {
    // Some pages may not share, for example in a frame. If the player closes the share sheet, they know that they did.
    if (!(fault instanceof DOMException && fault.name === 'AbortError')) return copyText(text);
  }
  return 'shared';
}

export async function copyText(text: string): Promise<Exclude<Shared, 'shared'>> {
  if (!('clipboard' in navigator)) return 'impossible';
  return (navigator as Navigator).clipboard.writeText(text).then(
    () => 'copied',
    () => 'not copied',
  );
}
