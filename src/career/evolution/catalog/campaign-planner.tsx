/*
 * Lets the player choose a campaign for one old song, see its forecast and launch it. The song is
 * checked before the sheet opens, and again by the launch itself. The sheet keeps only the song's
 * id and the chosen kind, and works out the forecast anew whenever it is drawn.
 */
import { useState } from 'preact/hooks';
import { formatCompact, formatMoney } from '../../../core/format';
import { sentence } from '../../../i18n/sentence';
import { songWith } from '../../../music/catalog/find';
import { closeBottomSheet, openSheetUnder } from '../../../shell/overlays/sheet';
import { MainButton } from '../../../ui/main-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { SectionTitle } from '../../../ui/section-title';
import { SongRow } from '../../../ui/song-row';
import { songAge } from './back-catalogue';
import { campaignChance, ce3LaunchCatalogCampaign, checkSongForCampaign } from './campaign';
import { CAMPAIGNS, type CampaignId } from './campaigns.data';

/**
 * An unknown id does nothing. For a song that can't have a campaign, the check throws its refusal
 * before any sheet opens. The limit of one campaign a week isn't checked until the launch.
 */
export function openCampaignPlanner(id: number): void {
  const song = songWith(id);
  if (!song) return;
  checkSongForCampaign(song);
  openSheetUnder('CATALOG CAMPAIGN', 'Plan Catalog Campaign', CampaignPlanner, { id });
}

function CampaignPlanner({ id }: { id: number }) {
  // Stays above the early return below, because hooks have to run in the same order at each
  // render.
  const [kind, choose] = useState<CampaignId>('playlist');
  const song = songWith(id);
  if (!song) return null;
  // A refused launch throws, so the sheet stays open and the player can choose another kind. A
  // campaign that was carried out closes it, with or without success.
  const launch = () => {
    ce3LaunchCatalogCampaign(id, kind);
    closeBottomSheet();
  };
  return (
    <div class="rests-first">
      <SongRow
        title={song.title}
        cover={song.coverArt}
        line={sentence`${formatCompact(song.streams)} streams · ${songAge(song)} weeks old`}
      />
      <SectionTitle title="Campaign type" />
      <div class="grid grid-cols-1 gap-2">
        {(Object.keys(CAMPAIGNS) as CampaignId[]).map((each) => (
          <button
            key={each}
            type="button"
            aria-pressed={each === kind}
            class="choice-card min-h-12! flex-row! items-center gap-3"
            onClick={() => choose(each)}
          >
            <span class="sign text-[20px] leading-none">{CAMPAIGNS[each].icon}</span>
            <span class="min-w-0 flex-1 font-[640]">
              {CAMPAIGNS[each].name} · {formatMoney(CAMPAIGNS[each].cash)}
            </span>
          </button>
        ))}
      </div>
      <Forecast chance={campaignChance(song, kind)} kind={kind} />
      <div class="sheet-dock">
        <MainButton icon="bullhorn" onClick={launch}>
          LAUNCH CAMPAIGN
        </MainButton>
      </div>
    </div>
  );
}

/**
 * The chance comes in whole percent. It is shown as it is, but the bar gets it as a share: 66
 * becomes 0.66.
 */
function Forecast({ chance, kind }: { chance: number; kind: CampaignId }) {
  const { note, weeks, cash, energy } = CAMPAIGNS[kind];
  // `as const` keeps each row a pair of name and value, so that the list below can take it apart
  // with exact types.
  const rows = [
    ['Campaign length', `${weeks} weeks`],
    ['Cash cost', formatMoney(cash)],
    ['Energy cost', energy],
  ] as const;
  return (
    <section class="card mt-3 bg-riser">
      <p class="flex items-baseline justify-between gap-3">
        <span class="font-[680]">Success forecast</span>
        <b class="figure text-[24px]">{chance}%</b>
      </p>
      <ProgressBar value={chance / 100} class="mt-2.5" />
      <p class="small mt-3">
        {note} The forecast uses this song’s saved quality, lifetime streams and your current buzz.
      </p>
      <dl class="mt-3 grid gap-2 text-[14px]">
        {rows.map(([name, value]) => (
          <div key={name} class="flex justify-between gap-3">
            <dt class="text-ink-2">{name}</dt>
            <dd class="font-[640]">{value}</dd>
          </div>
        ))}
      </dl>
    </section>
  );
}
