/** The splash stands in the page itself, so that it shows before any script has run. */
export function hideSplash(): void {
  const splash = document.getElementById('boot-logo');
  if (!splash) return;
  splash.style.transition = 'opacity 0.2s ease';
  splash.style.opacity = '0';
  setTimeout(() => splash.classList.add('hidden'), 220);
}

/** Whether the native shell reopened the page to bring back a session that its renderer had lost. */
export const isNativeRecovery = (): boolean => location.hash.includes('cvt-native-recovery');
