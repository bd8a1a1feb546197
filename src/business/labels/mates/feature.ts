/*
 * Connects the label mates' screens with the rules behind them. An opener first checks the
 * contract or asks for terms, then loads the components, and then shows a dialog. Terms that the
 * player accepts go through `openCollabNamingStep` into a draft, which the `label-record` view
 * completes.
 */
import type { NoProps } from '../../../core/page';
import { state } from '../../../core/state';
import { fetched } from '../../../core/this-career';
import { asNamed } from '../../../i18n/in-language';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { switchView } from '../../../shell/router/switch-view';
import { nameRecord } from './draft';
import { featureTerms, jointAlbumTerms, proposeCompilation, type Terms } from './offers';
import { checkScouting, findCandidate, scoutingRest } from './scouting';

/**
 * Merges these names into the page's own interfaces, so that `open` knows each screen and the
 * props it takes.
 */
declare module '../../../core/page' {
  interface Views {
    'label-roster': NoProps;
    'label-record': NoProps;
  }
  interface Screens {
    openLabelRosterPanel: NoProps;
    /** Identified by their position in the list, because two label mates can have the same name. */
    openLabelMateProfile: { place: number };
    openLabelCollab: NoProps;
    requestCollabSong: { place: number };
    requestCollabAlbum: { place: number };
    proposeLabelWideAlbum: NoProps;
    /** Opens the screen for naming a record that the other artists have agreed to. */
    openCollabNamingStep: { terms: Terms };
    scoutNewArtist: NoProps;
  }
}

/**
 * Loaded on first use. The module system keeps the result, so later calls don't load it again.
 */
const screens = () => import('./screens/all');

async function request(terms: Terms): Promise<void> {
  const { Request } = await fetched(screens());
  const name = state.label.mates[terms.mates[0]!]!.name;
  showModal(`${terms.kind === 'song' ? 'Feature Collab' : 'Joint Album'} — ${name}`, Request, { terms });
}

/** The other artists of the player's label. */
export const labelMates: Feature = {
  views: {
    'label-roster': { draw: onDemand(async () => (await screens()).RosterView), full: true },
    'label-record': {
      draw: onDemand(async () => (await screens()).RecordView),
      full: true,
      passes: true,
    },
  },
  screens: {
    openLabelRosterPanel() {
      if (state.label.signed) switchView('label-roster');
    },
    async openLabelMateProfile({ place }) {
      const mate = state.label.mates[place];
      if (!mate) return;
      const { MateProfile } = await fetched(screens());
      showModal(asNamed(mate.name), MateProfile, { place });
    },
    async openLabelCollab() {
      const { signed, mates } = state.label;
      if (!signed) return;
      const { CollabPicker } = await fetched(screens());
      if (mates.length > 0) showModal('Label Collab Request', CollabPicker);
      else {
        showModal(
          'No Label Mates',
          'There are no other artists on your roster to collaborate with right now.',
        );
      }
    },
    // The terms are worked out before `request` is called, so a mate who declines throws before
    // anything is loaded or shown.
    requestCollabSong: ({ place }) => request(featureTerms(place)),
    requestCollabAlbum: ({ place }) => request(jointAlbumTerms(place)),
    async proposeLabelWideAlbum() {
      if (!state.label.signed) return;
      // Asked for once and handed to the dialog. Who joins can depend on luck, so asking again
      // there could give other artists than those on screen.
      const proposal = proposeCompilation();
      const { CompilationProposal, NobodyIsIn } = await fetched(screens());
      if (proposal.mates.length > 0) showModal('Label Compilation', CompilationProposal, { proposal });
      else showModal('Proposal Rejected', NobodyIsIn);
    },
    openCollabNamingStep({ terms }) {
      // Naming happens in a full view, so the dialog with the terms has to go first.
      closeModal();
      nameRecord(terms);
    },
    async scoutNewArtist() {
      if (!state.label.signed) return;
      // Called only for the refusal that it may throw. A rest between two hearings is no refusal,
      // and gets its own dialog below.
      checkScouting();
      const rest = scoutingRest();
      const { Scouted, ScoutingRest } = await fetched(screens());
      if (rest) showModal('Scout Cooldown', ScoutingRest, { rest });
      else showModal('Scout New Artist', Scouted, { candidate: findCandidate() });
    },
  },
};
