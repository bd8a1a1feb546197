/*
 * Renders the controls for the tracker's look and keeps no state of its own. Each control shows a
 * value from the design it is given and reports a tap as a change holding one field, so what is
 * shown only moves once the owner hands back a new design. The streaming service is the one choice
 * in the design that has no control here.
 */
import type { ComponentChildren } from 'preact';
import { THEMES, type TrackerStyle } from '../../../imaging/cards/album-tracker';
import { clearest } from '../../../imaging/cards/legible';
import { Chip } from '../../../ui/chip';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { Slider } from '../../../ui/slider';
import { ACCENTS, type TrackerDesign, ZOOMS } from './design';
import css from './tracker.module.css';

interface DesignPanelProps {
  /**
   * Always a complete design, because the panel has no fallbacks for missing fields.
   */
  design: TrackerDesign;
  /**
   * Gets only the field that was touched, such as { zoom: 0.8 }. The receiver has to merge it with
   * the rest.
   */
  onChange: (change: Partial<TrackerDesign>) => void;
  /**
   * Carries no data, because every change has already gone out through onChange by the time Done
   * is pressed.
   */
  onDone: () => void;
}

/**
 * Shortcuts, as fractions of the full width. All of them lie within ZOOMS, and sizes above 1 can
 * only be reached with the slider.
 */
const SIZES = [0.5, 0.65, 0.8, 1];

/** The tools for the picture, which stays in view above them. */
export function DesignPanel({ design, onChange, onDone }: DesignPanelProps) {
  // The accent is compared with the presets as an exact string. A colour of the player's own
  // leaves every preset unpressed and shows in the colour input alone.
  const { theme, accent, period, cover, zoom } = design;
  // Zoom is a fraction in the design but a percentage on the slider, so it is multiplied on the
  // way in and divided on the way out. The rounding matters, as 0.55 * 100 gives
  // 55.00000000000001. The chips allow a gap of 0.01 for the same reason.
  return (
    <section aria-label="Design" class={css.panel}>
      <div class={css.tools}>
        <Tool name="Accent colour">
          <div class={css.accents}>
            {ACCENTS.map(([colour, name]) => (
              <button
                key={colour}
                type="button"
                aria-label={name}
                aria-pressed={colour === accent}
                style={{ '--colour': colour }}
                onClick={() => onChange({ accent: colour })}
              />
            ))}
            <label class={css.own}>
              <input
                type="color"
                aria-label="Your own colour"
                value={accent}
                onInput={({ currentTarget }) => onChange({ accent: currentTarget.value })}
              />
            </label>
          </div>
        </Tool>
        <Tool name="Background">
          <div class={css.themes}>
            {(Object.keys(THEMES) as TrackerStyle['theme'][]).map((name) => (
              <button
                key={name}
                type="button"
                aria-pressed={name === theme}
                onClick={() => onChange({ theme: name })}
              >
                <i style={{ background: THEMES[name].bg }} />
                <span class="inline-block first-letter:uppercase">{name}</span>
              </button>
            ))}
          </div>
        </Tool>
        <div class="grid grid-cols-2 gap-3">
          <Tool name="Period">
            <SegmentedTabs
              sharesRow
              label="Period"
              tabs={[
                ['weekly', 'Weekly'],
                ['daily', 'Daily'],
              ]}
              current={period}
              onChange={(period) => onChange({ period })}
            />
          </Tool>
          <Tool name="Cover art">
            <SegmentedTabs
              sharesRow
              label="Cover art"
              tabs={[
                ['show', 'Show'],
                ['hide', 'Hide'],
              ]}
              current={cover ? 'show' : 'hide'}
              onChange={(wish) => onChange({ cover: wish === 'show' })}
            />
          </Tool>
        </div>
        <Tool name={`Zoom — ${Math.round(zoom * 100)}%`}>
          <div class="mb-2 flex flex-wrap gap-2">
            {SIZES.map((size) => (
              <Chip key={size} isOn={Math.abs(size - zoom) < 0.01} onClick={() => onChange({ zoom: size })}>
                {Math.round(size * 100)}%
              </Chip>
            ))}
          </div>
          <Slider
            label="Zoom"
            least={100 * ZOOMS.least}
            most={100 * ZOOMS.most}
            step={5}
            value={Math.round(zoom * 100)}
            onChange={(percent) => onChange({ zoom: percent / 100 })}
          />
        </Tool>
      </div>
      <button
        type="button"
        class="wide-button"
        style={{ background: accent, color: clearest(accent, '#0a0a0a', '#ffffff') }}
        onClick={onDone}
      >
        Done
      </button>
    </section>
  );
}

/**
 * The caption is a plain paragraph that isn't tied to the controls, so inputs without text of
 * their own need an aria-label. min-w-0 lets a tool shrink inside the two-column grid instead of
 * widening it.
 */
const Tool = ({ name, children }: { name: string; children: ComponentChildren }) => (
  <div class="min-w-0">
    <p class="label mb-2">{name}</p>
    {children}
  </div>
);
