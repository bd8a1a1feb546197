import { isIOS } from '../../platform/links';

const EDITABLE = 'input, textarea, select, [contenteditable="true"], [contenteditable="plaintext-only"]';

/** A long press or a drag on a control does nothing, as in a native app. Text fields are left alone. */
export function keepTouchesPlain(page: Document): void {
  const prevent = (type: string, except: string) => {
    const guard = (event: Event) => {
      const target = event.target as Node;
      const element = target instanceof Element ? target : target.parentElement;
      if (!element?.closest(except)) event.preventDefault();
    };
    page.addEventListener(type, guard, { capture: true });
  };
  keepFieldsInPlace(page);
  prevent('selectstart', EDITABLE);
  prevent('contextmenu', EDITABLE);
  prevent('dragstart', `${EDITABLE}, [draggable="true"]`);
}

/** iPhones zoom in on a focused text field unless the page forbids zooming. Pinching still works. */
function keepFieldsInPlace(page: Document): void {
  if (!isIOS()) return;
  const viewport = page.querySelector<HTMLMetaElement>('meta[name="viewport"]');
  if (viewport) viewport.content += ', maximum-scale=1';
}
