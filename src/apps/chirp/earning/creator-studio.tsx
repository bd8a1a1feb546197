/*
 * Brings together what the player's account earns and how its posts perform. The figures are read
 * from `state` and the helpers at each render, so the page keeps no copy of its own. Its buttons
 * change the subscription and the ads through `chirp-blue` and `monetisation`; `cancelChirpBlue`
 * opens the studio again by itself. Without posts, the list gives way to a hint.
 */
import { handleOf } from '../../../common/accounts';
import { chirpAdsBeforeBlue } from '../../../common/chirp-ads';
import { inDollars } from '../../../common/price';
import { formatCompact, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import type { ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { goBack } from '../../../shell/router/path';
import { Growing } from '../../../ui/growing';
import { ChirpIcon } from '../pieces/chirp-icon';
import { ScrollingPage } from '../pieces/chirp-page';
import { Counts } from '../pieces/counts';
import { PageHeader } from '../pieces/page-header';
import { PillButton } from '../pieces/pill-button';
import { Row } from '../pieces/row';
import { Section } from '../pieces/section';
import { wordsOf } from '../post-author';
import { AdsStatus, AdsSwitch } from './ads-switch';
import { BLUE, cancelChirpBlue } from './chirp-blue';
import css from './earning.module.css';
import { engagementRate, playerPosts } from './monetisation';

/**
 * Limits the list alone. With 12 posts, five rows are drawn, while the engagement rate is still
 * worked out from all 12.
 */
const LATEST = 5;

/** The income of the player's account, and the results of their latest posts. */
export function CreatorStudio() {
  // Fetched once and used for the engagement rate, the hint and the list, so these three agree
  // within a render.
  const posts = playerPosts();
  const title = (
    <div>
      <h1>Creator Studio</h1>
      <p>@{handleOf(state.name)}</p>
    </div>
  );
  // The ad status appears twice, as a tile and beside the section's title. Both are the same
  // component reading the same flag, so they can't differ. `AdsSwitch` gets `formatCompact`, so
  // the missing followers are written in the same short form as the follower count above.
  return (
    <ScrollingPage>
      <PageHeader title={title} way={{ label: 'Back', onClick: goBack }} />
      <section aria-label="Revenue" class={css.revenue}>
        <p>Weekly Ad Revenue</p>
        <strong>{formatMoney(chirpAdsBeforeBlue())}</strong>
        <p>{formatMoney(state.chirpTotalEarned)} earned lifetime</p>
      </section>
      <dl class={css.tiles}>
        <div>
          <dt>Followers</dt>
          <dd>{formatCompact(state.chirpFollowers)}</dd>
        </div>
        <div>
          <dt>Engagement</dt>
          <dd>{engagementRate(posts)}%</dd>
        </div>
        <div>
          <dt>Monetization</dt>
          <dd>
            <AdsStatus />
          </dd>
        </div>
        <div>
          <dt>Chirp Blue</dt>
          <dd class={state.chirpBlue ? css.blue : css.idle}>{state.chirpBlue ? 'Active' : 'Inactive'}</dd>
        </div>
      </dl>
      <div class={css.subscription}>
        <ChirpBlue />
      </div>
      <Section title="Ad Monetization" end={<AdsStatus />}>
        <p class={css.line}>
          Requires 10,000 followers and no active violations. Earn $0.0012 per follower weekly.
        </p>
        <AdsSwitch format={formatCompact} />
      </Section>
      <Section title="Recent Post Performance">
        {posts.length === 0 && <p class={css.line}>No posts yet. Post something to see analytics.</p>}
        <ul class={css.posts}>
          <Growing onePhone={2}>
            {posts.slice(0, LATEST).map((post) => (
              <Performance key={post.id} post={post} />
            ))}
          </Growing>
        </ul>
      </Section>
    </ScrollingPage>
  );
}

/**
 * Cancelling takes effect at once, whereas subscribing goes through the offer first, because it
 * costs money. The fee in both texts comes from `BLUE`, so a new price needs no change here.
 */
const ChirpBlue = () =>
  state.chirpBlue ? (
    <Row
      sign={<ChirpIcon name="sparkle" size={24} class="text-(--app)" />}
      title="Chirp Blue"
      line={`+20% post reach. ${inDollars(BLUE)}/week fee.`}
      end={
        <PillButton quiet onClick={cancelChirpBlue}>
          {inSense('Cancel', 'a subscription')}
        </PillButton>
      }
    />
  ) : (
    <div class={css.switch}>
      <PillButton
        onClick={() => open('openChirpBlueModal')}
      >{`Subscribe to Chirp Blue - ${inDollars(BLUE)}/week`}</PillButton>
    </div>
  );

/**
 * The text is cut after two lines so that long posts don't push the others away. `dir="auto"` lets
 * each post run in the direction of its own script.
 */
const Performance = ({ post }: { post: ChirpPost }) => (
  <li>
    <p dir="auto" class={`line-clamp-2 ${css.posted}`}>
      {wordsOf(post)}
    </p>
    <Counts
      of={[
        ['views', 'Views', post.stats.views],
        ['heart', 'Likes', post.stats.likes],
        ['repost', 'Reposts', post.stats.reposts],
      ]}
    />
  </li>
);
