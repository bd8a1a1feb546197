/** The splash is part of index.html, so that it shows before any script has loaded. */
export function hideSplash(): void {
  // If the style sheet failed to load, the splash stays: it says so and offers to reload.
  const splash = document.querySelector<HTMLElement>(':root:not(.load-failed) #boot-logo');
  if (!splash) return;
  splash.style.transition = 'opacity min(0.2s, var(--longest-move)) ease';
  splash.style.opacity = '0';
  // While the splash fades out, taps should reach what is behind it.
  splash.style.pointerEvents = 'none';
  setTimeout(() => splash.classList.add('hidden'), 220);
}

/** Whether the native shell has reopened the page because its renderer crashed. */
export const isNativeRecovery = (): boolean => location.hash.includes('cvt-native-recovery');

const shellMarks = globalThis as { __cvtNativeRecovered?: boolean };

/** Set by the shell until the player is back where they were. */
export const isRecoveryPending = (): boolean => shellMarks.__cvtNativeRecovered === true;

export function endRecovery(): void {
  shellMarks.__cvtNativeRecovered = false;
}
