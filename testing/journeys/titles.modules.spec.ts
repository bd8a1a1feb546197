/*
 * Checks that a title known to the dictionary is translated in a modal, a sheet and a screen
 * header, while the same word marked as a name stays as it is. The game's modules are imported
 * inside the running page, so the test works on the same state and dictionary as the game. The
 * texts are gathered in a fixed order, first for the plain title and then for the named one, and
 * compared as one list.
 */
import { expect, test } from './journey';
import { openWholeGame } from './player';

const PARTS = {
  features: '/src/shell/features.ts',
  router: '/src/shell/router/switch-view.ts',
  modal: '/src/shell/overlays/modal.ts',
  sheet: '/src/shell/overlays/sheet.ts',
  language: '/src/i18n/in-language.ts',
  drawing: '/src/i18n/as-drawn.ts',
  translation: '/src/i18n/translate.ts',
  header: '/src/ui/screen-header.tsx',
};

test('a title of the game is translated although a song is called like it, and a name never is', async ({
  page,
}) => {
  await openWholeGame(page);
  const titles = await page.evaluate(async (parts) => {
    const { provideFeatures } = await import(parts.features);
    const { switchView } = await import(parts.router);
    const { showModal, closeModal } = await import(parts.modal);
    const { openSheet, closeBottomSheet } = await import(parts.sheet);
    const { asNamed } = await import(parts.language);
    const { translateWhatIsDrawn } = await import(parts.drawing);
    const { speak } = await import(parts.translation);
    const { ScreenHeader } = await import(parts.header);
    const { state } = await import('/src/core/state.ts' as string);
    // The artist now has the same name as a title in the dictionary, so the word alone can't tell
    // which of the two is meant.
    state.name = 'Home';
    speak({ Home: 'Start' }, 'de');
    translateWhatIsDrawn(true);

    const shownIn = async (place: string) => {
      // Gives the page time to draw and translate before the text is read.
      await new Promise((done) => setTimeout(done, 100));
      // Word joiners are invisible but would make the comparison fail.
      return document.querySelector(place)?.textContent?.replaceAll('\u2060', '');
    };
    const found: unknown[] = [];
    for (const title of ['Home', asNamed('Home')]) {
      showModal(title, 'Hello');
      found.push(await shownIn('#modal-title'));
      closeModal();
      openSheet(title, 'Hello');
      found.push(await shownIn('.cvt-game-sheet h2'));
      closeBottomSheet();
      // Two texts have been found by now in the first round and five in the second, so the views
      // are `titled-2` and `titled-5` and don't share a name.
      const view = `titled-${found.length}`;
      provideFeatures([{ views: { [view]: { draw: () => ScreenHeader({ title }) } } }]);
      switchView(view);
      found.push(await shownIn(`#view-${view} h1`));
    }
    return found;
  }, PARTS);
  expect(titles).toEqual(['Start', 'Start', 'Start', 'Home', 'Home', 'Home']);
});
