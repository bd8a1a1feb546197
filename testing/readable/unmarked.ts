/*
 * Collects the names held in the game's state, then looks through the page twice: once for text
 * fields whose dir isn't "auto", once for visible text nodes that equal a collected name outside
 * dir="auto", bdi and svg. Each hit becomes one message in the returned list.
 */
import { state } from '../../src/core/state';

/**
 * Finds names given by the player that aren't marked as names. Browsers would translate them, or show them in the wrong
 * reading direction.
 */
export function unmarked(): string[] {
  const { fanbaseName, songs, projects, tour, tourHistory, tourSetlists, merch, myCommunity } = state;
  const works = [...songs, ...projects].map(({ title }) => title);
  const others = [state, tour, ...tourHistory, ...tourSetlists, ...merch, ...state.soundifyUserPlaylists];
  const names = [...others, myCommunity].map((named) => named?.name);
  const typed = new Set([fanbaseName, ...works, ...names]);

  const found = [...document.querySelectorAll('textarea, input:is([type="text"], [type="search"])')]
    .filter((field) => field.getAttribute('dir') !== 'auto')
    .map((field) => `a field needs dir="auto" (${field.outerHTML.slice(0, 120)})`);
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const { textContent, parentElement } = texts.currentNode;
    // One quote at either end is dropped, so “Oh” is compared as Oh. The whole text node must
    // match: a name inside a longer sentence isn't found.
    const text = textContent!.trim().replace(/^["“]|["”]$/g, '');
    if (!text || !typed.has(text) || !parentElement!.checkVisibility()) continue;
    if (parentElement!.closest('[dir="auto"], bdi, svg')) continue;
    found.push(`“${text}” needs dir="auto" or a <bdi> (${parentElement!.outerHTML.slice(0, 120)})`);
  }
  return found;
}
