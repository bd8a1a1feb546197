import { useLayoutEffect, useRef } from 'preact/hooks';
import { inSense } from '../../../../i18n/in-language';
import { Chip } from '../../../../ui/chip';
import { closeKeyboard } from '../../../../ui/growing-field';
import { Icon } from '../../../../ui/icon';
import { FIELD } from '../../../../ui/text-field';
import { textSize } from '../../../../ui/text-size';
import type { TextLayer } from '../design';
import css from '../designer.module.css';
import {
  alignText,
  type Chosen,
  changeLayer,
  chosenOf,
  duplicateLayer,
  removeLayer,
  SIZES,
  setFont,
} from '../edit';
import { fontPreset, fontText } from '../paint/fonts';
import { COVER_FONTS } from '../paint/fonts.data';
import { LayerColour } from './layer-colour';
import { LayerSliders, OPACITY } from './layer-sliders';
import { AddText, NothingChosen, type PanelProps } from './pieces';

const aligns = () =>
  [
    ['left', inSense('Left', 'side'), 'align-left'],
    ['center', 'Center', 'align-center'],
    ['right', 'Right', 'align-right'],
  ] as const;

const styles = () =>
  [
    ['bold', inSense('Bold', 'letters'), <b key="b">B</b>],
    ['italic', 'Italic', <i key="i">I</i>],
    ['uppercase', 'Capitals', 'AA'],
  ] as const;

export function TextPanel({ design }: PanelProps) {
  const layer = chosenOf(design, 'texts');
  return layer ? <TextEditor key={layer.id} layer={layer} /> : <NothingChosen />;
}

function TextEditor({ layer }: { layer: TextLayer }) {
  const which: Chosen = { kind: 'texts', id: layer.id };
  const change = (fields: Partial<TextLayer>) => changeLayer(which, fields);
  const toggle = (field: 'bold' | 'italic' | 'uppercase' | 'shadow' | 'stroke') => () =>
    change({ [field]: !layer[field] });
  return (
    <>
      <input
        id="cd-text-input"
        type="text"
        dir="auto"
        autocomplete="off"
        enterkeyhint="done"
        aria-label="Text"
        placeholder="Enter text..."
        maxLength={120}
        class={`${FIELD} ${css.words}`}
        value={layer.text}
        onInput={({ currentTarget }) => change({ text: currentTarget.value })}
        // A new text only says "Text": whoever types replaces it.
        onFocus={({ currentTarget }) => layer.text === 'Text' && currentTarget.select()}
        onKeyDown={closeKeyboard}
      />
      <Fonts current={fontPreset(layer.font).id} onChange={(font) => setFont(which, font)} />
      <LayerColour of="Text color" current={layer.color} onChange={(color) => change({ color })} />
      <div class={css.styles}>
        {styles().map(([field, name, sign]) => (
          <button
            key={field}
            type="button"
            aria-label={name}
            aria-pressed={layer[field]}
            onClick={toggle(field)}
          >
            {sign}
          </button>
        ))}
        {aligns().map(([align, name, icon]) => (
          <button
            key={align}
            type="button"
            aria-label={name}
            aria-pressed={align === layer.align}
            onClick={() => alignText(which, align)}
          >
            <Icon name={icon} />
          </button>
        ))}
      </div>
      <LayerSliders
        which={which}
        layer={layer}
        measures={[['fontSize', 'Size', SIZES.text], ['letterSpacing', 'Spacing', [-5, 30]], OPACITY]}
      />
      <div class="flex flex-wrap gap-2">
        <Chip isOn={layer.shadow} onClick={toggle('shadow')}>
          Shadow
        </Chip>
        <Chip isOn={layer.stroke} onClick={toggle('stroke')}>
          Stroke
        </Chip>
      </div>
      {layer.shadow && (
        <LayerColour
          of="Shadow color"
          current={layer.shadowColor}
          onChange={(shadowColor) => change({ shadowColor })}
        />
      )}
      {layer.stroke && (
        <LayerColour
          of="Stroke color"
          current={layer.strokeColor}
          onChange={(strokeColor) => change({ strokeColor })}
        />
      )}
      <div class="flex flex-wrap gap-2">
        <AddText />
        <Chip isOn={false} onClick={() => duplicateLayer(which)}>
          Duplicate
        </Chip>
        <Chip isOn={false} onClick={() => removeLayer(which)}>
          Remove Text
        </Chip>
      </div>
    </>
  );
}

interface FontsProps {
  current: string;
  onChange: (font: string) => void;
}

/** Each font by its own letters. The row begins at the one in use. */
function Fonts({ current, onChange }: FontsProps) {
  const row = useRef<HTMLFieldSetElement>(null);
  useLayoutEffect(() => {
    const inUse = row.current!.children[COVER_FONTS.findIndex(({ id }) => id === current)] as HTMLElement;
    row.current!.scrollLeft = inUse.offsetLeft - row.current!.clientWidth / 3;
  }, []);
  return (
    <fieldset ref={row} class="side-scroll" aria-label="Font">
      {COVER_FONTS.map(({ id, label }) => (
        <Chip key={id} isOn={id === current} onClick={() => onChange(id)}>
          <span
            class={css.letters}
            style={{
              font: fontText({ font: id, fontSize: 17, bold: id !== 'light', italic: false }),
              fontSize: textSize(17),
            }}
          >
            {label}
          </span>
        </Chip>
      ))}
    </fieldset>
  );
}
