import { _aw, lightOf } from '../../career/awards/palette';
import { Offer, type OfferProps } from './offer';
import css from './performance.module.css';

/** Backstage, before the first award. */
export const StageCall = ({ show, onAccept, onDecline }: OfferProps) => (
  <div class={css.broadcast} style={{ '--accent': _aw(show.id).accent, '--light': lightOf(show.id) }}>
    <div class={css.backstage}>
      <Offer show={show} />
    </div>
    <div class={`rests-first ${css.answers}`}>
      <button type="button" class={`wide-button ${css.go}`} onClick={onAccept}>
        Accept performance
      </button>
      <button type="button" class="mt-1 min-h-11 w-full text-[14px] active:opacity-60" onClick={onDecline}>
        Not tonight
      </button>
    </div>
  </div>
);
