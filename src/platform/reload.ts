/** Starts the page anew. What the native shell wrote into its address to bring a session back goes only on request. */
export function reloadPage({ forgetsSession = false } = {}): void {
  if (forgetsSession && location.hash) history.replaceState(null, '', location.pathname + location.search);
  location.reload();
}
