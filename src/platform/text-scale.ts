import { isIOS } from './links';
import { onVisibilityChange } from './page-life';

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
  );
  probe.remove();
  return scale;
}

/** Calls `react` now, and whenever the player may have come back from the phone's settings. */
export function onTextScale(react: (scale: number) => void): void {
  react(textScale());
  onVisibilityChange((isHidden) => {
    if (!isHidden) react(textScale());
  });
}
