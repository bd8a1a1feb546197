import { useState } from 'preact/hooks';
import { checkPrice, inShort, priced } from '../../../common/price';
import { formatCompact, formatMoney, withSign } from '../../../core/format';
import { whyNot } from '../../../core/refusal';
import { sentence } from '../../../i18n/sentence';
import { songWith } from '../../../music/catalog/find';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { MainButton } from '../../../ui/main-button';
import { SongRow } from '../../../ui/song-row';
import { ROYALTY } from '../heard-again';
import { songAge } from './back-catalogue';
import {
  campaignChance,
  campaignPrice,
  campaignStreams,
  ce3LaunchCatalogCampaign,
  checkCatalogTeam,
  checkSongForCampaign,
} from './campaign';
import { CAMPAIGNS, type CampaignId } from './campaigns.data';
import { chartOutlook, returnsAt } from './chart-return';

export function openCampaignPlanner(id: number, first: CampaignId = 'playlist'): void {
  const song = songWith(id);
  if (!song) return;
  checkSongForCampaign(song);
  openSheet('Plan Catalog Campaign', CampaignPlanner, { id, first });
}

function CampaignPlanner({ id, first }: { id: number; first: CampaignId }) {
  const [kind, choose] = useState(first);
  const song = songWith(id);
  if (!song) return null;
  const { note, weeks } = CAMPAIGNS[kind];
  const streams = campaignStreams(song, kind);
  const charts = chartOutlook(song, kind);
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
      <div class="mt-2 grid grid-cols-1 gap-2">
        {(Object.keys(CAMPAIGNS) as CampaignId[]).map((each) => (
          <button
            key={each}
            type="button"
            aria-pressed={each === kind}
            class="choice-card min-h-16! flex-row! items-center gap-3"
            onClick={() => choose(each)}
          >
            <span class="sign text-[22px] leading-none">{CAMPAIGNS[each].icon}</span>
            <span class="min-w-0 flex-1">
              <span class="block font-[680] leading-tight">{CAMPAIGNS[each].name}</span>
              <span class="small mt-0.5 block">{inShort(campaignPrice(each))}</span>
            </span>
            <span class="text-right">
              <b class="figure text-[20px]">{campaignChance(song, each)}%</b>
              <span class="small block">chance</span>
            </span>
          </button>
        ))}
      </div>
      <p class="small mt-3">{note} Good songs that people already know come back most easily.</p>
      <div class="sheet-dock">
        <div class="mb-2 rounded-tile bg-riser px-3 py-2.5">
          <p class="flex items-center justify-between gap-3">
            <span class="small">If it works, over {weeks} weeks</span>
            <span class="text-right">
              <b class="figure block text-[17px] text-up">{withSign(streams)} streams</b>
              <span class="small">{formatMoney(streams * ROYALTY)} royalties</span>
            </span>
          </p>
          {charts && (
            <p class={`small mt-1.5 border-line border-t pt-1.5 ${returnsAt(song, kind) ? 'text-up' : ''}`}>
              {charts}
            </p>
          )}
        </div>
        <MainButton
          icon="bullhorn"
          obstacle={whyNot(() => {
            checkCatalogTeam();
            checkPrice(campaignPrice(kind));
          })}
          onClick={launch}
        >
          {priced('LAUNCH CAMPAIGN', campaignPrice(kind))}
        </MainButton>
      </div>
    </div>
  );
}
