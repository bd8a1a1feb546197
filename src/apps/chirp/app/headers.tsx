import { closeApp } from '../../../shell/phone/open-app';
import { type NotifTab, setChirpNotifTab, setXTab, switchXView, type XTab, xState } from '../x-state';
import css from './chirp.module.css';
import { ChirpIcon } from './chirp-icon';
import { PlayerPicture } from './player-picture';
import { Tabs } from './tabs';

const HOME_TABS: readonly (readonly [XTab, string])[] = [
  ['foryou', 'For You'],
  ['following', 'Following'],
];
const NOTIF_TABS: readonly (readonly [NotifTab, string])[] = [
  ['all', 'All'],
  ['verified', 'Verified'],
  ['mentions', 'Mentions'],
];

export const HomeHeader = () => (
  <header class={css.header}>
    <div class={css.titleRow}>
      <button type="button" aria-label="Close Chirp" onClick={closeApp}>
        <ChirpIcon name="back" />
      </button>
      <h1>Chirp</h1>
      <Me />
    </div>
    <Tabs label="Feed" tabs={HOME_TABS} shown={xState.value.tab} onChoose={setXTab} />
  </header>
);

export const SearchHeader = () => (
  <header class={css.header}>
    <div class={css.titleRow}>
      <CloseButton />
      <p class={css.look}>
        <ChirpIcon name="search" size={17} /> Search Chirp
      </p>
      <Me ring />
    </div>
  </header>
);

export const NotificationsHeader = () => (
  <header class={css.header}>
    <div class={css.titleRow}>
      <CloseButton />
      <h1>Notifications</h1>
      <Me ring />
    </div>
    <Tabs
      label="Notifications"
      tabs={NOTIF_TABS}
      shown={xState.value.notifTab}
      mark={40}
      onChoose={setChirpNotifTab}
    />
  </header>
);

const Me = ({ ring }: { ring?: boolean }) => (
  <button type="button" aria-label="Your profile" onClick={() => switchXView('profile')}>
    <PlayerPicture size={32} ring={ring} />
  </button>
);

const CloseButton = () => (
  <button type="button" aria-label="Close Chirp" onClick={closeApp}>
    <ChirpIcon name="plus" class="rotate-45" />
  </button>
);
