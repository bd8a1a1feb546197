/*
 * Draws the step in which the mixers, the composers and one mastering style are chosen. It keeps
 * nothing itself: a tap writes the style's name to the session, and the `made` passed in decides
 * which card is pressed.
 */
import { SectionTitle } from '../../ui/section-title';
import { CreditBlock } from './credit-block';
import { masteringEffect } from './effect';
import { EffectLine } from './effect-line';
import { CVT_MASTERING_STYLES } from './options.data';
import { changeSession, type Session } from './session';

/** The step for mixing and mastering. */
export function MixStep({ made }: { made: Session }) {
  // A button's id is the style's name without its blanks, so `Warm Analog` gives
  // `master-btn-WarmAnalog`. Each card shows the effect of its own style on this session.
  return (
    <>
      <div class="card mt-4 py-1">
        <CreditBlock made={made} kind="mixers" />
        <CreditBlock made={made} kind="composers" />
      </div>
      <SectionTitle title="Mastering Style" />
      <div class="grid grid-cols-2 gap-2">
        {CVT_MASTERING_STYLES.map(({ name, desc }) => (
          <button
            key={name}
            id={`master-btn-${name.replaceAll(' ', '')}`}
            type="button"
            aria-pressed={made.masterStyle === name}
            class="choice-card"
            onClick={() => changeSession({ masterStyle: name })}
          >
            <b class="block leading-tight font-[680]">{name}</b>
            <span class="small mt-0.5 block">{desc}</span>
            <span class="small mt-auto block pt-2">
              <EffectLine of={masteringEffect(made, name)} />
            </span>
          </button>
        ))}
      </div>
    </>
  );
}
