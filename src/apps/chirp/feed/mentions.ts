import { remembered } from '../../../core/remembered';

/** Names are written in any alphabet. */
const LETTER = '[\\p{L}\\p{M}\\p{N}_]';

/** The player's handle counts whole, whatever signs the name has: "@Jean-Luc", "@$am". */
const mentionIn = remembered((player) => {
  const own = player.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&');
  const names = own ? `${own}(?!${LETTER})|${LETTER}+` : `${LETTER}+`;
  return new RegExp(`(@(?:${names}))`, 'u');
});

/** A text in pieces: plain ones, and after each of them one mention such as "@Zoë", as long as there are any. */
export const splitAtMentions = (text: string, player: string): string[] => text.split(mentionIn(player));
