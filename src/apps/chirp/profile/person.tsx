/*
 * Draws one row of a list of people, with the account looked up from whatever spelling the list
 * holds. The follow state is read from the shared state on each draw and not kept here, so the row
 * has to be drawn again after a tap.
 */
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { AccountPicture } from '../pieces/account-picture';
import { Tick } from '../pieces/tick';
import { visitProfile } from '../way';
import { accountOf } from './account';
import { isFollowed, toggleXFollow } from './follow';
import css from './people.module.css';

/** An account in a list. A tap opens its profile, and the button beside it follows it. */
export function Person({ spelling, onFollow }: { spelling: string; onFollow: () => void }) {
  // From here on the handle of the account is used and not the spelling, so visiting and following
  // agree on one form.
  const { name, handle, picture, tick, isPlayer } = accountOf(spelling);
  const isOn = isFollowed(handle);
  return (
    <div class={css.person}>
      <button type="button" class={css.who} onClick={() => visitProfile(handle)}>
        <AccountPicture name={name} picture={picture} size={46} tick={tick} />
        <span class="min-w-0">
          <span class={css.name}>
            <b dir="auto" class="truncate">
              {name}
            </b>{' '}
            <Tick kind={tick} />
          </span>
          <span class={`truncate ${css.handle}`}>@{handle}</span>
        </span>
      </button>
      {!isPlayer && (
        <button
          type="button"
          aria-label={isOn ? sentence`Following ${name}` : sentence`Follow ${name}`}
          class={isOn ? css.followed : css.follow}
          onClick={() => {
            // The state changes first, so that whatever the list does in onFollow already sees the
            // new follow.
            toggleXFollow(handle);
            onFollow();
          }}
        >
          {isOn ? inSense('Following', 'an account') : 'Follow'}
        </button>
      )}
    </div>
  );
}
