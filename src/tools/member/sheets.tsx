/*
 * Connects the member tools to the modals and sheets that hold them. TOOLS has an entry for each
 * tool a player can open, while the functions after it show a result or an incoming wire and need
 * its data. That data goes to showModal as a third argument, next to the component it is meant
 * for.
 */
import { forceWrapped } from '../../apps/wrapped/its-year';
import { showModal } from '../../shell/overlays/modal';
import { openSheet } from '../../shell/overlays/sheet';
import { ReachSheet } from './boosts/reach-sheet';
import { checkForceAlbum } from './forced-hits/force-album';
import { checkForceHit } from './forced-hits/force-song';
import { AlbumPicker, SongPicker } from './forced-hits/pickers';
import { ForcedAlbum, ForcedHit } from './forced-hits/results';
import { GodEditor } from './god-editor';
import { RebrandSheet } from './identity/rebrand-sheet';
import { Rolodex } from './identity/rolodex';
import { LiveEditor } from './live-editor';
import { RewardCalendar } from './rewards/calendar';
import { Grants } from './rewards/grants-card';
import { IncomingWire } from './wires/incoming-wire';
import { openTransferMenu } from './wires/wire-sheets';

/** Opens the tools that need no screen of their own. What can't be used now refuses. */
export const TOOLS = {
  forceHit() {
    // Runs before the modal, so a refusal thrown here leaves the picker closed.
    checkForceHit();
    showModal('Industry Plant Protocol', SongPicker);
  },
  forceAlbum() {
    checkForceAlbum();
    showModal('Force Hit Album', AlbumPicker);
  },
  rebrand: () => showModal('Rebrand Strategy', RebrandSheet),
  reach: () => showModal('✏️ Edit Global Reach', ReachSheet),
  rolodex: () => openSheet('VIP Rolodex', Rolodex),
  wire: openTransferMenu,
  // Opens even when both grants are taken, since each button inside shows its own obstacle.
  grants: () => showModal('Cash grants', Grants),
  godEditor: () => showModal('VIP God Editor', GodEditor),
  liveEditor: () => showModal('Live editor', LiveEditor),
  // The calendar closes this modal itself if the reward comes due while it is open.
  calendar: () => showModal('7-Day Reward Calendar', RewardCalendar),
  lastYear: forceWrapped,
};

/**
 * Needs the song's id and the number of fans, which the result card receives.
 */
export const showForcedHit = (hit: { id: number; fans: number }): void =>
  showModal('Manufactured Success 📈', ForcedHit, hit);

export const showForcedAlbum = (album: { id: number }): void =>
  showModal('Album Domination 💿', ForcedAlbum, album);

export const showIncomingWire = (wire: { dollars: number }): void =>
  showModal('Incoming Wire 🏦', IncomingWire, wire);
