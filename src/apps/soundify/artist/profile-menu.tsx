/*
 * Builds the bottom sheet with the player's picture, name and a row for each action. The rows come
 * from OPTIONS, so a new action needs an entry there and no new markup. Name and picture are read
 * while the sheet is drawn, not when the module loads.
 */
import { state } from '../../../core/state';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { Avatar } from '../../../ui/avatar';
import { SheetRow } from '../../../ui/sheet-row';
import { getSoundifyProfilePic } from '../profile-picture';
import look from '../soundify.module.css';
import { visit } from '../way';
import { openSoundifyCoverUpload } from './change-profile';
import { openSoundifyChangeBio, openSoundifyChangeName } from './profile-editors';

export const openSoundifyProfileMenu = (): void => openSheet('Soundify artist options', ProfileMenu);

/**
 * The label is also the key of its row, so no two entries may share one. The visits are wrapped
 * because they need the name of a page.
 */
const OPTIONS: readonly (readonly [icon: string, label: string, act: () => unknown])[] = [
  ['image', 'Upload profile picture', openSoundifyCoverUpload],
  ['pen', 'Change name', openSoundifyChangeName],
  ['align-left', 'Edit bio', openSoundifyChangeBio],
  ['chart-simple', 'Analytics', () => visit('forArtists')],
  ['shirt', 'Artist merch', () => visit('merch')],
];

const ProfileMenu = () => (
  <div class={look.look}>
    <div class="mb-2 flex items-center gap-3">
      <Avatar name={state.name} picture={getSoundifyProfilePic()} size={52} />
      <b dir="auto" class="min-w-0 truncate text-[18px]">
        {state.name}
      </b>
    </div>
    {OPTIONS.map(([icon, label, act]) => (
      <SheetRow
        key={label}
        icon={icon}
        value={label}
        onClick={() => {
          // The sheet closes before the action runs, so the closing can't come after a modal or
          // page that the action has opened.
          closeBottomSheet();
          return act();
        }}
      />
    ))}
  </div>
);
