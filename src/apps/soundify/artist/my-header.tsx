/*
 * Draws the top of the artist page and the merch page: photo, name, badge, listeners and a row of
 * buttons. The caller passes the songs, which supply both the two small covers and the queue of
 * the play button. Both edit buttons open the same profile menu, and going back closes the app.
 */
import { formatCompact } from '../../../core/format';
import { showToast } from '../../../core/page';
import { getPlayerPlatformName } from '../../../core/player-profile';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { closeApp } from '../../../shell/phone/open-app';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { ActionButton, PillButton, PlayList } from '../pieces/buttons';
import { PageHeader } from '../pieces/page-header';
import { getSoundifyProfilePic } from '../profile-picture';
import css from './artist.module.css';
import { MyPhoto } from './my-photo';
import { openSoundifyProfileMenu } from './profile-menu';

/** The header that fans see, with the artist's own buttons. */
export function MyHeader({ songs }: { songs: readonly Song[] }) {
  const photo = getSoundifyProfilePic();
  // Either can be undefined, and the covers fall back step by step. With one song both covers show
  // its art, and with none both show the profile photo. The larger cover is that of the first
  // song.
  const [first, second] = songs;
  return (
    <>
      <PageHeader title={getPlayerPlatformName()} look="photo" backdrop={<MyPhoto />} onBack={closeApp}>
        {state.soundifyVerified && (
          <p class="mb-1 text-ink">
            <Verified>Verified by Soundify</Verified>
          </p>
        )}
        {formatCompact(state.listeners)} monthly listeners
      </PageHeader>
      <div class={css.actions}>
        <span class={css.stack}>
          <Cover src={second?.coverArt || first?.coverArt || photo} size={30} radius={4} />
          <Cover src={first?.coverArt || photo} size={38} radius={4} />
        </span>
        <PillButton onClick={openSoundifyProfileMenu}>Edit profile</PillButton>
        <ActionButton label="Artist options" icon="ellipsis" onClick={openSoundifyProfileMenu} />
        <span class="ml-auto" />
        <PlayList
          songs={songs.map(({ id }) => ['song', { id }])}
          whenEmpty={() => showToast('Soundify', 'No songs yet', 'info')}
        />
      </div>
    </>
  );
}

/**
 * The two icons form one badge, a tick on a rosette, which the class on their wrapper puts
 * together.
 */
export const Verified = ({ children }: { children: string }) => (
  <span class="flex items-center gap-1.5">
    <span class={css.rosette}>
      <Icon name="certificate" />
      <Icon name="check" />
    </span>
    {children}
  </span>
);
