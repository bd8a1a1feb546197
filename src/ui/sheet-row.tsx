import type { ComponentChildren } from 'preact';
import { Icon } from './icon';
import { RowText } from './row-text';

interface SheetRowProps {
  icon?: string;
  /** The colour behind the icon. */
  colour?: string;
  /** Shown instead of the icon. */
  picture?: ComponentChildren;
  /** A small title above the value. */
  label?: string;
  value: ComponentChildren;
  /** An explanation below. */
  line?: ComponentChildren;
  /** Shown at the end: a figure, a switch or a button. */
  trailing?: ComponentChildren;
  /** For rows of which one can be chosen. If it is this one, a tick stands at the end. */
  isChosen?: boolean;
  /** Shows an arrow, because the row opens another screen. */
  chevron?: boolean;
  /** Colours the value as something to do, or as a warning. */
  tone?: 'action' | 'danger';
  onClick?: () => void;
  disabled?: boolean;
  /** The reason why the action can't be done. It stands below `line`. A tap is answered by the refusal. */
  obstacle?: string | null;
  id?: string;
}

/** Cards and sheets have fainter text, in which choices would look as if they couldn't be made. */
const TONES = { plain: 'text-ink', action: 'text-violet', danger: 'text-down' };

/** A row of a sheet or of the settings. Inside a card, thin lines separate the rows. */
export function SheetRow(props: SheetRowProps) {
  const {
    icon,
    colour,
    picture,
    label,
    value,
    line,
    isChosen,
    trailing = isChosen && <Icon name="check" class="text-violet-light" />,
    chevron,
    tone,
    onClick,
    disabled,
    obstacle,
    id,
  } = props;
  const isSentence = !label && !line && !obstacle && !onClick && trailing === undefined;
  return (
    <div id={id} class={`sheet-row ${disabled ? 'opacity-40' : ''}`}>
      {icon && (
        <span class={`icon-tile ${colour ? 'icon-tile-tinted' : ''}`} style={colour && { '--tint': colour }}>
          <Icon name={icon} />
        </span>
      )}
      {picture && <span class="w-11 shrink-0">{picture}</span>}
      <RowText isPressed={isChosen} onClick={onClick} disabled={disabled}>
        {label && <span class="small block truncate leading-[1.15]">{label}</span>}
        <span
          class={`block break-words leading-[1.25] ${isSentence ? 'text-[14px]' : `font-[620] ${TONES[tone ?? 'plain']}`}`}
        >
          {value}
        </span>
        {line && <span class="small mt-0.5 block">{line}</span>}
        {obstacle && <span class="small mt-0.5 block text-down">{obstacle}</span>}
      </RowText>
      {trailing !== undefined && <div class="row-end">{trailing}</div>}
      {chevron && <Icon name="chevron-right" class="-mr-1 text-small text-ink-3" />}
    </div>
  );
}
