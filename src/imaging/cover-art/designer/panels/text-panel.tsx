/*
 * Adds texts to the cover and edits the chosen one. Editor finds the layer and passes it to
 * TextEditor, whose fields, sliders and switches send single changes to changeLayer under the
 * layer's kind and id. Alignment and font have functions of their own, alignText and setFont.
 * Nothing is kept in the component, so each control shows what the design holds.
 */
import { inSense } from '../../../../i18n/in-language';
import { Chip } from '../../../../ui/chip';
import { closeKeyboard } from '../../../../ui/growing-field';
import { FIELD } from '../../../../ui/text-field';
import { textSize } from '../../../../ui/text-size';
import type { TextLayer } from '../design';
import css from '../designer.module.css';
import { addText, alignText, changeLayer, removeLayer, setFont } from '../edit';
import { fontPreset, fontText } from '../paint/fonts';
import { COVER_FONTS } from '../paint/fonts.data';
import type { Chosen } from '../selection';
import { LayerSliders, OPACITY } from './layer-sliders';
import { Colour, Editor, type PanelProps } from './pieces';

/**
 * Field of the layer, sign on the chip, and a name where the sign alone doesn't say enough. As a
 * function it calls inSense at each render, not once at loading. `as const` keeps the field names
 * exact, so layer[field] is known to be a switch.
 */
const styles = () =>
  [
    ['bold', <b key="b">B</b>, inSense('Bold', 'of letters')],
    ['italic', <i key="i">I</i>, 'Italic'],
    ['shadow', 'Shadow'],
    ['stroke', 'Stroke'],
    ['uppercase', 'AA', 'Uppercase'],
  ] as const;

/**
 * These don't go through `change`, because x depends on them: place.ts puts the left edge at x -
 * BEGINS[align] * width, so the same x means another place under another alignment.
 */
const aligns = () =>
  [
    ['left', inSense('Left', 'side')],
    ['center', 'Center'],
    ['right', 'Right'],
  ] as const;

export const TextPanel = ({ design }: PanelProps) => (
  <>
    <Chip onClick={addText}>Add Text Layer</Chip>
    <Editor design={design} kind="texts" of={TextEditor} />
  </>
);

/**
 * The text is saved at every keystroke. Focus selects it only while it is exactly "Text", so a
 * player's own words aren't replaced by the first key.
 */
function TextEditor({ layer }: { layer: TextLayer }) {
  const which: Chosen = { kind: 'texts', id: layer.id };
  // Takes computed fields too: a style chip sends the opposite of the value it shows, such as {
  // bold: false } for a bold text.
  const change = (fields: Partial<TextLayer>) => changeLayer(which, fields);
  // Goes through fontPreset rather than comparing layer.font itself, so the marked chip is the
  // preset that the font resolves to.
  const font = fontPreset(layer.font).id;
  // Each font chip is written in its own font, bold except for 'light'. In its style, fontSize
  // must follow `font`, because the shorthand sets the size as well and would undo textSize(17).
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
        class={`${FIELD} ${css.words}`}
        value={layer.text}
        onInput={({ currentTarget }) => change({ text: currentTarget.value })}
        // A new text only says "Text": whoever types replaces it.
        onFocus={({ currentTarget }) => layer.text === 'Text' && currentTarget.select()}
        onKeyDown={closeKeyboard}
      />
      <LayerSliders
        which={which}
        layer={layer}
        measures={[['fontSize', 'Size', [10, 180]], ['letterSpacing', 'Spacing', [-5, 30]], OPACITY]}
      />
      <div class={css.picks}>
        <Colour name="Fill" value={layer.color} onChange={(color) => change({ color })} />
        <Colour name="Shadow" value={layer.shadowColor} onChange={(shadowColor) => change({ shadowColor })} />
        <Colour name="Stroke" value={layer.strokeColor} onChange={(strokeColor) => change({ strokeColor })} />
      </div>
      <div class="side-scroll">
        {styles().map(([field, sign, name]) => (
          <Chip
            key={field}
            isOn={layer[field]}
            label={name}
            onClick={() => change({ [field]: !layer[field] })}
          >
            {sign}
          </Chip>
        ))}
      </div>
      <div class="flex flex-wrap items-center gap-2">
        <span class="small min-w-16">Align</span>
        {aligns().map(([align, name]) => (
          <Chip key={align} isOn={align === layer.align} onClick={() => alignText(which, align)}>
            {name}
          </Chip>
        ))}
      </div>
      <fieldset class="side-scroll" aria-label="Font">
        {COVER_FONTS.map(({ id, label }) => (
          <Chip key={id} isOn={id === font} onClick={() => setFont(which, id)}>
            <span
              class={css.letters}
              style={{
                font: fontText({ font: id, fontSize: 17, bold: id !== 'light', italic: false }),
                fontSize: textSize(17),
              }}
            >
              {inSense(label, 'of letters')}
            </span>
          </Chip>
        ))}
      </fieldset>
      <Chip onClick={() => removeLayer(which)}>Remove Text</Chip>
    </>
  );
}
