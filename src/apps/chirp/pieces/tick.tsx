import { Seal } from '../../../ui/seal';
import type { TickKind } from '../ticks';

const SEALS: Record<TickKind, { name: string; colour: string }> = {
  silver: { name: 'Verified artist', colour: '#c0c0c0' },
  gold: { name: 'Gold tick', colour: '#d9a90f' },
  blue: { name: 'Verified', colour: '#1d9bf0' },
};

/** The tick after the name of a verified account. */
export const Tick = ({ kind, size }: { kind: TickKind | null; size?: number }) =>
  kind && <Seal {...SEALS[kind]} size={size} />;
