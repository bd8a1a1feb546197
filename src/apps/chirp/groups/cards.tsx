/*
 * Draws the three cards with which the player founds and runs their own community: founding, admin
 * tools and announcement. The cards hold no rules about money or names; they hand what was typed
 * to the functions of own-community and then close. Those functions throw when they refuse, so
 * they have to be called before anything that ends the typing or closes the card.
 */
import { inDollars } from '../../../common/price';
import { pickImage } from '../../../core/page';
import { getPlayerPlatformName } from '../../../core/player-profile';
import { state } from '../../../core/state';
import { drawn } from '../../../i18n/sentence';
import { closeModal } from '../../../shell/overlays/modal';
import { Icon } from '../../../ui/icon';
import { Switch } from '../../../ui/switch';
import { useTyped } from '../../../ui/use-typed';
import { PlayerPicture } from '../pieces/account-picture';
import card from '../pieces/card.module.css';
import { ChirpIcon } from '../pieces/chirp-icon';
import { PillButton } from '../pieces/pill-button';
import { Row } from '../pieces/row';
import { showCard } from '../show-card';
import css from './cards.module.css';
import {
  checkCanFound,
  FOUNDING,
  finalizeCommunity,
  growCommunity,
  PROMOTION,
  submitCommunityPost,
  toggleRestriction,
} from './own-community';

/**
 * The check comes first and throws if the player lacks the money or already owns a community, so
 * the form doesn't open in vain.
 */
export function openFounding(): void {
  checkCanFound();
  showCard('Create Community', FoundingCard);
}

/** Where the player can start their community. */
function FoundingCard() {
  // The generic text and picture of useTyped serve here as the community's name and cover.
  const { text: name, picture: cover, change, end } = useTyped();
  // If no picture comes back from the picker, the cover chosen before stays.
  const choose = async () => change({ picture: (await pickImage()) ?? cover });
  // finalizeCommunity throws for a blank name. The two calls after it are then skipped, and the
  // card stays open with what was typed. A cover of null is accepted and gives the community a
  // stock picture.
  const found = () => {
    finalizeCommunity(name, cover);
    end();
    closeModal();
  };
  return (
    <div class={card.card}>
      <p class={css.label}>Community Icon / Cover</p>
      <button type="button" class={css.cover} onClick={choose}>
        {cover ? (
          <img src={cover} alt="The chosen cover" />
        ) : (
          <>
            <ChirpIcon name="media" size={28} /> Upload Image
          </>
        )}
      </button>
      <label class={css.label} for="new-comm-name">
        Community Name
      </label>
      <input
        id="new-comm-name"
        type="text"
        dir="auto"
        autocomplete="off"
        placeholder={drawn`e.g. ${getPlayerPlatformName()}StanClub`}
        value={name}
        onInput={({ currentTarget }) => change({ text: currentTarget.value })}
      />
      <p class={css.fee}>
        Creation Fee <b>{inDollars(FOUNDING)}</b>
      </p>
      <PillButton onClick={found}>Launch Community</PillButton>
    </div>
  );
}

export function AdminTools() {
  // The switch keeps no state of its own here: it shows what state.myCommunity says, and flipping
  // it also closes the card.
  const restrict = () => {
    toggleRestriction();
    closeModal();
  };
  // With less cash than the promotion costs, growCommunity throws and the card stays open.
  const promote = () => {
    growCommunity();
    closeModal();
  };
  return (
    <div class={`${card.card} ${css.tools}`}>
      <Row
        title="Restrict Posting"
        line="Only you can post."
        turns="restrict-posting"
        end={
          <Switch
            id="restrict-posting"
            label="Restrict Posting"
            isOn={Boolean(state.myCommunity?.restricted)}
            onChange={restrict}
          />
        }
      />
      <Row
        title="Promote Community"
        line={`Gain members (-${inDollars(PROMOTION)})`}
        sign={<Icon name="bullhorn" />}
        onClick={promote}
      />
      <PillButton quiet onClick={closeModal}>
        Close
      </PillButton>
    </div>
  );
}

export function AnnouncementCard() {
  const { text, change, end } = useTyped();
  const post = () => {
    // An empty field leaves the card open and posts nothing. A single space does count as text and
    // gets posted.
    if (!text) return;
    submitCommunityPost(text);
    end();
    closeModal();
  };
  return (
    <div class={card.card}>
      <div class="flex gap-3">
        <PlayerPicture size={42} />
        <textarea
          id="comm-post-input"
          rows={4}
          dir="auto"
          aria-label="Your announcement"
          placeholder="Announce something to your fans..."
          value={text}
          onInput={({ currentTarget }) => change({ text: currentTarget.value })}
        />
      </div>
      <PillButton onClick={post}>Post</PillButton>
    </div>
  );
}
