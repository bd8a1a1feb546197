export type Shared = 'shared' | 'copied' | 'not copied' | 'impossible';

/** Shares a text through the device, or copies it to the clipboard. */
export async function shareText(text: string, title?: string): Promise<Shared> {
  if ('share' in navigator) {
    // No message if the player closes the share sheet: they know that they did.
    await navigator.share({ text, ...(title && { title }) }).catch(() => {});
    return 'shared';
  }
  return copyText(text);
}

export async function copyText(text: string): Promise<Exclude<Shared, 'shared'>> {
  if (!('clipboard' in navigator)) return 'impossible';
  return (navigator as Navigator).clipboard.writeText(text).then(
    () => 'copied',
    () => 'not copied',
  );
}
