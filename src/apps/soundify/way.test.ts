import { beforeEach, expect, it } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { provideFeatures } from '../../shell/features';
import { open } from '../../shell/router/open';
import { goBack, isInApp } from '../../shell/router/path';
import { switchView } from '../../shell/router/switch-view';
import { soundify } from './feature';
import { currentTab, goToTab, stepBack, visit, way } from './way';

provideFeatures([soundify]);

beforeEach(() => {
  useCareer(career());
  switchView('social');
});

const names = () => way.value.map(({ name }) => name);

it('goes back page by page, then out of the app', () => {
  open('openSoundifyArtistProfile', { name: "Dee 'Echo' Moss" });
  expect(way.value.at(-1)).toMatchObject({ name: 'artist', props: { name: "Dee 'Echo' Moss" } });
  goToTab('search');
  visit('album', { id: 7 });
  visit('song', { id: 8 });
  expect(currentTab(way.value)).toBe('search');
  const passed = [0, 1, 2, 3].map(() => goBack() && names().at(-1));
  expect(passed).toEqual(['album', 'search', 'home', 'home']);
  expect(isInApp()).toBe(false);
});

it('comes back to a page that lies beneath instead of stacking it again', () => {
  visit('artist', { name: 'Ayo' });
  visit('artist', { name: 'Bex' });
  const first = way.value[1];
  visit('artist', { name: 'Ayo' });
  expect(way.value).toEqual([way.value[0], first]);
});

it('keeps the last pages of a long way, and the one it began at', () => {
  for (let id = 1; id <= 40; id++) visit('song', { id });
  expect(way.value).toHaveLength(12);
  expect([names()[0], way.value.at(-1)!.props]).toEqual(['home', { id: 40 }]);
});

it('finds the list of releases open until it is closed, whatever was opened from it', () => {
  visit('releases');
  visit('song', { id: 3 });
  goToTab('home');
  expect(names()).toEqual(['home', 'releases']);
  stepBack();
  goToTab('home');
  expect(names()).toEqual(['home']);
});
