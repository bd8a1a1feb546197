import type { ComponentChildren } from 'preact';
import { isEnergyUnlimited } from '../../core/energy';
import { formatCompact, formatMoney } from '../../core/format';
import { whyNot } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { closeModal } from '../../shell/overlays/modal';
import { confirmSheet } from '../../shell/overlays/question';
import { Figure } from '../../ui/figure';
import { PlainButton } from '../../ui/plain-button';
import { addGodFans, checkBuzz, leftOf, refillGodEnergy, safeInject } from './boosts/boosts';
import { autoChangeName, randomStageName } from './identity/rebrand';

export function GodEditor() {
  return (
    <div class="grid gap-2 text-ink">
      <p class="small mb-1">Edit stats safely without breaking game balance.</p>
      <Card name="Cash (Max +$10M)" figure={formatMoney(state.cash)} note={leftNote('editorCash')}>
        <PlainButton onClick={() => safeInject('cash')}>Inject +$1,000,000</PlainButton>
      </Card>
      {!isEnergyUnlimited() && (
        <Card name="Energy (Max 2000)" figure={String(Math.round(state.energy))}>
          <PlainButton onClick={refillGodEnergy}>Max Energy (2000)</PlainButton>
        </Card>
      )}
      <Card name="Buzz (Max +50k)" figure={formatCompact(state.buzz)} note={leftNote('editorBuzz')}>
        <PlainButton obstacle={whyNot(checkBuzz)} onClick={() => safeInject('buzz')}>
          Inject +10,000 Buzz
        </PlainButton>
      </Card>
      <Card name="Global Fans" figure={formatCompact(state.fans)}>
        <PlainButton onClick={addGodFans}>Inject +500,000 Fans</PlainButton>
        <PlainButton onClick={() => safeInject('fans')}>Inject +1,000,000 Fans</PlainButton>
      </Card>
      <PlainButton onClick={askForName}>Auto-Change Artist Name</PlainButton>
    </div>
  );
}

/** The label names the limit; this says for how long it lasts, and how much of it is left. */
const leftNote = (kind: 'editorCash' | 'editorBuzz'): string =>
  `${formatCompact(leftOf(kind))} left this week`;

interface CardProps {
  name: string;
  figure: string;
  note?: string;
  children: ComponentChildren;
}

const Card = ({ name, figure, note, children }: CardProps) => (
  <section class="rounded-tile border border-line bg-night p-3">
    <p class="label">{name}</p>
    <Figure size={26} class="mt-2 mb-1">
      {figure}
    </Figure>
    {note && <p class="small">{note}</p>}
    <div class="mt-3 grid gap-2">{children}</div>
  </section>
);

function askForName(): void {
  const name = randomStageName();
  confirmSheet(
    sentence`From now on, you'd be ${name}. Your songs and profiles get the new name, too.`,
    () => {
      autoChangeName(name);
      closeModal();
    },
    { title: sentence`Become ${name}?`, yesLabel: 'Change my name', danger: false },
  );
}
