import type { Nomination } from '../../../core/record/stage';
import { Icon } from '../../../ui/icon';

const BADGES: Readonly<Record<Nomination['status'], readonly [look: string, icon: string, text: string]>> = {
  nominated: ['text-violet-light', 'star', 'Nominated'],
  rejected: ['text-down', 'xmark', 'Rejected'],
  pending: ['text-up', 'check', 'Submitted'],
};

/** What has become of an entry so far. */
export function Status({ of: { status } }: { of: Nomination }) {
  const [look, icon, text] = BADGES[status] ?? BADGES.pending;
  return (
    <span class={`shrink-0 font-[680] text-[13px] ${look}`}>
      <Icon name={icon} /> {text}
    </span>
  );
}
