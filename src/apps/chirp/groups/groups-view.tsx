/*
 * Draws the tab of communities from the career's state: the player's own or an invitation to found
 * one, then a shelf of joined ones, then the whole list. A tap on a community goes through the
 * screen openCommunityDetail, which also fills its feed, and not straight to the view. Joining
 * happens on the spot through toggleJoinCommunity, which asks for the update of the page itself.
 */
import { inDollars, whyNotPay } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import type { OwnedCommunity } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { About } from '../../../ui/about';
import { Icon } from '../../../ui/icon';
import { ChirpIcon } from '../pieces/chirp-icon';
import { PillButton } from '../pieces/pill-button';
import { Row } from '../pieces/row';
import { Section } from '../pieces/section';
import { FAKE_COMMUNITIES } from './communities.data';
import { isJoined, OWN, toggleJoinCommunity } from './community';
import css from './groups.module.css';
import { FOUNDING } from './own-community';
import { OwnerButtons } from './owner-buttons';

/** The player's community, the ones they have joined, and all others. */
export function GroupsView() {
  // Filtering the fixed list keeps its order, whatever order they were joined in: after joining
  // kpop and then indie, the shelf shows indie first. An id in the career that the list doesn't
  // know is passed over. Joined communities also remain under Discover, where the button offers to
  // leave them.
  const joined = FAKE_COMMUNITIES.filter(({ id }) => isJoined(id));
  return (
    <>
      {state.myCommunity ? <Own community={state.myCommunity} /> : <FoundOne />}
      {joined.length > 0 && (
        <Section title={inSense('Joined', 'communities')}>
          <ul class={css.shelf}>
            {joined.map(({ id, name, img }) => (
              <li key={id}>
                <button type="button" onClick={() => open('openCommunityDetail', { id })}>
                  <Sign cover={img} />
                  <span dir="auto" class="truncate">
                    {name}
                  </span>
                </button>
              </li>
            ))}
          </ul>
        </Section>
      )}
      <Section title="Discover">
        <ul>
          {FAKE_COMMUNITIES.map(({ id, name, members, img }) => (
            <li key={id}>
              <Row
                sign={<Sign cover={img} />}
                title={name}
                line={`${formatCompact(members)} members`}
                onClick={() => open('openCommunityDetail', { id })}
                end={
                  <PillButton quiet={isJoined(id)} onClick={() => toggleJoinCommunity(id)}>
                    {isJoined(id) ? 'Joined' : 'Join'}
                    <About>{name}</About>
                  </PillButton>
                }
              />
            </li>
          ))}
        </ul>
      </Section>
    </>
  );
}

/** Listed communities have the same sign, each on its own cover. */
const Sign = ({ cover }: { cover: string }) => (
  <span aria-hidden="true" class={css.sign}>
    <img src={cover} alt="" class={`fills-frame ${css.backdrop}`} />
    <Icon name="music" />
  </span>
);

/**
 * The same picture serves twice, as backdrop and as small icon. Both have an empty alt, so a
 * screen reader passes over them and reads the name. The owner's buttons stand beside the large
 * button and not within it, since HTML doesn't allow a button inside another.
 */
const Own = ({ community: { name, img, members } }: { community: OwnedCommunity }) => (
  <section aria-label="Your community" class={css.own}>
    <img src={img} alt="" class={`fills-frame ${css.backdrop}`} />
    <button type="button" class={css.open} onClick={() => open('openCommunityDetail', { id: OWN })}>
      <span class={css.tag}>Owner</span>
      <span class={css.who}>
        <img src={img} alt="" class={css.icon} />
        <span class="min-w-0">
          <b dir="auto">{name}</b>
          <small>{formatCompact(members)} members</small>
        </span>
      </span>
    </button>
    <OwnerButtons />
  </section>
);

/**
 * Shown while state.myCommunity is null. The button takes its obstacle from the same FOUNDING
 * price that it names, so the two can't drift apart. Opening the form checks again through
 * checkCanFound, which throws if the cash is short or a community exists by then.
 */
const FoundOne = () => (
  <section aria-labelledby="chirp-found" class={css.found}>
    <ChirpIcon name="people" size={34} class="text-(--app)" />
    <h2 id="chirp-found">Create Your Community</h2>
    <p>
      Build a dedicated space for your superfans. Post exclusives, moderate content, and grow your empire.
    </p>
    <PillButton obstacle={whyNotPay(FOUNDING)} onClick={() => open('promptCreateCommunity')}>
      {`Create (${inDollars(FOUNDING)})`}
    </PillButton>
  </section>
);
