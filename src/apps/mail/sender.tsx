import type { Email } from '../../core/record/mail';
import { Icon } from '../../ui/icon';
import { hueOf } from '../../ui/initials';
import { lookOf } from './kinds';
import css from './mail.module.css';

/** The sender's picture, with the kind of mail in its corner. */
export function Sender({ mail: { sender, type } }: { mail: Email }) {
  const { icon, tint } = lookOf(type);
  return (
    <span class={css.sender} aria-hidden="true">
      <span class="generated-avatar size-11 rounded-full text-[18px]" style={{ '--hue': hueOf(sender) }}>
        {firstLetter(sender)}
      </span>
      <span class={css.kind} style={tint && { '--tint': tint }}>
        <Icon name={icon} />
      </span>
    </span>
  );
}

export const firstLetter = (name: string): string => [...name.trim()][0]?.toUpperCase() ?? 'A';
