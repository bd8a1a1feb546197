import { useState } from 'preact/hooks';
import { showToast } from '../../../../core/page';
import { inSense } from '../../../../i18n/in-language';
import { Amount } from '../../../../ui/amount';
import { Chip } from '../../../../ui/chip';
import { Icon } from '../../../../ui/icon';
import { Swatches } from '../../../../ui/swatches';
import { useLive } from '../../../../ui/use-live';
import { changeBackgroundPhoto } from '../add-photos';
import { designHistory, inLayout, wordsOf } from '../begin';
import { changeDesign, MIDNIGHT } from '../design';
import css from '../designer.module.css';
import { chosen, fillBackground } from '../edit';
import { LAYOUT_KINDS, LAYOUTS } from '../layouts.data';
import { SmallCover } from '../small-cover';
import { COVER_GRADIENTS, COVER_SOLIDS, DIRECTIONS } from '../style.data';
import { visit } from '../visit';
import { type PanelProps, Row, Tile } from './pieces';

export function BackgroundPanel({ design }: PanelProps) {
  const hasPhoto = design.bgType === 'image';
  return (
    <>
      <Layouts design={design} />
      <div class="flex gap-2">
        <Chip isOn={hasPhoto} onClick={changeBackgroundPhoto}>
          <Icon name="image" class="mr-1.5" />
          Upload Background
        </Chip>
        {hasPhoto && (
          <Chip isOn={false} onClick={() => fillBackground('gradient', MIDNIGHT)}>
            {inSense('Clear', 'remove')}
          </Chip>
        )}
      </div>
      <Row name="Gradients">
        {COVER_GRADIENTS.map(([gradient, label]) => (
          <button
            key={label}
            type="button"
            title={label}
            aria-label={label}
            aria-pressed={design.bgType === 'gradient' && design.bg === gradient}
            class={css.gradient}
            style={{ background: gradient }}
            onClick={() => fillBackground('gradient', gradient)}
          />
        ))}
      </Row>
      <section class={css.row}>
        <h3 class="small">Solid Colors</h3>
        <Swatches
          isRow
          colours={COVER_SOLIDS}
          current={design.bgType === 'solid' ? design.bg : ''}
          of="Background color"
          onChange={(colour) => fillBackground('solid', colour)}
        />
      </section>
      <OwnGradient />
      <Amount
        label="Brightness"
        least={20}
        most={180}
        value={design.brightness}
        onChange={(brightness) => changeDesign({ brightness })}
      />
    </>
  );
}

/** Each layout as it would look with the player's own words and photos. */
function Layouts({ design }: PanelProps) {
  const words = wordsOf(useLive(visit) ?? {});
  return (
    <Row name="Quick Layouts">
      {LAYOUT_KINDS.map((kind) => {
        const look = () => inLayout(design, kind, words);
        const use = () => {
          // Said once, because it hides a part of the cover.
          if (designHistory.steps.value === 0)
            showToast('Layout Applied', 'You can move and edit every layer.', 'success');
          chosen.set(null);
          changeDesign(look());
        };
        return (
          <Tile key={kind} name={LAYOUTS[kind].name} onClick={use}>
            <SmallCover design={look} size={76} />
          </Tile>
        );
      })}
    </Row>
  );
}

/** Nothing changes until the player applies it. */
function OwnGradient() {
  const [colours, setColours] = useState<readonly [string, string]>(['#111827', '#a855f7']);
  const [angle, setAngle] = useState<number>(DIRECTIONS[0][0]);
  const gradient = `linear-gradient(${angle}deg,${colours.join(',')})`;
  const [from, to] = colours;
  return (
    <Row name="Custom Gradient">
      <input
        type="color"
        aria-label="First color"
        class={css.colour}
        value={from}
        onInput={({ currentTarget }) => setColours([currentTarget.value, to])}
      />
      <input
        type="color"
        aria-label="Second color"
        class={css.colour}
        value={to}
        onInput={({ currentTarget }) => setColours([from, currentTarget.value])}
      />
      {DIRECTIONS.map(([degrees, name]) => (
        <Chip key={name} isOn={degrees === angle} onClick={() => setAngle(degrees)}>
          {name}
        </Chip>
      ))}
      <button
        type="button"
        class={css.apply}
        style={{ background: gradient }}
        onClick={() => fillBackground('gradient', gradient)}
      >
        Apply
      </button>
    </Row>
  );
}
