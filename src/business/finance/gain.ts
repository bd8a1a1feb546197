/** Green from 0 on, red below. */
export const toneOf = (change: number): string => (change >= 0 ? 'text-up' : 'text-down');
