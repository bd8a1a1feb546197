import { isIOS } from './links';
import { markPage, onVisibilityChange } from './page-life';
import { stylePage } from './page-style';

/** Many phones have a size that is 1.3 times as large, and small ones have no room for it beside something else. */
const LARGE = 0.25;

/**
 * Makes text grow with the phone's text size, up to twice as large. Styles use the class `large-text` where a screen
 * then needs another layout.
 */
export function followPhonesText(): void {
  const follow = () => {
    const more = Math.min(1, Math.max(0, textScale() - 1));
    stylePage('--cvt-more-text', String(more));
    markPage('large-text', more >= LARGE);
  };
  follow();
  // The player may come back from the phone's settings.
  onVisibilityChange((isHidden) => !isHidden && follow());
}

/**
 * How much larger than normal the player has set all text on this phone; 1 is normal. There is no standard way to ask:
 * some phones tell the page, some browsers only enlarge text without a size, and iPhones only enlarge their system
 * font.
 */
function textScale(): number {
  const probe = document.createElement('i');
  document.body.append(probe);
  const measure = (property: 'fontSize' | 'width', styles: string) => {
    probe.style.cssText = `position: absolute; visibility: hidden; ${styles}`;
    return Number.parseFloat(getComputedStyle(probe)[property]) || 0;
  };
  const scale = Math.max(
    measure('width', 'width: calc(100px * env(preferred-text-scale, 1))') / 100,
    measure('fontSize', 'font-size: medium') / 16,
    isIOS() ? measure('fontSize', 'font: -apple-system-body') / 17 : 0,
    // In some browsers, small text is never smaller than a size that the player has set. Here, about 15 pixels.
    measure('width', 'font: 1px monospace; width: 1ch') > 9 ? 1 + LARGE : 0,
  );
  probe.remove();
  return scale;
}
