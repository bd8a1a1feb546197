import { WideButton, type WideButtonProps } from '../../../ui/wide-button';
import css from './pieces.module.css';

/** The main button of a page. */
export const GreenButton = (props: WideButtonProps) => <WideButton {...props} look={css.green!} />;
