/*
 * Opens an artist's page from another app and checks that the own page lies beneath it, so that
 * going back leads there.
 */
import { expect, it } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { provideFeatures } from '../../shell/features';
import { goBack, isInApp } from '../../shell/router/path';
import { open, switchView } from '../../shell/router/switch-view';
import { soundify } from './feature';
import { way } from './way';

provideFeatures([soundify]);

// The quotes in the name have to reach the page unchanged.
it('opens at an artist who is shown elsewhere, over the own page', () => {
  useCareer(career());
  switchView('social');
  open('openSoundifyArtistProfile', { name: "Dee 'Echo' Moss" });
  expect(way.pages.value).toMatchObject([
    { name: 'home' },
    { name: 'artist', props: { name: "Dee 'Echo' Moss" } },
  ]);
  // One page is left then, and the phone is still in the app.
  goBack();
  expect([way.pages.value.length, isInApp()]).toEqual([1, true]);
});
