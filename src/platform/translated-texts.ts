/**
 * A browser that translates the page puts `font` elements in the place of its texts, and what the game wrote into a text
 * later would never be seen. So the texts stay behind their translation, empty. When the game changes one, the
 * translation goes, and the browser makes a new one.
 */
export function followTranslations(): void {
  /** Neighbouring texts can share a translation. */
  const originals = new WeakMap<Node, Map<Text, string>>();
  const translations = new WeakMap<Node, ChildNode>();

  const undo = (translation: ChildNode) => {
    translation.remove();
    for (const [text, words] of originals.get(translation)!) {
      if (!translations.delete(text)) continue;
      text.data = words;
      // Put in again where it is: browsers only translate what is new.
      if (text.isConnected) text.before(text);
    }
  };

  const watch = new MutationObserver((changes) => {
    const made = new Set<Node>();
    for (const { target } of changes) {
      const translation = translations.get(target);
      if (translation) originals.get(translation)!.set(target as Text, (target as Text).data);
    }
    for (const { target, addedNodes, removedNodes, previousSibling, nextSibling } of changes) {
      const gone = removedNodes[0];
      const text = target instanceof Text ? target : gone;
      if (text && translations.has(text) && (text === target || !text.isConnected)) {
        undo(translations.get(text)!);
      } else if (text instanceof Text && !text.isConnected) {
        const near = [addedNodes[0], previousSibling, nextSibling].filter(
          (node): node is ChildNode => node?.nodeName === 'FONT' && node.isConnected,
        );
        const translation = near.find((node) => !originals.has(node)) ?? near.find((node) => made.has(node));
        if (!translation) continue;
        const texts = originals.get(translation) ?? new Map<Text, string>();
        ([...texts.keys()].at(-1) ?? translation).after(text);
        originals.set(translation, texts.set(text, text.data));
        translations.set(text, translation);
        made.add(translation);
        text.data = '';
      } else if (gone && originals.has(gone) && !gone.isConnected) {
        // The player wants to read the original again.
        undo(gone as ChildNode);
      }
      // The game has put something between a translation and its texts, or moved one of them.
      for (const node of [addedNodes[0], nextSibling]) {
        const translation = node && translations.get(node);
        if (!translation?.isConnected) continue;
        const together = [translation, ...originals.get(translation)!.keys()];
        if (together.some((each, at) => at > 0 && each.previousSibling !== together[at - 1]))
          undo(translation);
      }
    }
    // What was done here is no news.
    watch.takeRecords();
  });
  watch.observe(document.body, { childList: true, characterData: true, subtree: true });
}
