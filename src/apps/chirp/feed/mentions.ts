import { remembered } from '../../../core/remembered';

/** Names can be written in any alphabet. */
const LETTER = '[\\p{L}\\p{M}\\p{N}_]';

/** Matches mentions. The player's handle counts as a whole, even with punctuation in the name: "@Jean-Luc", "@$am". */
const mentionIn = remembered((player) => {
  const own = player.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&');
  const names = own ? `${own}(?!${LETTER})|${LETTER}+` : `${LETTER}+`;
  return new RegExp(`(@(?:${names}))`, 'u');
});

/** Splits a text at its mentions, such as "@Zoë". Plain text and mentions alternate, starting with plain text. */
export const splitAtMentions = (text: string, player: string): string[] => text.split(mentionIn(player));
