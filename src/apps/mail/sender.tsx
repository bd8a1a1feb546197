/*
 * Draws a mail's sender as a coloured letter, with a logo or, failing that, an icon for the kind
 * of mail.
 */
import type { Email } from '../../core/record/mail';
import { textOrName } from '../../i18n/in-language';
import { Icon } from '../../ui/icon';
import { hueOf } from '../../ui/initials';
import { lookOf } from './kinds';
import css from './mail.module.css';

/** The sender's picture, with the kind of mail in its corner. */
export function Sender({ mail }: { mail: Email }) {
  const { sender, type } = mail;
  const { icon, tint, logo } = lookOf(type);
  return (
    <span class={css.sender} aria-hidden="true">
      <span class="generated-avatar size-11 rounded-full text-[18px]" style={{ '--hue': hueOf(sender) }}>
        {firstLetter(textOrName(sender))}
      </span>
      <span class={css.kind} style={tint && { '--tint': tint }}>
        {logo ? <img src={logo} alt="" /> : <Icon name={icon} />}
      </span>
    </span>
  );
}

/**
 * Spreading splits by code point, so an emoji at the start stays whole. A blank name gives “A”.
 */
export const firstLetter = (name: string): string => [...name.trim()][0]?.toUpperCase() ?? 'A';
