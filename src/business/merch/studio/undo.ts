import { historyOf } from '../../../shell/making/history';
import { draft } from './draft';

/** The changes of a design. It ends with the step, so that undo never touches a price that was set later. */
export const designHistory = historyOf(draft, {
  shown: ['previewSide', 'inHand', 'layer', 'musicKind'],
  newWith: ['type', 'step'],
});
