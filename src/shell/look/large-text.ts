import { markPage } from '../../platform/page-life';
import { stylePage } from '../../platform/page-style';
import { onTextScale } from '../../platform/text-scale';

/**
 * Makes text grow with the phone's text size, up to twice as large. Styles use the class `large-text` where a screen
 * then needs another layout.
 */
export function followPhonesText(): void {
  onTextScale((scale) => {
    const more = Math.min(1, Math.max(0, scale - 1));
    stylePage('--cvt-more-text', String(more));
    markPage('large-text', more >= 0.4);
  });
}
