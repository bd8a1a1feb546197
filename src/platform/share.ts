export type Shared = 'shared' | 'copied' | 'not copied' | 'impossible';

/** Hands a text to whatever the player chooses on the device, or else to its clipboard. */
export async function shareText(text: string): Promise<Shared> {
  if ('share' in navigator) {
    // Whoever closes the device's own sheet knows that.
    await navigator.share({ text }).catch(() => {});
    return 'shared';
  }
  if (!('clipboard' in navigator)) return 'impossible';
  return (navigator as Navigator).clipboard.writeText(text).then(
    () => 'copied',
    () => 'not copied',
  );
}
