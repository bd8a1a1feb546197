/** Calls `listener` whenever a picture is picked anywhere on the page, before the control itself reacts. */
export function onPicturePicked(listener: () => void): void {
  document.addEventListener(
    'change',
    ({ target }) => {
      const files = target instanceof HTMLInputElement && target.type === 'file' ? target.files : null;
      if ([...(files ?? [])].some(({ type }) => type.startsWith('image/'))) listener();
    },
    { capture: true },
  );
}
