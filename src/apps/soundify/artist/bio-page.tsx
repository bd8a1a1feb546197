/*
 * Shows the player's biography below their photo and listener count, then a list of their accounts
 * in other apps. BioPage only reads the shared state while it draws and changes nothing itself.
 * The text comes from bioText, which returns the player's own words or a generated text, and the
 * rows come from socialApps. Tapping a row hands its key to openApp.
 */
import { formatCompact } from '../../../core/format';
import { state } from '../../../core/state';
import { openApp } from '../../../shell/phone/open-app';
import { goBack } from '../../../shell/router/path';
import { listenersOrEstimate } from '../../../sim/model/monthly-listeners';
import { Avatar } from '../../../ui/avatar';
import { Icon } from '../../../ui/icon';
import { RowText } from '../../../ui/row-text';
import { PageHeader } from '../pieces/page-header';
import { getSoundifyProfilePic } from '../profile-picture';
import { bioText } from './my-page';
import { MyPhoto } from './my-photo';

/** The artist's whole biography, and links to their other accounts. */
export function BioPage() {
  // Only the small picture beside "Posted by" uses this value. MyPhoto in the header looks the
  // picture up itself.
  const photo = getSoundifyProfilePic();
  // The biography is text the player typed, so its line breaks are kept and its reading direction
  // follows its own letters.
  return (
    <>
      <PageHeader title={state.name} look="photo" backdrop={<MyPhoto />} onBack={goBack}>
        <b class="text-(--app)">{formatCompact(listenersOrEstimate())}</b> monthly listeners
      </PageHeader>
      <div class="px-edge">
        <p dir="auto" class="whitespace-pre-line break-words py-4 text-[16px] leading-relaxed">
          {bioText()}
        </p>
        <p class="flex items-center gap-3 py-2 font-[620]">
          <Avatar name={state.name} picture={photo} size={36} />
          <span class="min-w-0 truncate">
            Posted by <bdi>{state.name}</bdi>
          </span>
        </p>
        <p class="mt-4 rounded-[10px] bg-stage p-4">
          <b class="flex items-center gap-2">
            <Icon name="circle-check" class="text-(--app)" />
            Registered artist
          </b>
          <span class="mt-1 block text-[14px] text-ink-2">
            This artist has a claimed profile in Soundify for Artists.
          </span>
        </p>
        <ul class="mt-4">
          {socialApps().map(({ label, followers, icon, key }) => (
            <li key={label} class="relative flex min-h-15 items-center gap-4">
              <Icon name={icon} class="w-7 text-center text-[22px]" />
              <RowText onClick={() => openApp(key)}>
                <span class="block font-[620]">{label}</span>
                {followers > 0 && (
                  <span class="block text-ink-2 text-small">{formatCompact(followers)} followers</span>
                )}
              </RowText>
              <Icon name="chevron-right" class="text-[12px] text-ink-3" />
            </li>
          ))}
        </ul>
      </div>
    </>
  );
}

/**
 * A function and not a constant, so that the follower counts are read anew on each draw. The key
 * is what openApp receives and can differ from the label: VidTube opens with "YouTube". A count of
 * 0 hides the followers line, which is how the last row goes without one.
 */
const socialApps = () => [
  { label: 'Instapic', icon: 'camera', key: 'Instapic', followers: state.instapicFollowers },
  { label: 'Chirp', icon: 'feather', key: 'chirp', followers: state.chirpFollowers },
  { label: 'ClipTok', icon: 'clapperboard', key: 'clipTok', followers: state.cliptokFollowers },
  { label: 'VidTube', icon: 'circle-play', key: 'YouTube', followers: state.ytSubscribers },
  // Sound Wave doesn't count followers.
  { label: 'Sound Wave', icon: 'cloud', key: 'Sound wave', followers: 0 },
];
