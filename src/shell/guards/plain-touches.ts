import { isIOS } from '../../platform/links';

const EDITABLE = 'input, textarea, select, [contenteditable="true"], [contenteditable="plaintext-only"]';

/** A long press or a drag on the game's controls does what it does in an app: nothing. Text fields stay as they are. */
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

/** iPhones zoom into a field by themselves unless the page forbids it. Two fingers may zoom all the same. */
function keepFieldsInPlace(page: Document): void {
  if (!isIOS()) return;
  const viewport = page.querySelector<HTMLMetaElement>('meta[name="viewport"]');
  if (viewport) viewport.content += ', maximum-scale=1';
}
