import { type Demand, demandOf } from './trends';

const MARKS: Record<Demand, readonly [text: string, look: string]> = {
  viral: ['🔥 VIRAL BOOST ACTIVE', 'animate-pulse text-up'],
  trending: ['📈 Trending', 'text-gold'],
  niche: ['📉 Niche', 'text-down'],
};

/** Shows how much the song's theme is in demand this week. */
export function DemandMark({ theme }: { theme: string | undefined }) {
  const demand = demandOf(theme);
  if (!demand) return null;
  const [text, look] = MARKS[demand];
  return (
    <p class="small mt-1.5">
      {theme}: <b class={look}>{text}</b>
    </p>
  );
}
