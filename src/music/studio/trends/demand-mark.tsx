/** How much people want the theme with which the song was begun, in percent. */
export function DemandMark({ of }: { of: number }) {
  if (of > 80) return <b class="animate-pulse text-up">🔥 VIRAL BOOST ACTIVE</b>;
  return of > 50 ? <b class="text-gold">📈 Trending</b> : <b class="text-down">📉 Niche</b>;
}
