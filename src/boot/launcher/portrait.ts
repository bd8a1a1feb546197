import { isLetterPicture } from '../../core/letter-picture';
import { isPlaceholderPicture } from '../../shell/guards/placeholder-pictures';

/** The picture of a career, unless it is only a letter on a coloured square. */
export function realPortrait(avatar: string | null): string | null {
  if (!avatar || isLetterPicture(avatar) || isPlaceholderPicture(avatar)) return null;
  const letter = /[?&]text=([^&#]*)/.exec(avatar)?.[1];
  return letter !== undefined && /^[\p{L}\p{N}]?$/u.test(decoded(letter)) ? null : avatar;
}

function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
