import { capitalised } from '../../core/format';
import { inSense } from '../../i18n/in-language';

/** How far a tour goes: "World". Call it while you draw. */
export const reachName = (reach: string): string => inSense(capitalised(reach), 'of a tour');
