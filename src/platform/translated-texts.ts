/**
 * A browser that translates the page puts a `font` element in the place of each text, and what the game wrote into the
 * text later would never be seen. So a text stays behind its translation, empty. When the game changes it, the
 * translation goes, and the browser makes a new one.
 */
export function followTranslations(): void {
  const translations = new WeakMap<Node, ChildNode>();
  const originals = new WeakMap<Node, { text: Text; words: string }>();
  const isNew = (node: Node | null | undefined): node is ChildNode =>
    node?.nodeName === 'FONT' && node.isConnected && !originals.has(node);

  const watch = new MutationObserver((changes) => {
    for (const { target, addedNodes, removedNodes, previousSibling, nextSibling } of changes) {
      const gone = removedNodes[0];
      const text = target instanceof Text ? target : gone;
      if (text && translations.has(text) && (text === target || !text.isConnected)) {
        translations.get(text)!.remove();
        translations.delete(text);
        // Put in again where it is: browsers only translate what is new.
        if (text.isConnected) (text as ChildNode).before(text);
      } else if (text instanceof Text && !text.isConnected) {
        const translation = [addedNodes[0], previousSibling, nextSibling].find(isNew);
        if (!translation) continue;
        translations.set(text, translation);
        originals.set(translation, { text, words: text.data });
        text.data = '';
        translation.after(text);
      } else if (gone && originals.has(gone) && !gone.isConnected) {
        // The player wants to read the original again.
        const { text, words } = originals.get(gone)!;
        if (translations.delete(text)) text.data = words;
      }
      // What the game puts before a text belongs before its translation.
      for (const node of [addedNodes[0], nextSibling] as (ChildNode | null | undefined)[]) {
        const translation = node && translations.get(node);
        if (translation?.isConnected && node!.previousSibling !== translation) node!.before(translation);
      }
    }
    // What was done here is no news.
    watch.takeRecords();
  });
  watch.observe(document.body, { childList: true, characterData: true, subtree: true });
}
