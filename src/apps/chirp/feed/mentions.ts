/** Names are written in any alphabet. */
const MENTION = /(@[\p{L}\p{M}\p{N}_]+)/u;

/** A text in pieces: plain ones, and after each of them one mention such as "@Zoë", as long as there are any. */
export const splitAtMentions = (text: string): string[] => text.split(MENTION);
