/*
 * Lets the player edit the picture, bio and link of their Instapic profile. What they enter is a
 * draft until Done hands it to saveInstaProfile, so leaving by another way doesn't alter the saved
 * profile. The link has its own piece of state, while the bio text and the new picture share the
 * one from useTyped. Name and username are only shown.
 */
import { useState } from 'preact/hooks';
import { pickImage } from '../../../core/page';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import { FactList } from '../../../ui/fact-list';
import { Icon } from '../../../ui/icon';
import { ScreenHeader } from '../../../ui/screen-header';
import { TextField } from '../../../ui/text-field';
import { useTyped } from '../../../ui/use-typed';
import css from '../instapic.module.css';
import { Face } from '../pieces/face';
import { way } from '../way';
import { profileProposed, saveInstaProfile, username } from './account';

const LONGEST_BIO = 150;

export function EditProfilePage() {
  // profileProposed is passed without a call, so it runs on the first render only and can't
  // overwrite what is being typed. saved keeps the bio as it was at the start; the current text is
  // in bio.text.
  const [{ link, ...saved }, change] = useState(profileProposed);
  const bio = useTyped({ text: saved.bio });
  const { picture } = bio;
  const pick = async () => {
    const photo = await pickImage({ shape: '4:5' });
    // If no photo comes back, the picture chosen before stays.
    if (photo) bio.change({ picture: photo });
  };
  const done = () => {
    // Leaves the page before saving. saveInstaProfile sets bio, link and avatar before its first
    // await, so the profile doesn't wait for the picture to be stored; if storing fails, a toast
    // says so.
    way.goToTab('profile');
    return saveInstaProfile({ bio: bio.text, link }, picture);
  };
  return (
    <>
      <ScreenHeader
        title="Edit profile"
        trailing={
          <button type="button" class="min-h-11 font-[700] text-[15px] text-violet-light" onClick={done}>
            Done
          </button>
        }
      />
      <div class="grid grid-cols-1 gap-5 px-edge pt-2">
        <button type="button" class="mx-auto grid justify-items-center gap-2" onClick={pick}>
          <span class="relative">
            <Face picture={picture ?? getPlayerPlatformAvatar()} size={104} ring="story" />
            <span class={css.plus}>
              <Icon name="camera" />
            </span>
          </span>
          <span class="font-[660] text-[14px] text-violet-light">Edit profile picture</span>
        </button>
        <FactList
          facts={[
            ['Name', getPlayerPlatformName()],
            ['Username', `@${username()}`],
          ]}
        />
        <div>
          <TextField
            id="insta-bio"
            label="Bio"
            placeholder="Tell people about your music"
            rows={5}
            longest={LONGEST_BIO}
            value={bio.text}
            onChange={(text) => bio.change({ text })}
          />
          <p class="small mt-2">Your bio keeps its line breaks. You can leave it empty.</p>
        </div>
        <TextField
          id="insta-link"
          label="Link"
          placeholder="Add a link"
          longest={null}
          value={link}
          onChange={(link) => change({ ...saved, link: link.replace(/\s*\n\s*/g, '') })}
        />
        <p class="small">Name and username follow your artist identity in the game.</p>
      </div>
    </>
  );
}
