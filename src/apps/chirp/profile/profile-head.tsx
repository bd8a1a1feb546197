/*
 * Draws the top of a profile from an account record, and adds what is known about the player
 * alone: banner, link, location, birth date and highlights. Those extras are read straight from
 * the shared state, so each is guarded by isPlayer; without the guard the player's details would
 * show on somebody else's profile. The buttons lead on to sharing, editing, following and the
 * lists of people.
 */
import { phoneDate } from '../../../common/date-text';
import { formatCompact, formatNumber } from '../../../core/format';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { textOrName } from '../../../i18n/in-language';
import { Icon } from '../../../ui/icon';
import { AccountPicture } from '../pieces/account-picture';
import { ChirpIcon } from '../pieces/chirp-icon';
import type { ChirpIconName } from '../pieces/icons.data';
import { PillButton } from '../pieces/pill-button';
import { Tick } from '../pieces/tick';
import { shareChirpProfile } from '../share';
import { switchXView } from '../way';
import { type Account, joinedWeek } from './account';
import { isFollowed, toggleXFollow } from './follow';
import { Highlights } from './highlights';
import css from './profile.module.css';

/** The top of a profile: pictures, name, bio and followers. */
export function ProfileHead({ account }: { account: Account }) {
  const { name, handle, picture, tick, bio, isPlayer } = account;
  // False for other accounts, which leaves the banner's frame in place but empty.
  const banner = isPlayer && state.chirpBanner;
  return (
    <section aria-label={`Profile of ${name}`}>
      <div class={css.banner}>{banner && <img class="fills-frame" src={banner} alt="" />}</div>
      <div class={css.who}>
        <span class={css.face}>
          <AccountPicture name={name} picture={picture} size={84} tick={tick} />
          {tick && (
            <span class={`${css.badge} ${css[tick]}`}>
              <Icon name="check" />
            </span>
          )}
        </span>
        <h1 class={css.name}>
          <span dir="auto">{name}</span> <Tick kind={tick} size={21} />
        </h1>
        <p class={css.quiet}>@{handle}</p>
        <p dir="auto" class={css.bio}>
          {bio}
        </p>
        {isPlayer && state.chirpLink && <p class={css.link}>🔗 {state.chirpLink}</p>}
        <Facts account={account} />
        <Counts account={account} />
        <div class={css.doings}>
          <PillButton quiet onClick={() => shareChirpProfile(handle)}>
            Share profile
          </PillButton>
          {isPlayer ? (
            <PillButton quiet onClick={() => open('openChirpEditProfile')}>
              Edit profile
            </PillButton>
          ) : (
            <FollowButton handle={handle} />
          )}
        </div>
        {isPlayer && (state.chirpVerified || state.chirpBlue) && (
          <p class={css.verified}>
            <Tick kind="blue" /> Verified Account
          </p>
        )}
      </div>
      {isPlayer && <Highlights handle={handle} />}
    </section>
  );
}

function FollowButton({ handle }: { handle: string }) {
  const isOn = isFollowed(handle);
  const toggle = () => {
    toggleXFollow(handle);
    // Goes to the same profile again once the follow is stored.
    switchXView('profile', handle);
  };
  return (
    <PillButton quiet={isOn} onClick={toggle}>
      {isOn ? 'Following ✓' : 'Follow'}
    </PillButton>
  );
}

function Facts({ account }: { account: Account }) {
  const { chirpLocation } = state;
  // False for others and an empty string for a missing or unreadable date; both leave out the line
  // about the birth.
  const born = account.isPlayer && birthText(state.chirpBirthDate);
  return (
    <ul class={css.facts}>
      {account.isPlayer && chirpLocation && <Fact icon="location">{chirpLocation}</Fact>}
      {born && <Fact icon="calendar">{`Born ${born}`}</Fact>}
      <Fact icon="calendar">{`Joined Week ${joinedWeek(account)}`}</Fact>
    </ul>
  );
}

const Fact = ({ icon, children }: { icon: ChirpIconName; children: string }) => (
  <li>
    <ChirpIcon name={icon} size={16} />
    <span dir="auto">{textOrName(children)}</span>
  </li>
);

/** A birth date in the format of the device, such as "March 3, 1999". */
function birthText(date: string): string {
  // Noon keeps the day right. A date without a time is read as UTC, so "1999-03-03" would turn
  // into March 2 on a device west of Greenwich, while a date with a time is read as local. An
  // empty date gives "T12:00", which is invalid and ends as an empty string.
  const day = new Date(`${date}T12:00`);
  return Number.isNaN(day.getTime()) ? '' : phoneDate(day, 'long');
}

/**
 * The followed accounts are counted exactly and the followers in short form. For the player, the
 * first number has duplicate spellings removed, so it matches the length of the list that it
 * opens.
 */
function Counts({ account: { handle, following, followers } }: { account: Account }) {
  return (
    <div class={css.counts}>
      <button type="button" onClick={() => open('openXUserList', { type: 'following', handle })}>
        <b>{formatNumber(following)}</b> Following
      </button>
      <button type="button" onClick={() => open('openXUserList', { type: 'followers', handle })}>
        <b>{formatCompact(followers)}</b> Followers
      </button>
    </div>
  );
}
