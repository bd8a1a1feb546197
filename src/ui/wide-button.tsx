import { untilEnd } from './at-end';
import { ButtonText, type ButtonTextProps } from './button-text';
import { Icon } from './icon';

export interface WideButtonProps extends ButtonTextProps {
  /** Missing where a button only belongs to the look of an app. */
  onClick?: () => void;
  /** Shown after the text. */
  icon?: string;
  /** Only where nothing would answer a tap. Whatever can be refused has an `obstacle`, and stays open to a tap. */
  disabled?: boolean;
  id?: string;
  /** Such a button waits until the player's finger has rested. */
  deletesCareer?: boolean;
}

/** The common part of `MainButton` and `PlainButton`. */
export function WideButton({
  children,
  icon,
  look,
  price,
  obstacle,
  disabled = false,
  onClick,
  id,
  deletesCareer,
}: WideButtonProps & { look: string }) {
  return (
    <button
      type="button"
      id={id}
      data-deletes={deletesCareer}
      class={`wide-button ${look}`}
      {...untilEnd(disabled, onClick)}
    >
      <ButtonText price={price} obstacle={obstacle}>
        {children}
      </ButtonText>
      {icon && <Icon name={icon} />}
    </button>
  );
}
