/*
 * Edits a draft of the deep dive preferences in a dialog. The draft starts from the stored
 * settings, the controls replace it with changed copies, and saving writes it back as a whole.
 * Fields without a control here, such as the default tab, therefore pass through unchanged. The
 * parent is told through `onSave` and has to read the settings again itself.
 */
import { useState } from 'preact/hooks';
import { showToast } from '../../../core/page';
import { inSense } from '../../../i18n/in-language';
import { closeModal } from '../../../shell/overlays/modal';
import { LISTENING } from '../../../sim/model/listening';
import { CheckBox } from '../../../ui/check-box';
import { Chip } from '../../../ui/chip';
import { SheetRow } from '../../../ui/sheet-row';
import { LISTENING_SERVICES } from '../figures/listening-services.data';
import css from './deep-dive.module.css';
import {
  ACCENTS,
  type Accent,
  accentColour,
  analyticsPreferences,
  METRICS,
  type Metric,
  saveAnalyticsPreferences,
} from './preferences';

/**
 * Pairs of the stored value and its label; the first has to be a value that `density` allows.
 */
const DENSITIES = [
  ['comfortable', 'Comfortable'],
  ['compact', 'Compact'],
] as const;

/** Lets the player choose the contents and colours of the deep dives. Nothing is stored until they press save. */
export function Customizer({ onSave }: { onSave: () => void }) {
  // The function is passed uncalled, so Preact reads the storage on the first render only and
  // later renders keep the draft.
  const [choice, setChoice] = useState(analyticsPreferences);
  const { accent, density, metrics, platforms } = choice;
  const save = () => {
    // If the device couldn't store the draft, the dialog stays open with the choices intact. The
    // write must come before `onSave`, because the deep dive answers that by reading the storage
    // again.
    if (!saveAnalyticsPreferences(choice)) return;
    closeModal();
    onSave();
    showToast('Layout Saved', 'Your deep dive now matches your preferences.', 'success');
  };
  // Overriding the violet variable on this wrapper previews the chosen accent at once in whatever
  // uses it below, such as the save button.
  return (
    <div class="text-ink" style={{ '--color-violet': accentColour(choice) }}>
      <h3 class="title text-[16px]">Style</h3>
      <div class="mt-3 flex justify-between">
        {(Object.keys(ACCENTS) as Accent[]).map((name) => (
          <button
            key={name}
            type="button"
            aria-label={inSense(name, 'a color')}
            aria-pressed={name === accent}
            class={css.swatch}
            style={{ background: ACCENTS[name] }}
            onClick={() => setChoice({ ...choice, accent: name })}
          />
        ))}
      </div>
      <div class="mt-4 flex gap-2">
        {DENSITIES.map(([key, name]) => (
          <Chip key={key} isOn={key === density} onClick={() => setChoice({ ...choice, density: key })}>
            {name}
          </Chip>
        ))}
      </div>
      <h3 class="title mt-6 text-[16px]">Show these metrics</h3>
      <div>
        {(Object.keys(METRICS) as Metric[]).map((metric) => (
          <Choice
            key={metric}
            name={METRICS[metric]}
            isOn={metrics[metric]}
            onChange={(isOn) => setChoice({ ...choice, metrics: { ...metrics, [metric]: isOn } })}
          />
        ))}
      </div>
      <h3 class="title mt-6 text-[16px]">Show these platforms</h3>
      <div>
        {LISTENING.map((service) => (
          <Choice
            key={service}
            name={LISTENING_SERVICES[service].name}
            isOn={platforms[service]}
            onChange={(isOn) => setChoice({ ...choice, platforms: { ...platforms, [service]: isOn } })}
          />
        ))}
      </div>
      <div class="sheet-dock">
        {/* The chosen accent, dark enough for white letters. */}
        <button
          type="button"
          class="wide-button bg-violet-deep text-white supports-[color:oklch(from_red_l_c_h)]:bg-[oklch(from_var(--color-violet)_min(l,0.53)_c_h)]"
          onClick={save}
        >
          Save My Layout
        </button>
      </div>
    </div>
  );
}

interface ChoiceProps {
  name: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

/**
 * Reports the opposite of `isOn` and holds no state, so the box changes only once the parent
 * passes the new value back.
 */
const Choice = ({ name, isOn, onChange }: ChoiceProps) => (
  <SheetRow value={name} trailing={<CheckBox label={name} isOn={isOn} onChange={() => onChange(!isOn)} />} />
);
