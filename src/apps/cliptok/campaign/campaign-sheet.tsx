/*
 * Draws the sheet on which the player picks a campaign for a song, and the card that later tells
 * how it went. A tap on a tier row goes to `start`, which has the campaign paid for and applied at
 * once, closes the sheet and passes the finished result on to be told after a wait. The card only
 * shows those figures and changes nothing in the career. The dance challenge takes another path:
 * it leaves the sheet for its own studio.
 */
import { inDollars, whyNotPay } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { owe } from '../../../core/this-career';
import { livingSong } from '../../../music/catalog/find';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { tellForSure } from '../../../shell/overlays/tell-for-sure';
import { FigureTile } from '../../../ui/figure-tile';
import { SheetRow } from '../../../ui/sheet-row';
import look from '../cliptok.module.css';
import { type CampaignResult, campaignPrice, runTikTokCampaign, TIERS, type Tier } from './campaign';

const COLOUR = 'var(--color-app-cliptok)';

/**
 * Takes only the id and looks the song up at each drawing, so the sheet is empty if the song can
 * no longer be found.
 */
export function CampaignSheet({ id }: Pick<Song, 'id'>) {
  const song = livingSong(id);
  if (!song) return null;
  return (
    <div class={`text-ink ${look.look}`}>
      <div>
        <TierRow song={song} tier="micro" icon="user-group" />
        <SheetRow
          icon="child-reaching"
          colour={COLOUR}
          value="Dance Challenge"
          line={
            <>
              Create a viral dance trend.
              <br />
              Medium Risk, High Reward.
            </>
          }
          trailing="$5,000"
          chevron
          onClick={() => {
            // No money is taken here. The studio gets just the id of the song.
            closeModal();
            open('openDanceChallengeStudio', { id });
          }}
        />
        <TierRow song={song} tier="mega" icon="star" />
      </div>
    </div>
  );
}

/**
 * The obstacle and the price tag come from the same `campaignPrice` that `runTikTokCampaign`
 * charges, so the row can't promise another sum than is paid.
 */
function TierRow({ song, tier, icon }: { song: Song; tier: Tier; icon: string }) {
  const { title, line, risk } = TIERS[tier];
  const price = campaignPrice(tier);
  return (
    <SheetRow
      icon={icon}
      colour={COLOUR}
      value={title}
      line={
        <>
          {line}
          <br />
          {risk}
        </>
      }
      obstacle={whyNotPay(price)}
      trailing={inDollars(price)}
      chevron
      onClick={() => start(song.id, tier)}
    />
  );
}

/** How long the player waits for the result card. The result itself is already in the career. */
const WAIT_MS = 2_000;

/**
 * The campaign runs before the sheet closes: a refusal is thrown, for a second campaign or too
 * little cash, and then the sheet stays open. Without a result, as for a song that isn't released,
 * the sheet closes and no card follows.
 */
function start(id: Song['id'], tier: Tier): void {
  const result = runTikTokCampaign(id, tier);
  closeModal();
  if (!result) return;
  owe(WAIT_MS, () => tellForSure('campaignResult', result));
}

/**
 * The flop decides the title here and the first sentence in `Result`. A flop always brings 0
 * streams, which `toneOfZero` colours differently, but it can still bring a fan: 28,500 views give
 * 1.
 */
export const showCampaignResult = (result: CampaignResult): void =>
  showModal(result.isFlop ? 'Campaign Flopped 📉' : 'Campaign Results 📱', Result, result);

function Result({ isFlop, views, fans, streams }: CampaignResult) {
  return (
    <>
      <p class="mb-4">{isFlop ? 'The algorithm buried your video. Brutal.' : "It's a wrap!"}</p>
      <div class="grid gap-2 text-ink">
        <FigureTile label="Audience Growth" figure={`+${formatCompact(fans)}`} note="Followers" />
        <FigureTile label="Views Generated" figure={formatCompact(views)} />
        <FigureTile
          label="Streaming Impact"
          figure={`+${formatCompact(streams)}`}
          tone="text-up"
          toneOfZero="text-down"
          note="Streams"
        />
      </div>
    </>
  );
}
