import { SignButton, type SignButtonProps } from '../../../ui/sign-button';
import css from './round-button.module.css';

/** A dark round button that can lie on any picture. */
export const RoundButton = (props: SignButtonProps) => <SignButton {...props} class={css.round} />;
