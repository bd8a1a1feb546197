/*
 * Lets the player rewrite the bio in a card. The card holds the typed text by itself, and only the
 * Save button hands it to `saveTikTokBio`, so typing alone doesn't change the career. The name and
 * the username are just shown as facts.
 */
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import { sentence } from '../../../i18n/sentence';
import { closeModal } from '../../../shell/overlays/modal';
import { Avatar } from '../../../ui/avatar';
import { FactList } from '../../../ui/fact-list';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { TextField } from '../../../ui/text-field';
import { useTyped } from '../../../ui/use-typed';
import { bioOf, handle, LONGEST_BIO, saveTikTokBio } from '../account';
import { InCard, showCard } from '../pieces/app-page';

export const openTikTokEditBio = (): void => showCard('Edit Profile', EditProfile);

function EditProfile() {
  // The field starts with the saved bio and passes each change on to `change`, so `bio` is the
  // text as it stands in the field at this draw.
  const { text: bio, change } = useTyped({ text: bioOf() });
  const save = () => {
    // `bio` was read when the card was drawn, so closing the card first doesn't lose the text.
    closeModal();
    saveTikTokBio(bio);
  };
  // The number under the field is `LONGEST_BIO` less the length of the text. `length` counts
  // UTF-16 units, so an emoji such as 🎵 takes two of them.
  return (
    <InCard>
      <div class="grid justify-items-center gap-2 justify-self-center">
        <span class="relative">
          <Avatar name={getPlayerPlatformName()} picture={getPlayerPlatformAvatar()} size={84} />
          <span class="absolute inset-0 grid place-items-center rounded-full bg-black/45 text-[22px] text-white">
            <Icon name="camera" />
          </span>
        </span>
        <span class="small">Change photo</span>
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
          onChange={(text) => change({ text })}
        />
        <p class="small mt-1 text-right">
          {sentence`${<span id="tiktok-bio-chars">{LONGEST_BIO - bio.length}</span>} left`}
        </p>
      </div>
      <MainButton onClick={save}>Save</MainButton>
    </InCard>
  );
}
