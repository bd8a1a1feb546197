import { toggleNPCChirps } from '../apps/chirp/weekly-content';
import { exportSaveBackup, triggerImportBackup } from '../boot/backup/backups';
import { saveNowFromSettings } from '../boot/backup/save-now';
import { requestDeleteArtist } from '../boot/slots/delete-question';
import { openSlotManager } from '../boot/slots/slot-manager';
import { returnToMainMenu } from '../boot/switch-career';
import { notBuiltScreen } from '../core/not-built';
import { open } from '../core/page';
import { state } from '../core/state';
import { isCropOn, switchCrop } from '../imaging/crop/crop-setting';
import { openStoreReview, rateStoreLabel } from '../platform/links';
import { setPerformanceProfile } from '../shell/performance/choose-profile';
import { PROFILES, performanceProfile } from '../shell/performance/profile';
import {
  changeHomeBackground,
  homeBackgroundStatus,
  removeHomeBackground,
} from '../shell/phone/home-background';
import { provideSettings } from '../shell/settings/settings-rows';

const careerSwitch = (name: 'notificationsOff' | 'disableNPCChirps') => () => state.settings[name] === true;

/** Everything the player can set, and who keeps it. */
provideSettings({
  front: [
    [
      { icon: 'house', label: 'Main Menu', run: returnToMainMenu },
      {
        icon: 'bell-slash',
        label: 'Pause notifications',
        isOn: careerSwitch('notificationsOff'),
        set: (isOn) => {
          state.settings = { ...state.settings, notificationsOff: isOn };
        },
      },
      { icon: 'sliders', label: 'General settings', opens: 'Gameplay' },
    ],
    [
      { icon: 'moon', label: 'Appearance', detail: 'Font, text size and background', opens: 'Appearance' },
      { icon: 'language', label: 'Language', run: notBuiltScreen('Language') },
      { icon: 'gauge', label: 'Performance', opens: 'Performance' },
    ],
    [
      { icon: 'floppy-disk', label: 'Save & backup', opens: 'Save & Backup' },
      { icon: 'circle-question', label: 'Help & support', opens: 'Help & Support' },
      { icon: 'ghost', label: 'Past careers', run: notBuiltScreen('Past careers') },
    ],
  ],
  sections: [
    {
      title: 'Gameplay',
      rows: [
        {
          icon: 'comment-slash',
          label: 'Hide posts of others',
          detail: 'Chirp shows only what you post yourself.',
          isOn: careerSwitch('disableNPCChirps'),
          set: toggleNPCChirps,
        },
        {
          icon: 'layer-group',
          label: 'Artist packs',
          detail: 'Who makes up the industry.',
          run: () => open('openArtistPacks'),
        },
        {
          icon: 'crop-simple',
          label: 'Crop screen',
          detail: 'Photos open in it before they are used.',
          isOn: isCropOn,
          set: switchCrop,
        },
      ],
    },
    {
      title: 'Appearance',
      rows: [
        {
          icon: 'image',
          label: 'Home background',
          id: 'home-bg-status',
          detail: homeBackgroundStatus,
          run: changeHomeBackground,
        },
        { icon: 'rotate-left', label: 'Remove background', run: removeHomeBackground },
        { icon: 'font', label: 'Font and text size', run: notBuiltScreen('Font and text size') },
      ],
    },
    {
      title: 'Performance',
      rows: [
        {
          icon: 'gauge',
          label: 'Visual effects',
          detail: () => PROFILES[performanceProfile()].line,
          choices: (['auto', 'quality', 'speed'] as const).map((id) => [id, PROFILES[id].name]),
          chosen: performanceProfile,
          choose: setPerformanceProfile,
        },
      ],
    },
    {
      title: 'Save & Backup',
      rows: [
        { icon: 'floppy-disk', label: 'Save now', run: saveNowFromSettings },
        { icon: 'file-export', label: 'Export a backup', run: () => exportSaveBackup() },
        // Opens the file chooser inside the tap, or the phone refuses it.
        { icon: 'file-import', label: 'Restore a backup', run: () => triggerImportBackup() },
        { icon: 'layer-group', label: 'Switch career', run: openSlotManager },
        { icon: 'trash', label: 'Delete Artist', run: requestDeleteArtist, danger: true },
      ],
    },
    {
      title: 'Help & Support',
      rows: [
        { icon: 'book-open', label: 'Guide', run: notBuiltScreen('Guide') },
        { icon: 'star', label: rateStoreLabel(), id: 'rate-store-label', run: openStoreReview },
      ],
    },
  ],
});
