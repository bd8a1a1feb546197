import { withMinus } from '../../core/format';

const BILLION = 1_000_000_000;
const MILLION = 1_000_000;
const THOUSAND = 1_000;

/** On the list: "$1.5 B", "$1.0 M", "$523 K". */
export const listed = (dollars: number): string =>
  withMinus(dollars, (size) => {
    if (size >= BILLION) return `$${(size / BILLION).toFixed(1)} B`;
    if (size >= MILLION) return `$${(size / MILLION).toFixed(1)} M`;
    return `$${Math.round(size / THOUSAND)} K`;
  });

/** On the curve of the profile: "$1.5B", "$12M", "$5K". */
export const onCurve = (dollars: number): string =>
  withMinus(dollars, (size) => {
    if (size >= BILLION) return `$${(size / BILLION).toFixed(1)}B`;
    if (size >= MILLION) return `$${Math.round(size / MILLION)}M`;
    return `$${Math.round(size / THOUSAND)}K`;
  });

/** Everywhere else on the profile. Below a thousand, it is whole dollars. */
export const onProfile = (dollars: number): string =>
  Math.abs(dollars) >= THOUSAND ? onCurve(dollars) : withMinus(dollars, (size) => `$${Math.round(size)}`);

/** The streams of a person: "2.4B", "3.1M", "512K". */
export function streamed(streams: number): string {
  if (streams >= BILLION) return `${(streams / BILLION).toFixed(1)}B`;
  if (streams >= MILLION) return `${(streams / MILLION).toFixed(1)}M`;
  return streams >= THOUSAND ? `${Math.round(streams / THOUSAND)}K` : String(streams);
}

/** The streams of the player's profile, always in millions. */
export const inMillions = (streams: number): string => `${(streams / MILLION).toFixed(1)}M`;
