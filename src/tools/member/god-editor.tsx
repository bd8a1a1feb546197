/*
 * Shows cash, energy, buzz and fans as cards, each with one button that adds a fixed boost through
 * safeInject, and a last button that swaps the artist's name for a random one. The figures are
 * read from the state while drawing. Cash and buzz also show what leftOf says is still allowed
 * this week.
 */
import { energyText } from '../../core/energy';
import { formatCompact, formatMoney } from '../../core/format';
import { state } from '../../core/state';
import { closeModal } from '../../shell/overlays/modal';
import { Figure } from '../../ui/figure';
import { PlainButton } from '../../ui/plain-button';
import { leftOf, safeInject } from './boosts/boosts';
import { autoChangeName, randomStageName } from './identity/rebrand';

export function GodEditor() {
  // The name is drawn from 7 first and 7 last words, so there are 49 possible names, and the
  // present one can come up again. The modal closes once the name has been taken.
  const rename = () => {
    autoChangeName(randomStageName());
    closeModal();
  };
  return (
    <div class="grid gap-2 text-ink">
      <p class="small mb-1">Edit stats safely without breaking game balance.</p>
      <Card
        name="Cash (Max +$10M)"
        figure={formatMoney(state.cash)}
        note={leftNote('editorCash')}
        button="Inject +$1,000,000"
        onClick={() => safeInject('cash')}
      />
      <Card
        name="Energy (Max 2000)"
        figure={energyText()}
        button="Max Energy (2000)"
        onClick={() => safeInject('energy')}
      />
      <Card
        name="Buzz (Max +50k)"
        figure={formatCompact(state.buzz)}
        note={leftNote('editorBuzz')}
        button="Inject +10,000 Buzz"
        onClick={() => safeInject('buzz')}
      />
      <Card
        name="Global Fans"
        figure={formatCompact(state.fans)}
        button="Inject +1,000,000 Fans"
        onClick={() => safeInject('fans')}
      />
      <PlainButton onClick={rename}>Auto-Change Artist Name</PlainButton>
    </div>
  );
}

/** The label names the limit; this says for how long it lasts, and how much of it is left. */
const leftNote = (kind: 'editorCash' | 'editorBuzz'): string =>
  `${formatCompact(leftOf(kind))} left this week`;

interface CardProps {
  /**
   * Some names carry a limit, such as "Max +$10M". That is plain text, not worked out from leftOf,
   * so it must be kept in step by hand.
   */
  name: string;
  figure: string;
  /**
   * Left out for energy and fans, whose cards then have no such paragraph.
   */
  note?: string;
  button: string;
  onClick: () => void;
}

const Card = ({ name, figure, note, button, onClick }: CardProps) => (
  <section class="rounded-tile border border-line bg-night p-3">
    <p class="label">{name}</p>
    <Figure size={26} class="mt-2 mb-1">
      {figure}
    </Figure>
    {note && <p class="small">{note}</p>}
    <div class="mt-3">
      <PlainButton onClick={onClick}>{button}</PlainButton>
    </div>
  </section>
);
