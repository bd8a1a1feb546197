/*
 * Turns the status of an application, or the result of a night, into a label and a colour. Both
 * look up a fixed table and have a fallback for values it doesn't hold.
 */
import { inSense } from '../../i18n/in-language';
import { type FestivalEntry, isUnanswered } from './record';

/** The state of an application as a short coloured label. */
export interface StatusChip {
  label: string;
  tint: string;
}

/**
 * Keyed by the status type, so a new status doesn't compile until it has a chip here.
 */
const CHIPS: Readonly<Record<FestivalEntry['status'], StatusChip>> = {
  open: { label: 'Applications open', tint: '#60a5fa' },
  submitted: { label: 'Submitted', tint: '#facc15' },
  accepted: { label: 'Accepted', tint: '#4ade80' },
  awaiting_night: { label: 'Festival week', tint: '#f472d0' },
  rejected: { label: 'Not selected', tint: '#f87171' },
  declined: { label: 'You passed', tint: '#a1a1aa' },
  missed: { label: 'Window closed', tint: '#8b8b95' },
  performed: { label: 'Performed', tint: '#4ade80' },
  flopped: { label: 'Rough night', tint: '#f87171' },
};

/** Call it while you draw. */
export function fesStatusChip(entry: FestivalEntry): StatusChip {
  const { status, slot } = entry;
  // This has to come before the lookup: the stored status is still "submitted", which would hide
  // that the decision has passed.
  if (isUnanswered(entry)) return { label: 'No answer', tint: '#a1a1aa' };
  // A status outside the table is shown as its raw text.
  const chip = CHIPS[status] ?? { label: status, tint: '#a1a1aa' };
  // The slot replaces the label but keeps the colour of "accepted". The spread makes a copy, so
  // the shared table stays unchanged.
  if (status === 'accepted' && slot) return { ...chip, label: slot };
  return { ...chip, label: inSense(chip.label, 'to a festival') };
}

/**
 * A night without a result finds nothing here, and `resultChip` then says "Performed".
 */
const RESULTS: Readonly<Record<string, StatusChip>> = {
  legendary: { label: 'Career-defining', tint: '#ffd770' },
  great: { label: 'A great set', tint: '#4ade80' },
  solid: { label: 'Solid', tint: '#93c5fd' },
  flat: { label: 'It fell flat', tint: '#fb923c' },
  disaster: { label: 'A disaster', tint: '#f87171' },
  'no-show': { label: 'No-show', tint: '#f87171' },
};

/** The result of a night as a label. */
export const resultChip = ({ result }: FestivalEntry): StatusChip =>
  RESULTS[result ?? ''] ?? { label: 'Performed', tint: '#93c5fd' };
