/*
 * Builds the task that installs or removes a pack of artists. Calling packChange changes nothing
 * yet. Its work function waits, switches the pack in the state, rebuilds the world, saves, and
 * reports its progress on the way.
 */
import { showToast, updateUI } from '../../core/page';
import { persistChartDataNow } from '../../core/saving/save-game';
import { state } from '../../core/state';
import { forThisCareer } from '../../core/this-career';
import { wait } from '../../core/wait';
import { ARTIST_PACKS } from '../../data/artist-packs';
import { inLanguage } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { rebuildWorldFromPacks } from '../charts/build-world';
import type { Undertaking } from './working-cover';

export const isInstalled = (id: string): boolean => state.installedPacks.includes(id);

/** Adds or removes the artists of a pack. This rebuilds the whole industry. */
export function packChange(id: string): Undertaking {
  // The id must be a key of ARTIST_PACKS, as nothing handles an unknown one.
  const { name } = ARTIST_PACKS[id]!;
  const shown = inLanguage(name).toUpperCase();
  // Decided before the work starts, so the title, the change and the toast agree even though the
  // installed packs change in between.
  const leaves = isInstalled(id);
  return {
    id: 'pack-change',
    title: leaves ? sentence`REMOVING ${shown}...` : sentence`INSTALLING ${shown}...`,
    line: 'Calling the artists',
    async work(report) {
      await forThisCareer(wait(500));
      report('Filling the charts', 0.5);
      await forThisCareer(wait(1_000));

      // Taking the id out first serves both cases. With packs a and b, removing b leaves a, and
      // adding c gives a, b, c without doubles.
      const others = state.installedPacks.filter((each) => each !== id);
      // Must come before the rebuild, which gets no argument.
      state.installedPacks = leaves ? others : [...others, id];
      rebuildWorldFromPacks();
      persistChartDataNow();
      updateUI();
      if (leaves) showToast('Pack Removed', `${name} uninstalled.`, 'info');
      else showToast('Pack Added', `${name} installed!`, 'success');

      report('The new artists are here', 1);
      await forThisCareer(wait(800));
    },
  };
}
