import { sendMail } from '../../common/mail';
import { within } from '../../core/numbers';
import type { LabelDeal, LabelMate } from '../../core/record/business';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { labelWith } from './offer';

/** The label's opinion of the artist: three scores from 0 to 100, with the values for careers that lack them. */
const UNKNOWN = { relationship: 50, trust: 50, priority: 40 } as const;
export type Score = keyof typeof UNKNOWN;

export const scoreOf = (label: LabelDeal, score: Score): number => label[score] ?? UNKNOWN[score];

export function changeScore(score: Score, by: number): void {
  state.label[score] = within(0, scoreOf(state.label, score) + by, 100);
}

/** A range of scores, with its meaning for the player. */
interface Band {
  name: string;
  colour: string;
}

type Bands = readonly (readonly [from: number, name: string, colour: string])[];

const [GOOD, FAIR, POOR] = ['var(--color-up)', 'var(--color-gold)', 'var(--color-down)'] as const;
const OWN = 'var(--color-violet-light)';

const BANDS: Readonly<Record<Score | 'mate', Bands>> = {
  relationship: [
    [80, 'Priority Artist', GOOD],
    [50, 'In Good Standing', OWN],
    [30, 'Neutral', FAIR],
    [0, 'Shelved — Warning', POOR],
  ],
  trust: [
    [65, 'High', GOOD],
    [40, 'Medium', FAIR],
    [0, 'Low', POOR],
  ],
  priority: [
    [75, 'Top Priority', GOOD],
    [30, 'Developing', FAIR],
    [0, 'Deprioritised', POOR],
  ],
  mate: [
    [70, 'Close', GOOD],
    [40, 'Neutral', FAIR],
    [0, 'Cold', POOR],
  ],
};

export function bandOf(score: Score | 'mate', value: number): Band {
  const bands = BANDS[score];
  const [, name, colour] = bands.find(([from]) => value >= from) ?? bands.at(-1)!;
  return { name: SHARED_WORDS[name]?.() ?? name, colour };
}

/** "Close" is also what buttons say, "Cold" is a mood of songs, and "Neutral" a tone of interviews. */
const SHARED_WORDS: Readonly<Record<string, () => string>> = {
  Close: () => inSense('Close', 'to a person'),
  Cold: () => inSense('Cold', 'to a person'),
  Neutral: () => inSense('Neutral', 'to a person'),
};

/** The relationship with a label mate. 50 if they have left the label. */
export const relationWith = (mate: Pick<LabelMate, 'rel'> | undefined): number => mate?.rel ?? 50;

export function changeRelation(mate: LabelMate, by: number): void {
  mate.rel = within(0, relationWith(mate) + by, 100);
}

export const mateNamed = (name: string): LabelMate | undefined =>
  state.label.mates.find((mate) => mate.name === name);

export type Department =
  'A&R' | 'Label HQ' | 'Legal' | 'A&R Department' | 'Finance' | 'Business Affairs' | 'Marketing';

/** Sends a mail from the label. Refusals are shown as warnings. */
export function writeFromLabel(
  department: Department,
  subject: string,
  body: string,
  kind: 'label_event' | 'warning' = 'label_event',
): void {
  sendMail(kind, { sender: `${state.label.name || 'Label'} — ${department}`, subject, body });
}

/** The person at the label who signs the mails. */
export const executiveName = (unknown = 'A&R'): string =>
  state.label.execName || labelWith(state.label.id)?.execName || unknown;
