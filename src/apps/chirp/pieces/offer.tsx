import type { ComponentChildren } from 'preact';
import { closeModal } from '../../../shell/overlays/modal';
import css from './offer.module.css';
import { PillButton } from './pill-button';

interface OfferProps {
  /** A tick or an emoji that stands for the offer. */
  emblem: ComponentChildren;
  heading: string;
  line: string;
  tone?: 'blue' | 'gold' | 'silver' | 'red';
  /** What the offer costs and requires, as pairs of name and value. */
  terms?: readonly (readonly [string, ComponentChildren])[];
  action: string;
  /** Why it can't be accepted now. */
  obstacle?: string | null;
  onAccept: () => void;
}

/** A card with something that the player can buy. It stays open if the purchase is refused. */
export function Offer(props: OfferProps) {
  const { emblem, heading, line, tone = 'blue', terms = [], action, obstacle, onAccept } = props;
  const accept = () => {
    onAccept();
    closeModal();
  };
  return (
    <div data-tone={tone} class={css.offer}>
      <span aria-hidden="true" class={css.emblem}>
        {emblem}
      </span>
      <h3>{heading}</h3>
      <p>{line}</p>
      {terms.length > 0 && (
        <dl>
          {terms.map(([name, value]) => (
            <div key={name}>
              <dt>{name}</dt>
              <dd>{value}</dd>
            </div>
          ))}
        </dl>
      )}
      {obstacle ? <p class={css.obstacle}>{obstacle}</p> : <PillButton onClick={accept}>{action}</PillButton>}
      <PillButton quiet onClick={closeModal}>
        Cancel
      </PillButton>
    </div>
  );
}
