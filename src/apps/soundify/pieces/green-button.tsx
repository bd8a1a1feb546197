import { WideButton, type WideButtonProps } from '../../../ui/wide-button';
import css from './pieces.module.css';

/** The one thing to do on a page. */
export const GreenButton = (props: WideButtonProps) => <WideButton {...props} look={css.green!} />;
