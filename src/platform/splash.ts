/** The splash stands in the page itself, so that it shows before any script has run. */
export function hideSplash(): void {
  // The page's style sheet is missing: the splash says so, and offers to load it again.
  if (document.documentElement.matches('.load-failed')) return;
  const splash = document.getElementById('boot-logo');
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
