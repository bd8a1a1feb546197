/**
 * The player's own label pays from its own bank: call `payFromBank`.
 * `cvtStampReleaseLabel` writes down for good which label a release came out on.
 */

import { asNamed } from '../../i18n/in-language';
import './found';
import { type NoProps, open } from '../../core/page';
import { state } from '../../core/state';
import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { showModal } from '../../shell/overlays/modal';
import { type LabelTab, type OfficeSection, showTab } from './desk';
import { artistNamed, decisionWith } from './inbox';
import { checkCommission, projectWith } from './projects';
import type { DeptKey } from './tables.data';

/**
 * Adds this feature's names to the shared interfaces, so that calls such as
 * `open('label-shortlist', { id })` are checked for their props. A name here has to match its key
 * in `ownLabel` below.
 */
declare module '../../core/page' {
  interface Views {
    'label-empire': NoProps;
    'label-dept': { dept: DeptKey };
    'label-artist': { name: string };
    'label-shortlist': { id: string };
    'label-soundify': NoProps;
    'label-artist-page': { name: string };
    'label-profile': NoProps;
    'label-release': { id: string };
  }
  // Views are drawn as pages, while screens are functions that run when opened and may show a view
  // or a card.
  interface Screens {
    /** The headquarters of the player's label or, without one, the place to found it. */
    openMyLabel: { tab?: LabelTab; section?: OfficeSection };
    /**
     * Takes an id rather than the decision itself, which is looked up when the card is about to
     * open.
     */
    decideForLabel: { id: string };
    commissionForLabel: { artist: string };
    reviewLabelProject: { id: string };
  }
}

/**
 * Loads the screens on first use instead of with the feature. Later calls get the same module, so
 * each view can ask for it separately.
 */
const screens = () => import('./screens/all');

/** A record label of the player's own. */
export const ownLabel: Feature = {
  views: {
    'label-empire': {
      draw: onDemand(async () => (await screens()).Headquarters),
      full: true,
    },
    'label-dept': { draw: onDemand(async () => (await screens()).DepartmentView), full: true },
    'label-artist': { draw: onDemand(async () => (await screens()).ArtistView), full: true },
    'label-shortlist': { draw: onDemand(async () => (await screens()).ShortlistView), full: true },
    'label-soundify': { draw: onDemand(async () => (await screens()).SoundifyHome), full: true },
    'label-artist-page': { draw: onDemand(async () => (await screens()).LabelArtistPage), full: true },
    'label-profile': { draw: onDemand(async () => (await screens()).LabelProfile), full: true },
    'label-release': { draw: onDemand(async () => (await screens()).LabelReleasePage), full: true },
  },
  screens: {
    // The tab is set before the page opens, so that it starts there. A section without a tab is
    // ignored, and a tab without a section leaves the office section as it was.
    openMyLabel({ tab, section }) {
      if (tab) showTab(tab, section);
      open('label-empire');
    },
    async decideForLabel({ id }) {
      const { DecisionCard } = await fetched(screens());
      // Looked up after the wait, since the decision may be answered while the screens load. If it
      // is gone, nothing opens.
      const decision = state.ownedLabel && decisionWith(state.ownedLabel, id);
      if (decision) showModal(decision.title, DecisionCard, { id });
    },
    async commissionForLabel({ artist: name }) {
      const { CommissionCard } = await fetched(screens());
      const label = state.ownedLabel;
      const artist = label && artistNamed(label, name);
      // Covers a missing label as well as an artist who is no longer found.
      if (!artist) return;
      // Comes before the card, so if it throws, no card is shown.
      checkCommission(label, artist);
      showModal(`Commission — ${name}`, CommissionCard, { artist: name });
    },
    async reviewLabelProject({ id }) {
      const { ReviewCard } = await fetched(screens());
      // As with decisions, the project is searched for only once the card has loaded, and a
      // missing one opens nothing.
      const project = state.ownedLabel && projectWith(state.ownedLabel, id);
      if (project) showModal(asNamed(project.title), ReviewCard, { id });
    },
  },
};
