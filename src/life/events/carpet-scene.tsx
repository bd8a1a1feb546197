import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../core/player-profile';
import { Avatar } from '../../ui/avatar';
import { Crowd } from './carpet-crowd';
import css from './carpet-scene.module.css';

/** The player on the red carpet, and how many of the people beside it raise their phones, from 0 to 1. */
export const CarpetScene = ({ mood }: { mood: number }) => (
  <div aria-hidden="true" class={css.scene} style={{ '--mood': mood }}>
    <div class={css.flashes}>
      <i />
      <i />
      <i />
      <i />
    </div>
    <Avatar
      name={getPlayerPlatformName()}
      picture={getPlayerPlatformAvatar()}
      size={104}
      class={css.portrait}
    />
    <Crowd mood={mood} />
  </div>
);
