/** The splash stands in the page itself, so that it shows before any script has run. */
export function hideSplash(): void {
  // Without the page's style sheet it stays, says so, and offers to load again.
  const splash = document.querySelector<HTMLElement>(':root:not(.load-failed) #boot-logo');
  if (!splash) return;
  splash.style.transition = 'opacity min(0.2s, var(--longest-move)) ease';
  splash.style.opacity = '0';
  // What can be seen through it can be tapped.
  splash.style.pointerEvents = 'none';
  setTimeout(() => splash.classList.add('hidden'), 220);
}

/** Whether the native shell reopened the page to bring back a session that its renderer had lost. */
export const isNativeRecovery = (): boolean => location.hash.includes('cvt-native-recovery');

const shellMarks = globalThis as { __cvtNativeRecovered?: boolean };

/** Set by the shell until the player is back where they were. */
export const isRecoveryPending = (): boolean => shellMarks.__cvtNativeRecovered === true;

export function endRecovery(): void {
  shellMarks.__cvtNativeRecovered = false;
}
