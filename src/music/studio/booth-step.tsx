/*
 * Draws the choice of vocal takes and the list of enhancements for a recording session. It keeps
 * no state: every tap goes out through changeSession or toggleTouch, and the marks change once the
 * parent passes in the updated session.
 */
import { formatNumber } from '../../core/format';
import { CheckBox } from '../../ui/check-box';
import { SectionTitle } from '../../ui/section-title';
import { SheetRow } from '../../ui/sheet-row';
import { takesEffect, touchEffect } from './effect';
import { EffectLine, Gain } from './effect-line';
import { STUDIO_TAKES, STUDIO_TOUCHES } from './options.data';
import { toggleTouch } from './pickers/choices';
import { changeSession, type Session } from './session';

/** The step for vocals. */
export function BoothStep({ made }: { made: Session }) {
  // Exactly one take can be pressed, since made.takes holds a single id, whereas touches is a list
  // and can hold several. Effects are worked out for each option against the current session,
  // chosen or not. A free enhancement shows no price, and Gain is told that it stands alone.
  return (
    <>
      <SectionTitle title="Vocal Takes" />
      <div class="grid grid-cols-2 gap-2">
        {STUDIO_TAKES.map(({ id, name, desc }) => (
          <button
            key={id}
            id={`take-btn-${id}`}
            type="button"
            aria-pressed={made.takes === id}
            class="choice-card"
            onClick={() => changeSession({ takes: id })}
          >
            <b class="block font-[680]">{name}</b>
            <span class="small block">{desc}</span>
            <span class="small mt-2 block">
              <EffectLine of={takesEffect(made, id)} />
            </span>
          </button>
        ))}
      </div>
      <SectionTitle title="Enhancements" />
      <div class="card py-1">
        {STUDIO_TOUCHES.map(({ id, name, cost }) => (
          <SheetRow
            key={id}
            value={name}
            line={
              <>
                {cost > 0 && `-$${formatNumber(cost)}`}
                <Gain of={touchEffect(made, id)} isAlone={cost === 0} />
              </>
            }
            trailing={
              <CheckBox label={name} isOn={made.touches.includes(id)} onChange={() => toggleTouch(id)} />
            }
          />
        ))}
      </div>
    </>
  );
}
