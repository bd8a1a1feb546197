/*
 * Two ways to set a figure: a slider that passes on each change through godModeUpdate, and a
 * number field whose value goes to applyGodStat only when "Set" is tapped. Cash and energy have
 * both, buzz just the slider. Two more buttons fill up the energy and add fans.
 */
import { useState } from 'preact/hooks';
import { energyText, isEnergyUnlimited } from '../../core/energy';
import { formatCompact, formatMoney } from '../../core/format';
import { state } from '../../core/state';
import { About } from '../../ui/about';
import { NumberField } from '../../ui/number-field';
import { PlainButton } from '../../ui/plain-button';
import { Slider } from '../../ui/slider';
import { addGodFans, refillGodEnergy } from './boosts/boosts';
import { applyGodStat, godModeUpdate, MOST_LIVE_ENERGY } from './boosts/set-stats';

/** Sets the main figures of a career, by hand or with a slider. */
export function LiveEditor() {
  const { cash, energy, buzz } = state;
  // Unlimited energy puts the slider at its right end. Otherwise energy above the most that the
  // slider can show is cut down for the slider alone; the text beside it comes from energyText.
  const energyNow = isEnergyUnlimited() ? MOST_LIVE_ENERGY : Math.min(MOST_LIVE_ENERGY, energy);
  return (
    <div class="grid gap-4 text-ink">
      <Live stat="cash" name="Cash" shown={formatMoney(cash)} most={1e9} step={100_000} value={cash} />
      <Live
        stat="energy"
        name="Energy"
        shown={energyText()}
        most={MOST_LIVE_ENERGY}
        step={1}
        value={energyNow}
      />
      <Live stat="buzz" name="Buzz" shown={formatCompact(buzz)} most={1e6} step={100} value={buzz} />
      <Setter stat="cash" name="Cash" />
      <Setter stat="energy" name="Energy" />
      <div class="grid gap-2">
        <PlainButton onClick={refillGodEnergy}>Fill up energy</PlainButton>
        <PlainButton onClick={addGodFans}>+500,000 fans</PlainButton>
      </div>
    </div>
  );
}

interface LiveProps {
  /**
   * Taken from the function that gets it, so a stat that godModeUpdate doesn't know is a type
   * error here.
   */
  stat: Parameters<typeof godModeUpdate>[0];
  name: string;
  /** The figure beside the control. */
  shown: string;
  most: number;
  step: number;
  value: number;
}

/**
 * The slider's value is kept between 0 and the most, while the text shows the real figure. With
 * cash of 2.5 billion, the knob stands at 1 billion, and the cash itself stays as it is until the
 * slider is moved.
 */
const Live = ({ stat, name, shown, most, step, value }: LiveProps) => (
  <div>
    <p class="flex items-baseline justify-between gap-3">
      <span>{name}</span>
      <b id={`god-${stat}-val`} class="figure text-[19px]">
        {shown}
      </b>
    </p>
    <Slider
      label={name}
      shown={shown}
      least={0}
      most={most}
      step={step}
      value={Math.min(most, Math.max(0, value))}
      onChange={(next) => godModeUpdate(stat, next)}
    />
  </div>
);

function Setter({ stat, name }: { stat: Parameters<typeof applyGodStat>[0]; name: string }) {
  // Null stands for a field without a number, and is handed to applyGodStat like that.
  const [typed, type] = useState<number | null>(null);
  return (
    <div class="flex items-end gap-2 [&_input]:min-h-[54px]">
      <NumberField id={`gm-${stat}`} label={name} allowsParts value={typed} onChange={type} />
      <div class="w-24">
        <PlainButton onClick={() => applyGodStat(stat, typed)}>
          Set
          <About>{name}</About>
        </PlainButton>
      </div>
    </div>
  );
}
