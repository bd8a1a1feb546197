import { RoundButton } from '../pieces/round-button';
import { isSaved, toggleSaved } from './library';

/** Adds a page to the player's library, or removes it. It looks the same either way. */
const Save = ({ of, icon }: { of: string; icon: string }) => (
  <RoundButton
    label="Add to your library"
    icon={icon}
    isPressed={isSaved(of)}
    onClick={() => toggleSaved(of)}
  />
);

export const Star = ({ of }: { of: string }) => <Save of={of} icon="far fa-star" />;

/** Beside the button that plays. */
export const Plus = ({ of }: { of: string }) => <Save of={of} icon="plus" />;
