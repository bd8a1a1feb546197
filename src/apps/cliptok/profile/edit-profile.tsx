import { useState } from 'preact/hooks';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { Avatar } from '../../../ui/avatar';
import { FactList } from '../../../ui/fact-list';
import { MainButton } from '../../../ui/main-button';
import { TextField } from '../../../ui/text-field';
import { bioOf, handle, LONGEST_BIO, saveTikTokBio } from '../account';
import look from '../cliptok.module.css';

export const openTikTokEditBio = (): void => showModal('Edit Profile', EditProfile);

function EditProfile() {
  const [bio, setBio] = useState(bioOf);
  const save = () => {
    closeModal();
    saveTikTokBio(bio);
  };
  return (
    <div class={`flex flex-col gap-4 text-ink ${look.look}`}>
      <div class="self-center">
        <Avatar name={getPlayerPlatformName()} picture={getPlayerPlatformAvatar()} size={84} />
      </div>
      <FactList
        facts={[
          ['Name', getPlayerPlatformName()],
          ['Username', handle()],
        ]}
      />
      <div>
        <TextField
          id="tiktok-bio-input"
          label="Bio"
          rows={3}
          longest={LONGEST_BIO}
          placeholder="Add a bio…"
          value={bio}
          onChange={setBio}
        />
        <p class="small mt-1 text-right">
          <span id="tiktok-bio-chars">{LONGEST_BIO - bio.length}</span> left
        </p>
      </div>
      <MainButton onClick={save}>Save</MainButton>
    </div>
  );
}
