import { markPage } from '../../platform/page-life';
import { stylePage } from '../../platform/page-style';
import { onTextScale } from '../../platform/text-scale';

/** Text grows with the phone's own, up to twice its size. `large-text` is for what then has to be arranged anew. */
export function followPhonesText(): void {
  onTextScale((scale) => {
    const more = Math.min(1, Math.max(0, scale - 1));
    stylePage('--cvt-more-text', String(more));
    markPage('large-text', more >= 0.4);
  });
}
