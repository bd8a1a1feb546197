import { _aw, lightOf } from '../../career/awards/palette';
import { OfferDetails, type OfferProps, Slot } from './offer';
import css from './performance.module.css';

/** The call to the stage before the first award. */
export const StageCall = ({ show, onAccept, onDecline }: OfferProps) => (
  <div class={css.broadcast} style={{ '--accent': _aw(show.id).accent, '--light': lightOf(show.id) }}>
    <div class="px-edge pt-10">
      <Slot show={show} />
      <h1 class={`figure ${css.asked}`}>
        Take the stage at
        <br />
        {show.name}
      </h1>
    </div>
    <div class="px-edge pb-3">
      <OfferDetails show={show} />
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
