import { RoundButton } from '../pieces/round-button';
import { isSaved, toggleSaved } from './library';

/** Adds a page to the player's library, or removes it. */
export const Star = ({ of }: { of: string }) => (
  <RoundButton
    label="Add to your library"
    icon={isSaved(of) ? 'fas fa-star' : 'far fa-star'}
    isPressed={isSaved(of)}
    onClick={() => toggleSaved(of)}
  />
);

/** The same, beside the button that plays. */
export const Plus = ({ of }: { of: string }) => (
  <RoundButton
    label={isSaved(of) ? 'Remove from your library' : 'Add to your library'}
    icon={isSaved(of) ? 'check' : 'plus'}
    onClick={() => toggleSaved(of)}
  />
);
