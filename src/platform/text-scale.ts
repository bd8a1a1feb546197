import { isIOS } from './links';
import { onVisibilityChange } from './page-life';

/**
 * How much larger than usual the player wants all text on this phone: 1 is as usual. Some phones tell the page so, some
 * browsers only enlarge text that has no size of its own, and iPhones only the letters of their own interface.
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

/** Now, and whenever the player may come back from the phone's settings. */
export function onTextScale(react: (scale: number) => void): void {
  react(textScale());
  onVisibilityChange((isHidden) => {
    if (!isHidden) react(textScale());
  });
}
