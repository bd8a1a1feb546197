/*
 * Turns the state of one award entry into a coloured label with an icon.
 */
import type { Nomination } from '../../../core/record/stage';
import { Icon } from '../../../ui/icon';

type Standing = Nomination['status'] | 'won';

const BADGES: Readonly<Record<Standing, readonly [look: string, icon: string, text: string]>> = {
  won: ['text-gold', 'trophy', 'Won'],
  nominated: ['text-violet-light', 'star', 'Nominated'],
  rejected: ['text-down', 'xmark', 'Rejected'],
  pending: ['text-up', 'check', 'Submitted'],
};

/** The state of an entry. */
export function Status({ of: { status } }: { of: { status: Standing } }) {
  // A status that has no badge, such as undefined in stored data, falls back to the pending one
  // and reads "Submitted".
  const [look, icon, text] = BADGES[status] ?? BADGES.pending;
  return (
    <span class={`shrink-0 font-[680] text-[13px] ${look}`}>
      <Icon name={icon} /> {text}
    </span>
  );
}
