/*
 * Draws campaign results in two places: a page with totals and a card for each campaign, and a
 * short section for the page of one song. Both read the list from allCampaigns and share
 * CampaignCard, which changes its heading and its tap target depending on where it stands. Nothing
 * here changes a campaign; the cards show the numbers stored in it.
 */
import { formatCompact } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { Figure } from '../../../ui/figure';
import { Section } from '../../../ui/section';
import { StepBar } from '../../../ui/step-bar';
import { WorkPage } from '../../../ui/work-page';
import { songWith } from '../../catalog/find';
import { allCampaigns, type Campaign } from './all-campaigns';
import { HubButton, TIER_COLOURS } from './pieces';

/** The results of all campaigns so far. */
export function HubView() {
  const campaigns = allCampaigns();
  // The sum starts at 0, so an empty list gives 0 views instead of an error from reduce.
  const views = campaigns.reduce((sum, { totalViews }) => sum + totalViews, 0);
  // Only dances are counted. The number of snippets is the rest of the list, so a third type of
  // campaign would be counted as a snippet until this changes.
  const dances = campaigns.filter(({ type }) => type === 'dance').length;
  return (
    <WorkPage title="CAMPAIGNS" line="Snippet and dance analytics" trailing={<HubButton />}>
      <div class="card mt-2 grid grid-cols-3 gap-3">
        <Sum figure={String(campaigns.length - dances)} of="Snippets" />
        <Sum figure={String(dances)} of="Challenges" />
        <Sum figure={formatCompact(views)} of="Total views" />
      </div>
      {campaigns.length === 0 && <EmptyState icon="chart-column" title="No campaigns yet." />}
      <ul class="mt-4 grid grid-cols-1 gap-2">
        {campaigns.map((campaign) => (
          <li key={campaign.id}>
            <CampaignCard campaign={campaign} />
          </li>
        ))}
      </ul>
    </WorkPage>
  );
}

const Sum = ({ figure, of }: { figure: string; of: string }) => (
  <div class="min-w-0">
    <Figure size={26}>{figure}</Figure>
    <p class="small bar-text mt-1.5">{of}</p>
  </div>
);

/** Lists the campaigns of a song on its page. */
export function SongCampaigns({ song }: { song: Song }) {
  // Draws nothing for a song without campaigns, so its page has no empty section. At most three
  // cards appear, the first ones in the order of allCampaigns; a tap on one leads to the full
  // list.
  const own = allCampaigns().filter(({ songId }) => sameId(songId, song.id));
  if (own.length === 0) return null;
  return (
    <Section label="Results" title="Campaigns">
      <ul class="grid grid-cols-1 gap-2">
        {own.slice(0, 3).map((campaign) => (
          <li key={campaign.id}>
            <CampaignCard campaign={campaign} isOnSong />
          </li>
        ))}
      </ul>
    </Section>
  );
}

function CampaignCard({ campaign, isOnSong }: { campaign: Campaign; isOnSong?: boolean }) {
  const { type, songId, songTitle, tier, tierLabel, status, weeksRemaining } = campaign;
  // The song may no longer be found. The card then still shows the title stored in the campaign,
  // and passes no picture to the cover.
  const song = songWith(songId);
  const isDance = type === 'dance';
  // The full running time in weeks. The 3 for snippets has to agree with the weeksRemaining that
  // launchSnippetCampaign sets, or the step bar below starts at the wrong place. A new snippet
  // shows step 0 of 3 (3 - 3), and with one week left it shows step 2 of 3.
  const weeks = isDance ? 4 : 3;
  // Testing the type also narrows the union: uses is read from dances and preSaves from snippets.
  const gained = isDance
    ? `${formatCompact(campaign.uses)} uses`
    : `${formatCompact(campaign.preSaves)} pre-saves`;
  // Any status other than active reads as completed, and the step bar is then left out as well.
  const left =
    status === 'active'
      ? `${weeksRemaining} ${weeksRemaining === 1 ? 'week' : 'weeks'} left`
      : inSense('Completed', 'a campaign');
  // On a song's page the card leads to all campaigns, since the player is already at the song. In
  // the full list it leads to the song, and a tap does nothing if the song isn't found.
  const go = () =>
    isOnSong ? open('openSocialCampaignHub') : song && open('showSongDetails', { id: song.id });
  return (
    <button
      type="button"
      class="flex w-full items-center gap-3 rounded-tile border border-line bg-stage p-3 text-left active:bg-riser"
      onClick={go}
    >
      {!isOnSong && <Cover src={song?.coverArt} size={48} />}
      <span class="min-w-0 flex-1">
        <span class="flex items-baseline gap-x-2 large-text:flex-wrap">
          <b class="flex min-w-0 flex-1 font-[680] large-text:flex-auto">
            {isOnSong ? (
              isDance ? (
                campaign.hashtag
              ) : (
                `${campaign.hook} snippet`
              )
            ) : (
              <>
                <span dir="auto" class="truncate">
                  {songTitle}
                </span>
                <span class="shrink-0 whitespace-pre">
                  {' '}
                  · {isDance ? inSense('Dance', 'of a clip') : 'Snippet'}
                </span>
              </>
            )}
          </b>
          <span class="label shrink-0" style={{ color: TIER_COLOURS[tier] }}>
            {tierLabel || tier?.toUpperCase()}
          </span>
        </span>
        <span class="small mt-0.5 block">
          {formatCompact(campaign.totalViews)} views · {gained} · {left}
        </span>
        <Brought campaign={campaign} />
        {status === 'active' && (
          <span class="mt-2 block">
            <StepBar step={weeks - weeksRemaining} of={weeks} />
          </span>
        )}
      </span>
    </button>
  );
}

/** Results that don't fit into the line above. */
function Brought({ campaign }: { campaign: Campaign }) {
  // Older or other records may lack these fields, so they count as 0.
  const { type, preSaves = 0, streamsAdded = 0 } = campaign;
  // Pre-saves are shown here for dances alone, because the card's main line already gives them for
  // snippets. The value is either false or formatted text, which lets the sentence below be chosen
  // by truth: a dance with 50 pre-saves and no streams gets the pre-saves sentence, and a snippet
  // with no streams gets no line.
  const saves = type === 'dance' && preSaves > 0 && formatCompact(preSaves);
  const streams = streamsAdded > 0 && formatCompact(streamsAdded);
  if (!saves && !streams) return null;
  return (
    <span class="small block text-up">
      {saves && streams
        ? sentence`+${saves} pre-saves and ${streams} streams`
        : saves
          ? sentence`+${saves} pre-saves`
          : sentence`+${streams || 0} streams`}
    </span>
  );
}
